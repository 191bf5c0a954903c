import { Emitter } from '@platform/emitter';
import { useEffect, useSyncExternalStore } from 'react';
import type { LayoutChangeEvent } from 'react-native';

type Edge = 'top' | 'bottom';

const GAP = 8;

/** The toasts on the screen with their heights, in the order of their coming. */
const toasts = new Map<string, { edge: Edge; height: number }>();
const changed = new Emitter();

/** How far a toast stands from its edge. A newcomer isn't among them yet: all came before it. */
function offsetOf(id: string, edge: Edge) {
  let offset = 0;
  for (const [other, toast] of toasts) {
    if (other === id) break;
    if (toast.edge === edge) offset += toast.height + GAP;
  }
  return offset;
}

/** Keeps a toast clear of those that came to its edge before it. */
export function useToastPlace(id: string, edge: Edge) {
  const getOffset = () => offsetOf(id, edge);
  const offset = useSyncExternalStore(changed.subscribe, getOffset, getOffset);
  useEffect(
    () => () => {
      toasts.delete(id);
      changed.emit();
    },
    [id],
  );
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    toasts.set(id, { edge, height: nativeEvent.layout.height });
    changed.emit();
  };
  return { offset, measure };
}
