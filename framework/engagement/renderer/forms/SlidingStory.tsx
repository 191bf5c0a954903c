/*
 * Puts a story into a view that is moved by the motion it is given, with a close button over it.
 * The button stands beside the moving view and not in it, so it has a motion of its own. A press
 * on it starts the leaving through the same motion.
 */
import { CloseButton } from '@framework/engagement/blocks/press/CloseButton';
import { CROSS_TOP } from '@framework/engagement/renderer/cross-top';
import type { ScreenProps } from '@framework/engagement/renderer/screen';
import type { StoryMotion } from '@framework/engagement/renderer/use-story-motion';
import { useAppWindow } from '@platform/app-window';
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

interface SlidingStoryProps {
  screen: ScreenProps;
  motion: StoryMotion;
  children: ReactNode;
}

/** A story that comes over the card that it was opened from, and leaves it again. */
export function SlidingStory({ screen, motion, children }: SlidingStoryProps) {
  const { width } = useAppWindow();
  // In a window 390 wide the lower button begins at 160 from the left. It rests 60 below the edge,
  // and a shift of -85 brings it to 25 above. The one in the corner only fades.
  const place = screen.animateScroll
    ? [styles.below, { left: width / 2 - 35 }, motion.closeButton.style]
    : [styles.corner, motion.closeIcon.style];
  return (
    <View style={styles.fill}>
      <Animated.View style={[styles.fill, motion.story.style]}>{children}</Animated.View>
      {screen.backButton && (
        <Animated.View style={place}>
          <CloseButton size={screen.animateScroll ? 60 : 44} onPress={motion.close} />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  corner: { position: 'absolute', top: CROSS_TOP, left: 19, zIndex: 10 },
  // Rises into sight.
  below: { position: 'absolute', bottom: -60, zIndex: 10 },
});
