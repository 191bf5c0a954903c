/*
 * Draws one line of a rating distribution: the stars, a bar for their share of all reviews, and
 * the count. The row is a single accessible image, so a screen reader gets one label in place of
 * the separate parts.
 */
import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Icon } from '@src/widgets/Icon';
import { StyleSheet, View } from 'react-native';

interface RatingShareProps {
  stars: number;
  /** Reviews with this many stars, of the total. */
  count: number;
  total: number;
}

/**
 * 7 of 70 reviews give a width of 10%. A total of 0 gives 0%, as dividing by it would yield NaN.
 * The right corners are rounded only when the bar fills its track.
 */
export const RatingShare = ({ stars, count, total }: RatingShareProps) => (
  <View
    accessible
    role="img"
    aria-label={`${TLi18n.string(keys.reviews.filterOptions.rating.values, { count: stars })}: ${count}`}
    style={styles.row}
  >
    <BrandText style={styles.stars}>{stars}</BrandText>
    <Icon icon="star" size={21} />
    <View style={styles.track}>
      <View
        style={[
          styles.share,
          { width: `${total > 0 ? (100 * count) / total : 0}%` },
          count === total && styles.whole,
        ]}
      />
    </View>
    <BrandText style={styles.count}>{count}</BrandText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 22 },
  stars: { minWidth: 10, textAlign: 'right' },
  track: { flex: 1, height: 15, backgroundColor: palette.buttonInactive },
  share: { height: '100%', backgroundColor: palette.textPrimary },
  whole: { borderTopRightRadius: 8, borderBottomRightRadius: 8 },
  count: { minWidth: 36 },
});
