import type { CommerceProduct } from '@framework/commerce/records';
import { ProductItemPromos } from '@framework/commerce-widgets/products/ProductItemPromos';
import { textStyles } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { AfterpayPrice } from '@src/widgets/products/AfterpayPrice';
import { Price } from '@src/widgets/products/Price';
import { ReviewIndicator } from '@src/widgets/reviews/ReviewIndicator';
import { StyleSheet, View } from 'react-native';

interface ProductSummaryProps
  extends Pick<CommerceProduct, 'title' | 'review' | 'price' | 'originalPrice' | 'rangePrice'> {
  promotions: string[];
  onReviewsPress: () => void;
}

/** What a product is called and costs, and what others think of it. */
export const ProductSummary = ({
  title,
  review,
  promotions,
  onReviewsPress,
  ...prices
}: ProductSummaryProps) => (
  <View>
    <BrandText role="heading" numberOfLines={2} style={styles.title}>
      {title}
    </BrandText>
    <View style={styles.row}>
      <Price {...prices} withCurrency salesFromPromo={promotions.length > 0} style={styles.price} />
      <Touchable reach={10} onPress={onReviewsPress}>
        <ReviewIndicator
          value={review?.summary?.averageRating}
          count={review?.summary?.reviewCount ?? 0}
          itemSize={11}
          gap={3}
        />
      </Touchable>
    </View>
    <ProductItemPromos promotions={promotions} promoStyle={styles.promotion} />
    <AfterpayPrice price={prices.price} />
  </View>
);

const styles = StyleSheet.create({
  title: { fontSize: 18, fontWeight: '500', lineHeight: 24 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginVertical: 8 },
  price: { flexShrink: 1, flexWrap: 'wrap' },
  promotion: { ...textStyles.common, fontSize: 13, lineHeight: 18 },
});
