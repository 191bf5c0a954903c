import type { CommerceOrderItem } from '@framework/commerce/records';
import { selectedOptionPairs } from '@framework/commerce/selected-options';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Price } from '@src/widgets/products/Price';
import { Image, StyleSheet, View } from 'react-native';
import { RowText } from './RowText';

const { sku, quantity: pieces } = keys.myOrderDetails;

/** A line of an order. */
export function OrderDetailsProductItem({ item }: { item: CommerceOrderItem }) {
  const { title, price, originalPrice, productId, product, quantity } = item;
  const { images, promotions = [], variants, options } = product ?? {};
  const uri = images?.find((image) => image.uri)?.uri;
  return (
    <View role="group" aria-label={title} style={styles.item}>
      <BrandText numberOfLines={2} style={styles.title}>
        {title}
      </BrandText>
      <View style={styles.row}>
        <Image source={uri ? { uri } : assetsImages.imagePlaceholder2} style={styles.picture} />
        <View style={styles.column}>
          <Price
            price={price}
            originalPrice={originalPrice}
            withCurrency
            salesFromPromo={promotions.length > 0}
          />
          <RowText title={`${TLi18n.string(sku)}:`} text={productId} />
          {selectedOptionPairs(variants, options, productId).map(([option, value]) => (
            <RowText key={option} title={`${option}:`} text={value} />
          ))}
          <View style={styles.quantity}>
            <RowText title={`${TLi18n.string(pieces)}:`} text={quantity} />
          </View>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  item: {
    gap: 12,
    marginHorizontal: 20,
    paddingVertical: 20,
    borderBottomWidth: 1,
    borderBottomColor: palette.separatorPrimary,
  },
  title: { fontSize: 15, lineHeight: 20 },
  row: { flexDirection: 'row', gap: 16 },
  picture: { width: 132, height: 220, resizeMode: 'cover' },
  column: { flex: 1, gap: 4 },
  quantity: { marginTop: 12 },
});
