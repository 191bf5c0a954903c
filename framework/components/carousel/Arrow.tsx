/*
 * Draws a touchable chevron at the left or right edge of its parent. `to` picks the side, the turn
 * and the accessible label together, while the move itself is left to the caller's `onPress`.
 */
import { useEdition } from '@framework/components/edition';
import {
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';

interface ArrowProps extends Pick<TouchableOpacityProps, 'onPress' | 'onBlur' | 'style'> {
  to: 'previous' | 'next';
  /**
   * Applied last, so a `transform` given here replaces the turn that makes the chevron point.
   */
  chevronStyle?: StyleProp<ViewStyle>;
}

/** Over an edge of pages that lie side by side, halfway up. */
export function Arrow({ to, style, chevronStyle, ...touchable }: ArrowProps) {
  const { i18n, keys } = useEdition();
  const { prevBtn, nextBtn } = keys.tessel.multiCarousel;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={i18n.string(to === 'next' ? nextBtn : prevBtn)}
      style={[styles.arrow, styles[to], style]}
      {...touchable}
    >
      <View style={[styles.chevron, chevrons[to], chevronStyle]} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  arrow: { position: 'absolute', top: '50%', marginTop: -15, padding: 10, zIndex: 100 },
  previous: { left: 0 },
  next: { right: 0 },
  chevron: { width: 25, height: 25, borderColor: 'black' },
});

/**
 * A square with lines on two adjoining sides: turned by 45 degrees, their shared corner points
 * outwards.
 */
const chevrons = StyleSheet.create({
  previous: { borderLeftWidth: 2, borderTopWidth: 2, transform: [{ rotate: '-45deg' }] },
  next: { borderRightWidth: 2, borderTopWidth: 2, transform: [{ rotate: '45deg' }] },
});
