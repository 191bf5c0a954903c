/*
 * Watches touches on its children and reports a swipe up, leaving plain taps to them. The start of
 * each touch is noted first, and every later decision rests on the distance from it. While the
 * finger goes up, the surrounding row is kept from scrolling, until the touch ends or is taken
 * away.
 */
import { type ReactNode, useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { type Drag, goesUp, isDrag, isSwipeUp } from './swipe';
import { swipedStyle } from './swiped-style';

interface GestureHandlerProps {
  onSwipe?: () => void;
  /** Of the row of cards around it, which would move sideways meanwhile. What a swipe opens may hold it again. */
  setScrollEnabled?: (isEnabled: boolean) => void;
  children: ReactNode;
}

/** Can be swiped up. */
export function GestureHandler({ onSwipe, setScrollEnabled, children }: GestureHandlerProps) {
  // A ref, since a new touch must not cause a render.
  const start = useRef({ x: 0, y: 0 });
  // Upward is negative: from y 600 to y 480 gives a dy of -120.
  const dragOf = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent): Drag => ({
    dx: pageX - start.current.x,
    dy: pageY - start.current.y,
  });
  const follow = (event: GestureResponderEvent) => {
    if (goesUp(dragOf(event))) setScrollEnabled?.(false);
  };
  return (
    <View
      style={[styles.fill, setScrollEnabled && swipedStyle]}
      onStartShouldSetResponderCapture={({ nativeEvent }) => {
        start.current = { x: nativeEvent.pageX, y: nativeEvent.pageY };
        // Refusing the touch here lets it reach the children; this handler is used only to note
        // the start.
        return false;
      }}
      onMoveShouldSetResponder={(event) => isDrag(dragOf(event))}
      onResponderGrant={follow}
      onResponderMove={follow}
      onResponderRelease={(event) => {
        // Has to come before onSwipe, which may switch scrolling off again for what it opens; the
        // other way round, that would be undone at once.
        setScrollEnabled?.(true);
        if (isSwipeUp(dragOf(event))) onSwipe?.();
      }}
      onResponderTerminate={() => setScrollEnabled?.(true)}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
