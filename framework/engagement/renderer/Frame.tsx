import { pictures } from '@framework/components/pictures';
import { useAppWindow } from '@platform/app-window';
import { Animated, Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { BackButton } from './BackButton';
import { Content } from './Content';
import type { Drawing } from './draw-record';
import type { ScreenProps } from './screen';
import { useStoryMotion } from './use-story-motion';

interface FrameProps {
  screen: ScreenProps;
  drawing: Drawing;
}

/** The content on its ground, with the way out of a story. */
export function Frame({ screen, drawing }: FrameProps) {
  const { json, backButton, animate, animateScroll, renderBackButton, handleBackPress } = screen;
  const motion = useStoryMotion(screen);
  const { width } = useAppWindow();
  const content = <Content screen={screen} drawing={drawing} motion={motion} />;
  if (!animate && !animateScroll) {
    return (
      <View
        style={[
          styles.plain,
          !screen.noScrollView && styles.fill,
          screen.containerStyle,
          json.containerStyle,
        ]}
      >
        {content}
        {backButton &&
          (renderBackButton?.(handleBackPress) ?? (
            <BackButton
              id={screen.id}
              style={json.backArrow}
              backArrowPosition={json.backArrowPosition}
              backArrowPositionStyle={screen.backArrowPositionStyle}
            />
          ))}
      </View>
    );
  }
  const place = animateScroll ? [styles.under, { left: width / 2 - 35 }] : styles.corner;
  const look = animateScroll ? motion.closeButton.style : motion.closeIcon.style;
  return (
    <Animated.View style={[styles.fill, motion.story.style]}>
      {content}
      {backButton && (
        <Animated.View style={[place, look]}>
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
  plain: { backgroundColor: '#fff' },
  corner: { position: 'absolute', top: 44, left: 19, zIndex: 10 },
  under: { position: 'absolute', bottom: -60, zIndex: 10 },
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
