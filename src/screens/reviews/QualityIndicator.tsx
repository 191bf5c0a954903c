/*
 * Draws one cell for each point up to the maximum and fills those whose number does not exceed the
 * value.
 */
import { formatCustomerRatingValue } from '@src/common/formatters';
import { palette } from '@src/theme';
import { StyleSheet, View } from 'react-native';

interface QualityIndicatorProps {
  /**
   * A value of 3.7 fills cells 1 to 3, since 4 is more than 3.7. Without a value no cell is
   * filled.
   */
  value?: number;
  maxValue?: number;
}

/** A quality as a bar of cells, of which only whole ones are filled. */
export const QualityIndicator = ({ value = 0, maxValue = 5 }: QualityIndicatorProps) => (
  <View accessible role="img" aria-label={formatCustomerRatingValue(value)} style={styles.bar}>
    {Array.from({ length: maxValue }, (_, index) => index + 1).map((place) => (
      <View key={place} style={[styles.cell, place <= value && styles.filled]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 1 },
  cell: { flex: 1, height: 9, backgroundColor: palette.systemBackgroundSecondary },
  filled: { backgroundColor: palette.iconPrimary },
});
