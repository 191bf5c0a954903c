import {
  ReviewIndicator as KitReviewIndicator,
  ReviewIndicatorStyles,
} from '@framework/commerce-widgets/reviews/ReviewIndicator';
import { roundTo } from '@src/common/values';
import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

interface ReviewIndicatorProps {
  /** The average rating. */
  value?: number;
  /** The number of reviews, which then stands after the stars. */
  count?: number;
  itemSize?: number;
  /** Draws the empty places as outlines. */
  emptyStar?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A rating as five stars. */
export const ReviewIndicator = memo(function ReviewIndicator({
  value = 0,
  count,
  itemSize = 18,
  emptyStar = false,
  style,
}: ReviewIndicatorProps) {
  const size = { width: itemSize, fontSize: itemSize, lineHeight: 1.2 * itemSize };
  const drawOutline = () => <Text style={[ReviewIndicatorStyles.star, styles.outline, size]}>☆</Text>;
  return (
    <View style={[styles.row, style]}>
      <KitReviewIndicator
        value={value}
        itemSize={itemSize}
        itemColor={palette.iconPrimary}
        emptyColor={palette.iconInactive}
        renderEmptyStar={emptyStar ? drawOutline : undefined}
        accessibilityLabel={`${roundTo(value, 1)} ${TLi18n.string(keys.tessel.reviews.indicatorDefault)}`}
      />
      {count !== undefined && <BrandText style={styles.count}>{count}</BrandText>}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  outline: { color: palette.iconPrimary },
  count: { marginLeft: 6, fontSize: 14, lineHeight: 20, letterSpacing: 0.5 },
});
