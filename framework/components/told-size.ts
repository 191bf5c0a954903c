import { type DimensionValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

const isTold = (dimension: unknown): dimension is DimensionValue => (dimension ?? 'auto') !== 'auto';

/**
 * The owner's style of a box that grows with its text, and so only has a least size of its own: a height or a width that
 * the owner tells takes its place.
 */
export function toldSize<Style extends ViewStyle>(style: StyleProp<Style>): StyleProp<Style> {
  const { height, width }: ViewStyle = StyleSheet.flatten(style) ?? {};
  const least = { ...(isTold(height) && { minHeight: 0 }), ...(isTold(width) && { minWidth: 0 }) };
  return [least as Style, style];
}
