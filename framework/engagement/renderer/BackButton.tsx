import { pictures } from '@framework/components/pictures';
import { EngagementContext } from '@framework/engagement/blocks/contexts';
import { memo, use } from 'react';
import { Image, type ImageStyle, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';

interface BackButtonProps {
  /** Of the post. */
  id?: string;
  /** Of the arrow. */
  style?: ImageStyle;
  backArrowPositionStyle?: ViewStyle;
  backArrowPosition?: ViewStyle;
}

/** The way out of a story, over its beginning. */
export const BackButton = memo(function BackButton(props: BackButtonProps) {
  const { id, style, backArrowPositionStyle, backArrowPosition } = props;
  const { handleBackPress } = use(EngagementContext);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Back"
      style={[backButtonPlace, backArrowPositionStyle, backArrowPosition]}
      onPress={() => handleBackPress?.(id)}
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
