import { pictures } from '@framework/components/pictures';
import type { ScreenProps } from '@framework/engagement/renderer/screen';
import type { StoryMotion } from '@framework/engagement/renderer/use-story-motion';
import { useAppWindow } from '@platform/app-window';
import type { ReactNode } from 'react';
import { Animated, Image, StyleSheet, TouchableOpacity } from 'react-native';

interface SlidingStoryProps {
  screen: ScreenProps;
  motion: StoryMotion;
  children: ReactNode;
}

/** A story that comes over the card that it was opened from, and leaves it again. */
export function SlidingStory({ screen, motion, children }: SlidingStoryProps) {
  const { width } = useAppWindow();
  const place = screen.animateScroll
    ? [styles.below, { left: width / 2 - 35 }, motion.closeButton.style]
    : [styles.corner, motion.closeIcon.style];
  return (
    <Animated.View style={[styles.fill, motion.story.style]}>
      {children}
      {screen.backButton && (
        <Animated.View style={place}>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="Close"
            activeOpacity={1}
            style={styles.disc}
            onPress={motion.close}
          >
            <Image source={pictures.close} style={styles.cross} />
          </TouchableOpacity>
        </Animated.View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  corner: { position: 'absolute', top: 44, left: 19, zIndex: 10 },
  // Rises into sight.
  below: { position: 'absolute', bottom: -60, zIndex: 10 },
  disc: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: '#fff',
  },
  cross: { width: 12, height: 12 },
});
