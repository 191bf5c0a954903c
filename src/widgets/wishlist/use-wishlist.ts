/*
 * Joins the wishlist and cart thunks, the toast and navigation into handlers for product views.
 * Selectors supply the list id, loading flag and items, and the handlers close over those values,
 * so a caller should use the handlers of the latest render. A press on the heart removes or adds
 * depending on whether the product is found in the list, while a move to the bag adds there first
 * and removes afterwards.
 */
import { useDispatch } from '@framework/app-shell';
import type { CommerceProduct } from '@framework/commerce/records';
import { shopPaths } from '@src/common/paths';
import { keys, TLi18n } from '@src/i18n';
import { addToCart } from '@src/store/cart/thunks';
import { findWishlistItem } from '@src/store/wishlist/find-item';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { addToWishlist, removeFromWishlist } from '@src/store/wishlist/thunks';
import { useOpen } from '@src/widgets/frame/use-open';
import { useOpenProduct } from '@src/widgets/products/use-open-product';
import { Toast, toastMessage } from '@src/widgets/sheets/toast';
import { useSelector } from 'react-redux';

/** What views of products need of the wishlist. */
export function useWishlist() {
  const dispatch = useDispatch();
  const open = useOpen();
  const openProduct = useOpenProduct();
  const listId = useSelector(wishlistSelectors.id);
  const isWishlistLoading = useSelector(wishlistSelectors.loading);
  const wishlistItems = useSelector(wishlistSelectors.wishlistItems);
  const wishlistProducts = useSelector(wishlistSelectors.wishlistProductsItems);

  const getWishlistItem = (productId: string) => findWishlistItem(wishlistItems, productId);

  const handleAddToWishlist = (productId: string) => addToWishlist(dispatch, productId, listId);

  // Gives false without sending a request while the list is loading; otherwise the thunk's result
  // is passed on.
  const handleRemoveToWishlist = async (itemId: string) =>
    !isWishlistLoading && removeFromWishlist(dispatch, itemId, listId);

  // Resolves to false when nothing was done. With LG402_SGE listed, LG402 finds that item and
  // removes it by its item id, whereas LG402_INK finds none and is added by product id.
  const handleWishListPress = async (productId?: string) => {
    if (isWishlistLoading || !productId) return false;
    const item = getWishlistItem(productId);
    return item ? handleRemoveToWishlist(item.id) : handleAddToWishlist(productId);
  };

  const handleAddToCart = async (itemId: string, productId?: string) => {
    if (!productId) return;
    try {
      // Has to reject on failure, as that alone stops the toast and the removal below.
      await addToCart(dispatch, productId);
    } catch {
      // The store knows, and the product stays where it was.
      return;
    }
    const message = TLi18n.string(keys.pip.addedToBag);
    Toast.show((onClose) => toastMessage({ message, type: 'SUCCESS', onClose }));
    // Comes last so that the product leaves the list only after the bag has accepted it.
    await handleRemoveToWishlist(itemId);
  };

  return {
    isWishlistLoading,
    wishlistItems,
    wishlistProducts,
    getWishlistItem,
    handleAddToWishlist,
    handleRemoveToWishlist,
    handleWishListPress,
    handleAddToCart,
    handleNavigateToProduct: (product?: CommerceProduct) => {
      if (product) void openProduct(product);
    },
    handleNavigateToShop: () => {
      void open(shopPaths.root);
    },
  };
}
