import type { CommerceProduct } from '@framework/commerce/records';
import { appAnalytics } from '@src/analytics/app-analytics';
import { keys, TLi18n } from '@src/i18n';
import { useAppStore } from '@src/store/use-app-store';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { removeFromWishlist } from '@src/store/wishlist/thunks';
import { palette } from '@src/theme';
import { AddToBagButton } from '@src/widgets/bag/AddToBagButton';
import { UnavailableItems } from '@src/widgets/bag/UnavailableItems';
import { getOwnVariant, isOwnColorSoldOut } from '@src/widgets/products/choice';
import { WishlistIcon } from '@src/widgets/products/WishlistIcon';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { ProductCarousel, type ProductCarouselProps } from '@src/widgets/shelves/ProductCarousel';
import { StyleSheet } from 'react-native';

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
  const { dispatch, getState } = useAppStore();
  const takeOff = async ({ id }: CommerceProduct) => {
    const isRemoved = await removeFromWishlist(dispatch, id, wishlistSelectors.id(getState()));
    if (!isRemoved) showFailure();
    return isRemoved;
  };

  const reportRemoval = ({ id }: CommerceProduct) => {
    if (isFeeds) appAnalytics.screen.logGenericEvent('for_you_wishlist_remove_wishlist', { item_id: id });
    onRemoveItem?.();
  };
  const remove = async (row: CommerceProduct) => {
    const isRemoved = await takeOff(row);
    if (isRemoved) reportRemoval(row);
    return isRemoved;
  };
  const soldOut = rows.filter(isOwnColorSoldOut);
  const removeSoldOut = async () => {
    for (const row of soldOut) if (!(await remove(row))) return;
  };

  const drawButton = (product: CommerceProduct, row: CommerceProduct) => (
    <AddToBagButton product={product} variant={getOwnVariant(product)} afterAdd={() => takeOff(row)} />
  );

  return (
    <>
      <ProductCarousel
        items={rows}
        peekSize={peekSize}
        isFeeds={isFeeds}
        showStockAlert
        handleProductPress={(product) => {
          if (isFeeds) appAnalytics.screen.logViewItem('for_you_wishlist_view_item', product);
        }}
        renderHeart={(_, row) => (
          <WishlistIcon product={{ ...row, id: row.handle ?? '' }} onWishlistPress={() => remove(row)} />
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
