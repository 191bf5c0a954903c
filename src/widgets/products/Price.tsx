import type { CommerceCurrency, CommerceProduct } from '@framework/commerce/records';
import { priceTexts } from '@framework/commerce-widgets/products/price-texts';
import { logError } from '@src/common/log-error';
import { TLi18n } from '@src/i18n';
import { palette, priceStyles } from '@src/theme';
import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';

interface PriceProps {
  price?: CommerceCurrency;
  /** The price before a reduction. */
  originalPrice?: CommerceCurrency;
  /** Shown in place of the price. */
  rangePrice?: CommerceProduct['rangePrice'];
  /** Adds the currency's code. */
  withCurrency?: boolean;
  /** A promotion made it cheaper: the price keeps its usual colour. */
  salesFromPromo?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Of the price and its code, reduced or not. */
  salePriceStyle?: StyleProp<TextStyle>;
  originalPriceStyle?: StyleProp<TextStyle>;
}

/** The price of the app's own screens. */
export const Price = memo(function Price({
  price,
  originalPrice,
  rangePrice,
  withCurrency = false,
  salesFromPromo = false,
  style,
  salePriceStyle,
  originalPriceStyle,
}: PriceProps) {
  const write = (amount?: CommerceCurrency) => priceTexts({ price: amount }, TLi18n, logError).price;
  const { price: now, originalPrice: before } = priceTexts(
    { price, originalPrice: rangePrice ? undefined : originalPrice },
    TLi18n,
    logError,
  );
  const range = rangePrice && [write(rangePrice.min), write(rangePrice.max)];
  if (!now || range?.includes(undefined)) return null;

  const priceStyle = [styles.price, before && !salesFromPromo && styles.sale, salePriceStyle];
  return (
    <View style={[styles.row, style]}>
      <Text style={priceStyle}>{range?.join(' - ') ?? now}</Text>
      {withCurrency && price?.currencyCode && <Text style={priceStyle}> {price.currencyCode}</Text>}
      {before && <Text style={[styles.before, originalPriceStyle]}>{before}</Text>}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  price: { ...priceStyles.price, lineHeight: 29 },
  sale: { color: palette.textError },
  before: { ...priceStyles.originalPrice, fontSize: 18, lineHeight: 29, marginLeft: 6, marginRight: 8 },
});
