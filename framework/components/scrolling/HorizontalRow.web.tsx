import type { SamePort } from '@platform/port';
import { type ComponentProps, type ComponentRef, useEffect, useImperativeHandle, useRef } from 'react';
import { ScrollView } from 'react-native';
import { followDrag, followWheel } from './mouse-scrolling';

export type Port = SamePort<typeof import('./HorizontalRow'), typeof import('./HorizontalRow.web')>;

type ScrollViewRef = ComponentRef<typeof ScrollView> | null;

/** Fingers and keys move it without help; a mouse drags and rolls it. */
export function HorizontalRow({ ref, ...props }: ComponentProps<typeof ScrollView>) {
  const row = useRef<ScrollViewRef>(null);
  useImperativeHandle<ScrollViewRef, ScrollViewRef>(ref, () => row.current);
  useEffect(() => {
    const element: unknown = row.current;
    if (!(element instanceof HTMLElement)) return;
    followDrag(element);
    followWheel(element);
  }, []);
  return <ScrollView ref={row} horizontal showsHorizontalScrollIndicator={false} {...props} />;
}
