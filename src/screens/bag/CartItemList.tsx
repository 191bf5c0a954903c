import type { CommerceCartItem } from '@framework/commerce/records';
import { ResponsiveView } from '@framework/responsive';
import { getOutOfStockItems, isItemInStock } from '@src/store/cart/selectors';
import { palette } from '@src/theme';
import { useOpenProduct } from '@src/widgets/products/use-open-product';
import { StyleSheet, View } from 'react-native';
import { CartItem } from './CartItem';
import { SoldOutItems } from './SoldOutItems';
import { useBagChanges } from './use-bag-changes';
import { useMoveToWishlist } from './use-move-to-wishlist';

interface CartItemListProps {
  items: readonly CommerceCartItem[];
  isMiniCart: boolean;
}

/** The lines of the bag, those first that keep it from being ordered. */
export function CartItemList({ items, isMiniCart }: CartItemListProps) {
  const openProduct = useOpenProduct();
  const changes = useBagChanges();
  const moveToWishlist = useMoveToWishlist();
  const soldOut = getOutOfStockItems(items);
  return (
    <ResponsiveView mdStyle={styles.inset}>
      {soldOut.length > 0 && <SoldOutItems items={soldOut} onRemoveAll={() => changes.removeAll(soldOut)} />}
      {items.filter(isItemInStock).map((item, index) => (
        <View key={item.itemId} style={[styles.line, index > 0 && styles.rule]}>
          <CartItem
            item={item}
            onPress={item.isGiftCertificateItem ? undefined : () => openProduct({ id: item.productId })}
            changes={changes}
            moveToWishlist={isMiniCart ? undefined : moveToWishlist}
          />
        </View>
      ))}
    </ResponsiveView>
  );
}

const styles = StyleSheet.create({
  inset: { paddingHorizontal: 30 },
  line: { paddingTop: 20 },
  rule: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: palette.separatorSecondary },
});
