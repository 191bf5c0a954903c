/*
 * Stacks a product's brand, title, price and rating, leaving out the lines it has no data for.
 * Price and stars are drawn by the shared components, and the styles given here are laid under the
 * caller's. The rating is read from the statistics alone.
 */
import {
  ReviewIndicator,
  type ReviewIndicatorProps,
} from '@framework/commerce-widgets/reviews/ReviewIndicator';
import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Price, type PriceProps } from './Price';
import type { ProductItemReviewsProps } from './ProductItemReviews';

interface ProductMetadataProps extends Omit<PriceProps, 'originalPriceFirst'> {
  brand?: string;
  title?: string;
  /** Where it is given at all, there is a line for the rating. */
  review?: Pick<NonNullable<ProductItemReviewsProps['review']>, 'statistics'> | null;
  reviewIndicatorProps?: ReviewIndicatorProps;
  style?: StyleProp<ViewStyle>;
  brandStyle?: StyleProp<TextStyle>;
  titleStyle?: StyleProp<TextStyle>;
  reviewCountStyle?: StyleProp<TextStyle>;
}

/** What a product is called, costs and is rated, line by line. */
export const ProductMetadata = memo(function ProductMetadata({
  brand,
  title,
  price,
  originalPrice,
  review,
  reviewIndicatorProps,
  style,
  brandStyle,
  titleStyle,
  priceStyle,
  salePriceStyle,
  originalPriceStyle,
  reviewCountStyle,
}: ProductMetadataProps) {
  // Null, or a review without statistics, leaves both undefined: the line then has neither stars
  // nor a count, unless `reviewIndicatorProps` brings a value.
  const { averageRating, reviewCount } = review?.statistics ?? {};
  // `Boolean` turns an empty brand or title into false, which renders nothing, whereas a bare
  // empty string doesn't belong directly in a view. A count of 0 is shown as "(0)", because only
  // undefined hides it.
  return (
    <View style={style}>
      {Boolean(brand) && <Text style={[styles.line, brandStyle]}>{brand}</Text>}
      {Boolean(title) && <Text style={[styles.line, titleStyle]}>{title}</Text>}
      {(price || originalPrice) && (
        <View style={styles.row}>
          <Price
            price={price}
            originalPrice={originalPrice}
            originalPriceFirst
            priceStyle={[styles.line, priceStyle]}
            salePriceStyle={[styles.sale, salePriceStyle]}
            originalPriceStyle={[styles.line, styles.original, originalPriceStyle]}
          />
        </View>
      )}
      {review !== undefined && (
        <View style={[styles.row, styles.rating]}>
          <ReviewIndicator value={averageRating} {...reviewIndicatorProps} />
          {reviewCount !== undefined && (
            <Text style={[styles.count, reviewCountStyle]}>{`(${reviewCount})`}</Text>
          )}
        </View>
      )}
    </View>
  );
});

/**
 * `sale` needs no line height, since `Price` lays it over the price style, which already has one.
 */
const styles = StyleSheet.create({
  line: { lineHeight: 25 },
  row: { flexDirection: 'row' },
  sale: { color: 'red' },
  original: { marginRight: 10 },
  rating: { alignItems: 'center' },
  count: { fontSize: 14, marginLeft: 5 },
});
