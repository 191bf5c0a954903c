import { pictures } from '@framework/components/pictures';
import { memo } from 'react';
import { Image, type ImageStyle, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import type { ScreenProps } from './screen';
import { useCloseStory } from './use-close-story';

interface BackButtonProps extends Pick<ScreenProps, 'id' | 'discoverPath'> {
  /** Of the arrow. */
  style?: ImageStyle;
  backArrowPositionStyle?: ViewStyle;
  backArrowPosition?: ViewStyle;
}

/** The way out of a story, over its beginning. */
export const BackButton = memo(function BackButton(props: BackButtonProps) {
  const { style, backArrowPositionStyle, backArrowPosition } = props;
  const close = useCloseStory(props);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Back"
      style={[backButtonPlace, backArrowPositionStyle, backArrowPosition]}
      onPress={close}
    >
      <Image source={pictures.arrow} resizeMode="contain" style={[styles.arrow, style]} />
    </TouchableOpacity>
  );
});

export const backButtonPlace: ViewStyle = { position: 'absolute', top: 50, left: 8, zIndex: 10, padding: 12 };

const styles = StyleSheet.create({
  // The kit's arrow points the other way.
  arrow: { width: 14, height: 25, transform: [{ scaleX: -1 }] },
});
