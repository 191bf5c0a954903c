import { useRef } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';
import { fingerDistance } from './fingers';

/** Fingers that tremble move less. In points. */
const SMALLEST_SPREAD = 5;

const hasTwoFingers = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.touches.length > 1;

/** Lets a view answer once when two fingers move apart on it. One finger belongs to what is in the view. */
export function useSpread(onSpread: () => void): ViewProps {
  const start = useRef<number>(undefined);
  const follow = (event: GestureResponderEvent) => {
    const distance = fingerDistance(event);
    if (distance === undefined) return;
    start.current ??= distance;
    if (distance - start.current <= SMALLEST_SPREAD) return;
    start.current = Number.POSITIVE_INFINITY;
    onSpread();
  };
  return {
    onStartShouldSetResponderCapture: hasTwoFingers,
    onMoveShouldSetResponderCapture: hasTwoFingers,
    onResponderTerminationRequest: () => false,
    onResponderGrant: () => {
      start.current = undefined;
      // Scrolling ends here.
      return true;
    },
    onResponderMove: follow,
  };
}
