import type { SamePort } from '@platform/port';
import { type ComponentRef, type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { type LayoutRectangle, View, type ViewProps } from 'react-native';

export type Port = SamePort<typeof import('./list-cell'), typeof import('./list-cell.web')>;

interface CellProps extends Omit<ViewProps, 'onLayout'> {
  onLayout?(event: { nativeEvent: { layout: LayoutRectangle } }): void;
  children: ReactNode;
}

/** Phones tell a list also of the items that are pushed down by one above them, browsers only of that one. */
function Cell({ onLayout, onFocusCapture, style, children }: CellProps) {
  const cell = useRef<ComponentRef<typeof View>>(null);
  const tell = useEffectEvent((layout: LayoutRectangle) => onLayout?.({ nativeEvent: { layout } }));
  useEffect(() => {
    const element: unknown = cell.current;
    if (!(element instanceof HTMLElement) || !element.parentElement) return;
    const observer = new ResizeObserver(() => {
      const { offsetLeft: x, offsetTop: y, offsetWidth: width, offsetHeight: height } = element;
      tell({ x, y, width, height });
    });
    observer.observe(element);
    observer.observe(element.parentElement);
    return () => observer.disconnect();
  }, []);
  return (
    <View ref={cell} style={style} onFocusCapture={onFocusCapture}>
      {children}
    </View>
  );
}

export const listCell = { CellRendererComponent: Cell };
