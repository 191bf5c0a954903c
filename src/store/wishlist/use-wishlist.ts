/*
 * Finds a product's item on the wishlist and gives views a hook with the list's state and the
 * handlers that change it. The handlers work with the list, its id and its loading state as they
 * were at the render that made them. A press takes off the item that is found, or else adds the
 * product. Presses and removals do nothing while the list is loading, whereas
 * `handleAddToWishlist` doesn't look at that.
 */
import { useDispatch } from '@framework/app-shell';
import { useNavigator } from '@framework/app-shell/router';
import type { CommerceProduct, CommerceProductListItem } from '@framework/commerce/records';
import { useSelector } from 'react-redux';
import { logError } from '../../common/log-error';
import { keys, TLi18n } from '../../i18n';
import { Toast, toastMessage } from '../../theme/toast';
import { addToCart } from '../cart/thunks';
import { wishlistSelectors } from './selectors';
import { addToWishlist, removeFromWishlist } from './thunks';

/** The id of a style begins the ids of its colours, and a colour's those of its sizes. */
const isOrBelongsTo = (id: string | undefined, wanted: string) =>
  id === wanted || Boolean(id?.startsWith(`${wanted}_`));

/** Finds the product, or one of its colours or sizes. */
export const findWishlistItem = (items: CommerceProductListItem[], productId: string) =>
  productId
    ? items.find(({ productId: id, product }) =>
        [id, product?.master?.id].some((one) => isOrBelongsTo(one, productId)),
      )
    : undefined;

/** What views of products need of the wishlist. */
export function useWishlist() {
  const dispatch = useDispatch();
  const navigator = useNavigator();
  const listId = useSelector(wishlistSelectors.id);
  const isWishlistLoading = useSelector(wishlistSelectors.loading);
  const wishlistItems = useSelector(wishlistSelectors.wishlistItems);
  const wishlistProducts = useSelector(wishlistSelectors.wishlistProductsItems);

  const getWishlistItem = (productId: string) => findWishlistItem(wishlistItems, productId);

  const handleAddToWishlist = (productId: string) => addToWishlist(dispatch, productId, listId);

  // While the list is loading this resolves to false without a request, just as a removal that
  // failed does.
  const handleRemoveToWishlist = async (itemId: string) =>
    !isWishlistLoading && removeFromWishlist(dispatch, itemId, listId);

  const handleWishListPress = async (productId?: string) => {
    if (isWishlistLoading || !productId) return false;
    // The match takes in colours and sizes: with `A1_BLK` on the list, a press for `A1` finds that
    // item and removes it instead of adding `A1`.
    const item = getWishlistItem(productId);
    return item ? handleRemoveToWishlist(item.id) : handleAddToWishlist(productId);
  };

  const handleAddToCart = async (itemId: string, productId?: string) => {
    if (!productId) return;
    try {
      await addToCart(dispatch, productId);
    } catch {
      // The store knows, and the product stays where it was.
      return;
    }
    const message = TLi18n.string(keys.pip.addedToBag);
    Toast.show((onClose) => toastMessage({ message, type: 'SUCCESS', onClose }));
    // Comes last, so that a product which couldn't be put in the cart is still on the list. The
    // message is already showing by then, and tells nothing of whether the removal worked.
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
      if (product) navigator.open(`/shop/product/${product.id}`, { title: product.title }).catch(logError);
    },
    handleNavigateToShop: () => {
      navigator.open('/shop').catch(logError);
    },
  };
}
