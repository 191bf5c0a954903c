/*
 * Draws the reviews one below the other in the order they come in, with a line between neighbours.
 * It holds no state: the owner keeps the presses in customFeedback, and a press on a row goes back
 * to it through customOnHelpful with the id of the review.
 */
import type { Review } from '@framework/commerce/records';
import { palette } from '@src/theme';
import { StyleSheet, View } from 'react-native';
import { ReviewRow } from './ReviewRow';
import { type CustomFeedback, countHelpful } from './review-order';

interface ReviewsListProps {
  reviews: readonly Review[];
  customFeedback: CustomFeedback;
  customOnHelpful: (reviewId: string) => void;
}

/** Reviews beside a product. The screen of the reviews has a list of its own. */
export const ReviewsList = ({ reviews, customFeedback, customOnHelpful }: ReviewsListProps) =>
  reviews.map((review, index) => (
    <View key={review.id} style={index > 0 && styles.next}>
      <ReviewRow
        review={review}
        helpfulCount={countHelpful(review, customFeedback)}
        onHelpful={() => customOnHelpful(review.id)}
      />
    </View>
  ));

const styles = StyleSheet.create({
  next: { marginTop: 40, paddingTop: 30, borderTopWidth: 1, borderTopColor: palette.separatorPrimary },
});
