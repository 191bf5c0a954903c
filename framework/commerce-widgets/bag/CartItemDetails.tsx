/*
 * Writes up to four texts for a line of the bag: its text, its product id after a #, the unit
 * price and the total price. Whatever is missing, or is money that cannot be written, gets no row
 * at all.
 */
import type { CommerceCartItem, CommerceCurrency } from '@framework/commerce/records';
import { useEdition } from '@framework/components/edition';
import { memo } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { moneyText } from './money-text';

interface CartItemDetailsProps
  extends Partial<Pick<CommerceCartItem, 'itemText' | 'productId' | 'price' | 'totalPrice'>> {
  style?: StyleProp<ViewStyle>;
  /** Of every line. */
  detailTextStyle?: StyleProp<TextStyle>;
}

/** What is ordered and what it costs, as far as it is known. */
export const CartItemDetails = memo(function CartItemDetails({
  itemText,
  productId,
  price,
  totalPrice,
  style,
  detailTextStyle,
}: CartItemDetailsProps) {
  const { i18n, keys } = useEdition();
  const { unitPrice: unitPriceKey, totalPrice: totalPriceKey } = keys.tessel.cart.item;
  // Label and amount are joined without a space, as in Unit Price:$12.50. Without money, or
  // without a text for it, the result is falsy and the row is skipped below.
  const amount = (key: string, money?: CommerceCurrency) => {
    const text = money && moneyText(money, i18n);
    return text && `${i18n.string(key)}:${text}`;
  };
  const lines = {
    text: itemText,
    id: productId && `#${productId}`,
    price: amount(unitPriceKey, price),
    total: amount(totalPriceKey, totalPrice),
  };
  return (
    <View style={style}>
      {Object.entries(lines).map(([name, line]) =>
        line ? (
          <Text key={name} style={detailTextStyle}>
            {line}
          </Text>
        ) : null,
      )}
    </View>
  );
});
