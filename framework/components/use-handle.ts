import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';

/**
 * Lets the owner's `ref` reach what the component can do. It stays the same record, and does what was drawn last: an
 * owner that keeps a new one each time in its state would be drawn without end.
 */
export function useHandle<Handle extends object>(ref: Ref<Handle> | undefined, operations: Handle): void {
  const handle = useRef(operations);
  useLayoutEffect(() => {
    Object.assign(handle.current, operations);
  });
  useImperativeHandle(ref, () => handle.current, []);
}
