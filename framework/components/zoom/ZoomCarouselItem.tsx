import { ZoomView } from '@platform/zoom-view';
import { type ReactNode, useRef } from 'react';
import type { GestureResponderEvent, PanResponderGestureState } from 'react-native';
import { fingerDistance } from './fingers';

/** What fingers do on a picture that is shown whole. Offsets are counted from where they were put down. */
export interface ZoomItemHandlers {
  onItemMoveOutX: (offset: number) => void;
  onItemMoveOutY: (offset: number) => void;
  onMoveRelease: (gesture: PanResponderGestureState, isSideways: boolean) => void;
  /** By how much two fingers have moved apart, or together if it is less than 0. */
  onZoomRelease: (change: number) => void;
}

interface ZoomCarouselItemProps extends ZoomItemHandlers {
  children: ReactNode;
}

/** What is told of fingers between their coming and their going. */
interface Touch {
  isSideways?: boolean;
  /** Between two fingers, at first and now. */
  distances?: [number, number];
}

/** A finger that moves less has no direction yet. In points. */
const SMALLEST_DRAG = 5;

/** A picture that can be enlarged. While it is whole, a finger moves it out of its place. */
export function ZoomCarouselItem({
  children,
  onItemMoveOutX,
  onItemMoveOutY,
  onMoveRelease,
  onZoomRelease,
}: ZoomCarouselItemProps) {
  const touch = useRef<Touch>({});
  const move = (event: GestureResponderEvent, { dx, dy }: PanResponderGestureState) => {
    const { current } = touch;
    const distance = fingerDistance(event);
    if (distance !== undefined) current.distances = [current.distances?.[0] ?? distance, distance];
    if (current.distances) return;
    if (current.isSideways === undefined && Math.hypot(dx, dy) < SMALLEST_DRAG) return;
    current.isSideways ??= Math.abs(dx) > Math.abs(dy);
    if (current.isSideways) onItemMoveOutX(dx);
    else onItemMoveOutY(dy);
  };
  const release = (_event: GestureResponderEvent, gesture: PanResponderGestureState) => {
    const { isSideways, distances } = touch.current;
    touch.current = {};
    if (isSideways !== undefined) onMoveRelease(gesture, isSideways);
    else if (distances) onZoomRelease(distances[1] - distances[0]);
  };
  return (
    <ZoomView onMove={move} onRelease={release}>
      {children}
    </ZoomView>
  );
}
