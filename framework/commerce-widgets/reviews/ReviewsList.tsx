import type { Review } from '@framework/commerce/records';
import { forgiving } from '@framework/components/forgiving';
import { keyOf } from '@framework/components/scrolling/key-of';
import { ScrollView, StyleSheet } from 'react-native';
import { ReviewItem, type ReviewItemProps } from './ReviewItem';

type StyleName = Extract<keyof ReviewItemProps, 'style' | `${string}Style`>;

interface ReviewsListProps
  extends Pick<
    ReviewItemProps,
    | 'moreTextProps'
    | 'onHelpful'
    | 'onNotHelpful'
    | 'recommendedImage'
    | 'reviewIndicatorProps'
    | 'verifiedImage'
  > {
  reviews?: readonly Review[];
  reviewStyle?: Pick<ReviewItemProps, StyleName>;
  /** Settings of every review, over all others. */
  reviewItemProps?: ReviewItemProps;
}

export const ReviewsList = forgiving(
  ({ reviews = [], reviewStyle, reviewItemProps, ...itemProps }: ReviewsListProps) => (
    <ScrollView style={styles.list}>
      {reviews.map((review, index) => (
        <ReviewItem
          key={keyOf(review, index)}
          {...review}
          {...reviewStyle}
          {...itemProps}
          {...reviewItemProps}
        />
      ))}
    </ScrollView>
  ),
);

const styles = StyleSheet.create({ list: { flexBasis: 'auto' } });
