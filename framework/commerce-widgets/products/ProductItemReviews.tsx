/*
 * Shows a product's rating as stars with the number of reviews in brackets, unless the caller
 * draws it. The figures come from up to three places, and a rating of zero or none draws nothing
 * at all.
 */
import {
  ReviewIndicator,
  type ReviewIndicatorProps,
} from '@framework/commerce-widgets/reviews/ReviewIndicator';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';

interface Rating {
  averageRating?: number;
  reviewCount?: number;
}

export interface ProductItemReviewsProps {
  /** The statistics count, unless they are empty. */
  review?: { summary?: Rating; statistics?: Rating };
  /** The rating where `review` has neither record. */
  reviewValue?: number;
  reviewCount?: number;
  showReviewCount?: boolean;
  reviewIndicatorProps?: ReviewIndicatorProps;
  reviewStyle?: StyleProp<ViewStyle>;
  reviewCountStyle?: StyleProp<TextStyle>;
  renderReviews?: () => ReactNode;
}

export function ProductItemReviews({
  review,
  reviewValue,
  reviewCount,
  showReviewCount = true,
  reviewIndicatorProps,
  reviewStyle,
  reviewCountStyle,
  renderReviews,
}: ProductItemReviewsProps) {
  if (renderReviews) return renderReviews();
  // A summary is chosen even if it is empty, and the loose values then don't count: {} beside a
  // `reviewValue` of 4 gives no stars.
  const rating = review?.summary ?? review?.statistics ?? { averageRating: reviewValue, reviewCount };
  // Value and count fall back separately when the statistics have zero or nothing. A summary of 3
  // with 7 reviews and statistics with only an average of 4.5 give 4.5 and "(7)".
  const value = review?.statistics?.averageRating || rating.averageRating;
  const count = review?.statistics?.reviewCount || rating.reviewCount;
  if (!value) return null;
  // `Boolean` keeps a count of 0 from being rendered as a bare number, which React Native doesn't
  // allow outside a text.
  return (
    <View style={[styles.row, reviewStyle]}>
      <ReviewIndicator value={value} {...reviewIndicatorProps} />
      {showReviewCount && Boolean(count) && (
        <Text style={[styles.count, reviewCountStyle]}>{`(${count})`}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginBottom: 10 },
  count: { fontSize: 12, lineHeight: 18, marginLeft: 6, marginTop: 2 },
});
