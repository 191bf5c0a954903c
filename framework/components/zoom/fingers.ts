import type { GestureResponderEvent } from 'react-native';

/** How far two fingers are apart, in points. */
export function fingerDistance({ nativeEvent }: GestureResponderEvent): number | undefined {
  const [one, other] = nativeEvent.touches;
  return one && other && Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY);
}
