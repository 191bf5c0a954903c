/*
 * Draws a rating by giving the framework's indicator three ways to draw a star: full, half and
 * empty. All of them build on the same icon size, so the stars line up. The wrapper adds a spoken
 * label with the rounded rating and, if wanted, the number of reviews.
 */
import { ReviewIndicator as KitReviewIndicator } from '@framework/commerce-widgets/reviews/ReviewIndicator';
import { roundTo } from '@src/common/values';
import { keys, TLi18n } from '@src/i18n';
import type { ImageName } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Icon } from '@src/widgets/Icon';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface ReviewIndicatorProps {
  /** The average rating. */
  value?: number;
  /** The number of reviews, which then stands after the stars. */
  count?: number;
  /**
   * Half of it is the width of the cover on a half star.
   */
  itemSize?: number;
  /** Between the stars. */
  gap?: number;
  /** Draws the empty places as outlines. */
  emptyStar?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A rating as five stars. */
export const ReviewIndicator = memo(function ReviewIndicator({
  value = 0,
  count,
  itemSize = 18,
  gap = 2,
  emptyStar = false,
  style,
}: ReviewIndicatorProps) {
  // Gives back a function rather than an element, as the indicator draws each star by a call.
  const draw = (icon: ImageName) => () => <Icon icon={icon} size={itemSize} />;
  const drawFull = draw('star');
  const drawEmpty = draw(emptyStar ? 'starEmpty' : 'starFilled');
  // A half star is an empty one with a full one laid over it in a clipped box: at size 18 the box
  // is 9 wide and shows the left half. A count of 0 is still shown, as only undefined hides it.
  return (
    <View style={[styles.row, style]}>
      <KitReviewIndicator
        value={value}
        renderFullStar={drawFull}
        renderHalfStar={() => (
          <View>
            {drawEmpty()}
            <View style={[styles.half, { width: itemSize / 2 }]}>{drawFull()}</View>
          </View>
        )}
        renderEmptyStar={drawEmpty}
        style={{ gap }}
        accessibilityLabel={`${roundTo(value, 1)} ${TLi18n.string(keys.tessel.reviews.indicatorDefault)}`}
      />
      {count !== undefined && <BrandText style={styles.count}>{count}</BrandText>}
    </View>
  );
});

/**
 * Without the absolute position the cover would stand below the empty star instead of on it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  half: { position: 'absolute', overflow: 'hidden' },
  count: { marginLeft: 6, fontSize: 14, lineHeight: 20, letterSpacing: 0.5 },
});
