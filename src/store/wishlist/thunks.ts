import { logError } from '@src/common/log-error';
import { commerceDataSource } from '@src/data/shop/instances';
import { wishlistActions } from '@src/store/requests/action-types';
import type { Dispatch } from '@src/store/requests/async-action';
import { personal } from '@src/store/requests/personal';
import { attempt, attempted } from '@src/store/requests/report';

// No thunk rejects; each tells whether it worked. After a change the list is read anew, which ends its loading.

export const fetchWishlistData = personal(
  attempted(wishlistActions.get, () => commerceDataSource.fetchWishlistData()),
);

let readings = 0;

/** Reads the list after a change. Of several readings, only the last one knows all changes. */
export const readWishlistAgain = personal((dispatch): Promise<boolean> => {
  readings += 1;
  const own = readings;
  const reading = commerceDataSource.fetchWishlistData({ keepsProducts: true });
  return attempt(reading, wishlistActions.get, (action) => own === readings && dispatch(action));
});

/**
 * Reads the list that is known again, while the shopper looks at it and waits for nothing. Another list is that of a
 * customer who has signed in in another window, and isn't known here yet.
 */
export const lookAtWishlist = personal(async (dispatch, listId?: string): Promise<void> => {
  const before = readings;
  const list = await commerceDataSource.fetchWishlistData({ keepsProducts: true }).catch(logError);
  // Once the shopper has changed the list, only a reading that has begun after that knows it.
  if (list?.id === listId && before === readings) dispatch({ type: wishlistActions.changed, value: list });
});

/** Puts a product on the list, where the store has it at once. Finds the list when its id isn't known yet. */
export const putOnWishlist = personal((dispatch, productId: string, listId?: string): Promise<boolean> => {
  const add = async () => {
    const id = listId || (await commerceDataSource.fetchWishlistData()).id;
    if (!id) throw new Error('No wishlist id');
    return commerceDataSource.addItemToProductList(id, { product_id: productId, type: 'product' });
  };
  return attempt(add(), wishlistActions.add, dispatch);
});

/** Takes an item off the list, and at once out of the store. */
export const takeOffWishlist = personal(
  async (dispatch, itemId?: string, listId?: string): Promise<boolean> => {
    if (!itemId || !listId) return false;
    const removal = commerceDataSource.deleteItemFromProductList(listId, itemId).then(() => itemId);
    return attempt(removal, wishlistActions.remove, dispatch);
  },
);

/** For callers who need the whole list after the change. */
const thenRead =
  <Args extends unknown[]>(change: (dispatch: Dispatch, ...args: Args) => Promise<boolean>) =>
  async (dispatch: Dispatch, ...args: Args): Promise<boolean> => {
    const isDone = await change(dispatch, ...args);
    if (isDone) await readWishlistAgain(dispatch);
    return isDone;
  };

export const addToWishlist = thenRead(putOnWishlist);
export const removeFromWishlist = thenRead(takeOffWishlist);
