/*
 * Draws a row of equal segments with a mark laid over it at the rating's place. The mark is
 * positioned in percent, so it follows whatever width the parent gives, while the size picks fixed
 * heights from a table. The words for both ends are optional.
 */
import { formatCustomerRatingValue } from '@src/common/formatters';
import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { StyleSheet, View } from 'react-native';

/**
 * Four segments have five edges, one for each whole rating from 1 to 5. The mark's position
 * divides by this number too, so changing it changes the range of the scale.
 */
const FIT_VALUES_AMOUNT = 4;

/**
 * The mark is taller than the scale and centred on it by a negative top: (6 - 9) / 2 = -1.5 by
 * default, (9 - 14) / 2 = -2.5 for large.
 */
const FIT_INDICATOR_SIZES = {
  default: { height: 6, valueWidth: 7, valueHeight: 9 },
  large: { height: 9, valueWidth: 14, valueHeight: 14 },
};

const { small, large } = keys.reviews.indicators.fitDescription;

interface FitIndicatorProps {
  /** From 1, runs small, to 5, runs large. Without it the scale has no mark. */
  value?: number;
  size?: keyof typeof FIT_INDICATOR_SIZES;
  showDescription?: boolean;
}

/** How a product fits, as a mark on a scale. */
export function FitIndicator({ value, size = 'default', showDescription = false }: FitIndicatorProps) {
  // The mark's right edge is set by its distance from the right end: a value of 1 gives 100%, 3
  // gives 50% and 5 gives 0%. A value of 0.5 would give 112.5%, which Math.min holds at 100%.
  const { height, valueWidth, valueHeight } = FIT_INDICATOR_SIZES[size];
  return (
    <View>
      <View accessible role="img" aria-label={formatCustomerRatingValue(value)} style={styles.scale}>
        {Array.from({ length: FIT_VALUES_AMOUNT }, (_, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the segments are all alike
          <View key={place} style={[styles.segment, place > 0 && styles.division, { height }]} />
        ))}
        {value ? (
          <View
            style={[
              styles.mark,
              { width: valueWidth, height: valueHeight, top: (height - valueHeight) / 2 },
              { right: `${100 * Math.min(1, 1 - (value - 1) / FIT_VALUES_AMOUNT)}%` },
            ]}
          />
        ) : null}
      </View>
      {showDescription && (
        <View style={styles.description}>
          <BrandText style={styles.end}>{TLi18n.string(small)}</BrandText>
          <BrandText style={styles.end}>{TLi18n.string(large)}</BrandText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  scale: { flexDirection: 'row', borderWidth: 1, borderColor: palette.iconInactive },
  segment: { flex: 1 },
  division: { borderLeftWidth: 1, borderLeftColor: palette.iconInactive },
  mark: { position: 'absolute', backgroundColor: palette.iconPrimary },
  description: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 8 },
  end: { color: palette.textSecondary, fontSize: 12, lineHeight: 18 },
});
