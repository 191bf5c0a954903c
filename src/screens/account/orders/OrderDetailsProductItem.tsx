import type { CommerceOrderItem } from '@framework/commerce/records';
import { nameSelectedOptions } from '@framework/commerce/selected-options';
import { makeCurrency } from '@src/common/products';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Price } from '@src/widgets/products/Price';
import { Image, StyleSheet, View } from 'react-native';
import { RowText } from './RowText';

const { sku, color, size, quantity: pieces } = keys.myOrderDetails;

const optionTitles: Partial<Record<string, string>> = {
  color: TLi18n.string(color),
  size: TLi18n.string(size),
};

/** A line of an order. */
export function OrderDetailsProductItem({ item }: { item: CommerceOrderItem }) {
  const { title, price, originalPrice, productId, product, quantity, bonusProductLineItem } = item;
  const { images, promotions = [], variants, options } = product ?? {};
  const chosen = nameSelectedOptions(variants?.find(({ id }) => id === productId)?.optionValues, options);
  // The record has what a free gift would cost.
  const prices = bonusProductLineItem
    ? { price: makeCurrency('0', price?.currencyCode), originalPrice: price }
    : { price, originalPrice };
  const uri = images?.find((image) => image.uri)?.uri;
  return (
    <View role="group" aria-label={title} style={styles.item}>
      <BrandText numberOfLines={2} style={styles.title}>
        {title}
      </BrandText>
      <View style={styles.row}>
        <Image source={uri ? { uri } : assetsImages.imagePlaceholder2} style={styles.picture} />
        <View style={styles.column}>
          <Price {...prices} withCurrency salesFromPromo={promotions.length > 0} />
          <RowText title={`${TLi18n.string(sku)}:`} text={productId} />
          {chosen.map(
            ({ id, name }) => name && <RowText key={id} title={`${optionTitles[id] ?? id}:`} text={name} />,
          )}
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
