import { useAppStore } from '@src/store/use-app-store';
import { findWishlistItem } from '@src/store/wishlist/find-item';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { putOnWishlist, readWishlistAgain, takeOffWishlist } from '@src/store/wishlist/thunks';
import { showFailure } from '@src/widgets/sheets/show-failure';

/** Gives what changes the wishlist. It tells the shopper of a failure, and its caller of a success. */
export function useWishlistChanges() {
  const { dispatch, getState } = useAppStore();
  const listId = () => wishlistSelectors.id(getState());
  const follow = async (change: Promise<boolean>) => {
    const isDone = await change;
    // Nobody waits for the list: the store has the change.
    if (isDone) void readWishlistAgain(dispatch);
    else showFailure();
    return isDone;
  };
  return {
    /** The item of a product, or of one of its colours or sizes. */
    find: (productId: string) => findWishlistItem(wishlistSelectors.items(getState()), productId),
    add: (productId: string) => follow(putOnWishlist(dispatch, productId, listId())),
    /** Takes the id of the item, which is not the product's. */
    remove: (itemId?: string) => follow(takeOffWishlist(dispatch, itemId, listId())),
  };
}
