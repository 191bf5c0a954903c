import { commerceDataSource } from '@src/data/shop/instances';
import { wishlistActions } from '@src/store/requests/action-types';
import type { Dispatch } from '@src/store/requests/async-action';
import { personal } from '@src/store/requests/personal';
import { attempt, attempted } from '@src/store/requests/report';

// No thunk rejects; each tells whether it worked. After a change the list is read anew, which ends its loading.

export const fetchWishlistData = personal(
  attempted(wishlistActions.get, () => commerceDataSource.fetchWishlistData()),
);

/** Finds the customer's list when its id isn't known yet. */
export async function addToWishlist(
  dispatch: Dispatch,
  productId: string,
  listId?: string,
): Promise<boolean> {
  const add = async () => {
    const id = listId || (await commerceDataSource.fetchWishlistData()).id;
    if (!id) throw new Error('No wishlist id');
    await commerceDataSource.addItemToProductList(id, { product_id: productId, type: 'product' });
  };
  const isAdded = await attempt(add(), wishlistActions.add, dispatch);
  if (isAdded) await fetchWishlistData(dispatch);
  return isAdded;
}

export async function removeFromWishlist(
  dispatch: Dispatch,
  itemId?: string,
  listId?: string,
): Promise<boolean> {
  if (!itemId || !listId) return false;
  const removal = commerceDataSource.deleteItemFromProductList(listId, itemId);
  const isRemoved = await attempt(removal, wishlistActions.remove, dispatch);
  if (isRemoved) await fetchWishlistData(dispatch);
  return isRemoved;
}
