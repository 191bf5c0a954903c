import type { CommerceCartItem } from '@framework/commerce/records';
import { useAppWindow } from '@platform/app-window';
import { keys, TLi18n } from '@src/i18n';
import { isGiftItem } from '@src/store/cart/selectors';
import { assetsImages } from '@src/theme';
import { Pill } from '@src/widgets/Pill';
import { Image, StyleSheet, View } from 'react-native';
import { CartItemDetails } from './CartItemDetails';
import { CartItemHeader } from './CartItemHeader';
import { CartItemPurchase } from './CartItemPurchase';
import { MoveToWishlist } from './MoveToWishlist';
import { TouchArea } from './TouchArea';
import type { BagChanges } from './use-bag-changes';

interface CartItemProps {
  item: CommerceCartItem;
  /** Without them the line is sold out, and can only be looked at. */
  changes?: BagChanges;
  /** Without it there is no button for it. */
  moveToWishlist?: (line: CommerceCartItem) => void;
  onPress?: () => void;
}

/** The width of the window from which quantity and price have a column of their own. */
const WIDE = 661;

/** A line of the bag. */
export function CartItem({ item, changes, moveToWishlist, onPress }: CartItemProps) {
  const { width } = useAppWindow();
  const isWide = width >= WIDE;
  const { title, images, priceAfterOrderDiscount, isGiftCertificateItem } = item;
  const isGift = isGiftItem(item);
  const uri = images?.find((image) => image.uri)?.uri;

  const purchase = <CartItemPurchase item={item} changes={changes} isWide={isWide} />;
  const wishlistButton = moveToWishlist && !isGift && !isGiftCertificateItem && (
    <MoveToWishlist onPress={() => moveToWishlist(item)} />
  );
  return (
    <TouchArea role="group" aria-label={title} style={styles.line} onPress={onPress}>
      <CartItemHeader
        title={title}
        isSoldOut={!changes}
        onPress={onPress}
        onRemove={changes && !isGift ? () => changes.remove(item) : undefined}
      />
      {isGift && priceAfterOrderDiscount?.value.isZero() && (
        <Pill text={TLi18n.string(keys.cart.freeGiftPill)} />
      )}
      <View style={styles.columns}>
        <View style={{ width: width > 375 ? 160 : 130 }}>
          <Image source={uri ? { uri } : assetsImages.imagePlaceholder} style={styles.picture} />
          {!isWide && wishlistButton}
        </View>
        <View style={styles.details}>
          <CartItemDetails item={item} />
          {isWide ? wishlistButton : purchase}
        </View>
        {isWide && <View style={styles.purchase}>{purchase}</View>}
      </View>
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  line: { gap: 12, paddingHorizontal: 20, paddingBottom: 20 },
  columns: { flexDirection: 'row', gap: 16 },
  picture: { width: '100%', height: 200 },
  details: { flex: 1, gap: 8 },
  purchase: { width: 158, alignItems: 'flex-end', gap: 8 },
});
