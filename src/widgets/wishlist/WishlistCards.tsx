import type { CommerceProduct } from '@framework/commerce/records';
import { appAnalytics } from '@src/analytics/app-analytics';
import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { AddToBagButton } from '@src/widgets/bag/AddToBagButton';
import { UnavailableItems } from '@src/widgets/bag/UnavailableItems';
import { getOwnVariant, isOwnColorSoldOut } from '@src/widgets/products/choice';
import { WishlistIcon } from '@src/widgets/products/WishlistIcon';
import { ProductCarousel, type ProductCarouselProps } from '@src/widgets/shelves/ProductCarousel';
import { StyleSheet } from 'react-native';
import { useWishlistChanges } from './use-wishlist-changes';

export interface WishlistCardsProps extends Pick<ProductCarouselProps, 'peekSize' | 'isFeeds'> {
  rows: readonly CommerceProduct[];
  /** What is sold out can be taken off all at once. */
  isFromAccount?: boolean;
  /** The cards have a button that moves them into the bag. */
  isFromBag?: boolean;
  /** Told of each product that the shopper has taken off. */
  onRemoveItem?: () => void;
}

/** The products of the wishlist, each with its way off the list. */
export function WishlistCards({
  rows,
  isFeeds = false,
  isFromAccount = false,
  isFromBag = false,
  onRemoveItem,
  peekSize,
}: WishlistCardsProps) {
  const { remove } = useWishlistChanges();
  const reportRemoval = (id: string) => {
    if (isFeeds) appAnalytics.screen.logGenericEvent('for_you_wishlist_remove_wishlist', { item_id: id });
    onRemoveItem?.();
  };
  const takeOff = async ({ id }: CommerceProduct) => {
    const isRemoved = await remove(id);
    if (isRemoved) reportRemoval(id);
    return isRemoved;
  };
  const soldOut = rows.filter(isOwnColorSoldOut);
  const removeSoldOut = async () => {
    for (const row of soldOut) if (!(await takeOff(row))) return;
  };

  const drawButton = (product: CommerceProduct, row: CommerceProduct) => (
    <AddToBagButton product={product} variant={getOwnVariant(product)} afterAdd={() => remove(row.id)} />
  );

  return (
    <>
      <ProductCarousel
        items={rows}
        peekSize={peekSize}
        isFeeds={isFeeds}
        showStockAlert
        handleProductPress={(_, row) => {
          if (isFeeds) appAnalytics.screen.logViewItem('for_you_wishlist_view_item', row);
        }}
        renderHeart={(_, row) => (
          <WishlistIcon product={{ ...row, id: row.handle ?? '' }} onWishlistPress={() => takeOff(row)} />
        )}
        renderButton={isFromBag ? drawButton : undefined}
      />
      {isFromAccount && soldOut.length > 0 && (
        <UnavailableItems
          message={TLi18n.string(keys.account.notAvailable)}
          buttonTitle={TLi18n.string(keys.account.removeButtonTitle)}
          onRemoveAll={removeSoldOut}
          style={styles.unavailable}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  unavailable: {
    paddingVertical: 30,
    borderBottomWidth: 1,
    borderBottomColor: palette.separatorPrimary,
  },
});
