import { useAppStore } from '@src/store/use-app-store';
import { findWishlistItem } from '@src/store/wishlist/find-item';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { addToWishlist, removeFromWishlist } from '@src/store/wishlist/thunks';
import { showFailure } from '@src/widgets/sheets/show-failure';

/** Gives what changes the wishlist. It tells the shopper of a failure, and its caller of a success. */
export function useWishlistChanges() {
  const { dispatch, getState } = useAppStore();
  const listId = () => wishlistSelectors.id(getState());
  const follow = async (change: Promise<boolean>) => {
    const isDone = await change;
    if (!isDone) showFailure();
    return isDone;
  };
  return {
    /** The item of a product, or of one of its colours or sizes. */
    find: (productId: string) => findWishlistItem(wishlistSelectors.items(getState()), productId),
    add: (productId: string) => follow(addToWishlist(dispatch, productId, listId())),
    /** Takes the id of the item, which is not the product's. */
    remove: (itemId?: string) => follow(removeFromWishlist(dispatch, itemId, listId())),
  };
}
