/*
 * Narrows the reviews by the mention, sorts them and lists them under a field that changes the
 * order. Presses on "Helpful" are counted here and shown at once, but they affect the sorting only
 * when an order is next applied.
 */
import type { Review } from '@framework/commerce/records';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReviewsList } from './ReviewsList';
import { ReviewsSortBy } from './ReviewsSortBy';
import { type CustomFeedback, filterByMention, onSortedReviews, reviewOrders } from './review-order';

interface SortableReviewsProps {
  reviews: readonly Review[];
  mention?: string;
}

/** Reviews in the order that the shopper chooses. */
export function SortableReviews({ reviews, mention }: SortableReviewsProps) {
  const [customFeedback, setCustomFeedback] = useState<CustomFeedback>({});
  // With the counts of that moment: no review moves away under a press on its "Helpful".
  const [order, setOrder] = useState({ sortBy: 'highestrating', customFeedback });
  // Builds on the latest counts, so quick presses in a row all count: a review goes from none to
  // 1, then 2.
  const customOnHelpful = (id: string) =>
    setCustomFeedback((counts) => ({ ...counts, [id]: (counts[id] ?? 0) + 1 }));
  // The field gets no selectedItem and so starts with the first of reviewOrders, which the initial
  // sortBy must match.
  return (
    <View>
      <ReviewsSortBy
        sortItems={reviewOrders}
        containerStyle={styles.order}
        onSelected={({ id }) => setOrder({ sortBy: id, customFeedback })}
      />
      <ReviewsList
        reviews={onSortedReviews(filterByMention(reviews, mention), order.sortBy, order.customFeedback)}
        customFeedback={customFeedback}
        customOnHelpful={customOnHelpful}
      />
    </View>
  );
}

const styles = StyleSheet.create({ order: { marginBottom: 40 } });
