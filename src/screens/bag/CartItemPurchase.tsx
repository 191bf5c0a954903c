import { linePrices } from '@framework/commerce/line-prices';
import type { CommerceCartItem } from '@framework/commerce/records';
import { isGiftItem } from '@src/store/cart/selectors';
import { fonts, textStyles } from '@src/theme';
import { OutOfStockAlert } from '@src/widgets/products/OutOfStockAlert';
import { Price } from '@src/widgets/products/Price';
import { StyleSheet, Text } from 'react-native';
import { CartItemQuantity } from './CartItemQuantity';
import type { BagChanges } from './use-bag-changes';

interface CartItemPurchaseProps {
  item: CommerceCartItem;
  changes?: BagChanges;
  isWide: boolean;
}

/** How many pieces of a line there are and what they cost, or that there are none. */
export function CartItemPurchase({ item, changes, isWide }: CartItemPurchaseProps) {
  if (!changes) return <OutOfStockAlert hidden={false} />;
  const { isGiftCertificateItem: isGiftCard, isPhysicalGiftCard, promotions = [] } = item;
  const { price, originalPrice } = linePrices(item);
  const isGift = isGiftItem(item);
  return (
    <>
      {isGiftCard && !isWide && (
        <>
          <Text style={styles.denomination}>Denomination</Text>
          <Price price={item.price ?? price} withCurrency />
        </>
      )}
      {!isGift && (!isGiftCard || isPhysicalGiftCard) && <CartItemQuantity item={item} changes={changes} />}
      {!(isGift && isWide) && (
        <Price
          price={price}
          originalPrice={isGiftCard ? undefined : originalPrice}
          withCurrency
          salesFromPromo={promotions.length > 0}
          style={styles.price}
          originalPriceStyle={styles.originalPrice}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  denomination: { ...textStyles.common, fontFamily: fonts.ghotamBold, fontSize: 14 },
  price: { flexWrap: 'wrap', justifyContent: 'flex-end' },
  originalPrice: { marginRight: 0 },
});
