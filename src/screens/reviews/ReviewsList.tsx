import type { Review } from '@framework/commerce/records';
import { View } from 'react-native';
import { LoadMore, type LoadMoreProps } from './LoadMore';
import { ReviewEntry } from './ReviewEntry';

interface ReviewsListProps extends LoadMoreProps {
  reviews: readonly Review[];
}

/** Reviews one below the other, and the way to more. It scrolls with the screen. */
export const ReviewsList = ({ reviews, ...footer }: ReviewsListProps) => (
  <View>
    {reviews.map((review) => (
      <ReviewEntry key={review.id} {...review} />
    ))}
    <LoadMore {...footer} />
  </View>
);
