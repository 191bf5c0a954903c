/*
 * Holds the wishlist as one async result and lets the wishlist's requests change it. A reading
 * brings the whole list, while an addition or a removal edits the items already held, so the
 * change shows before the next reading is in. A successful logout goes to the resetting reducer.
 */
import { mapReducersArray } from '@framework/app-shell/store/reducers';
import type { CommerceProductList, CommerceProductListItem } from '@framework/commerce/records';
import { accountActions, wishlistActions } from '@src/store/requests/action-types';
import { type APIResult, emptyAPIResult } from '@src/store/requests/api-result';
import {
  asyncReducer,
  persistentError,
  persistentLoading,
  persistentValue,
  resetAsyncReducer,
} from '@src/store/requests/result-reducers';

export interface WishlistSlice {
  data: APIResult<CommerceProductList>;
}

/** The list is loading until it has been read again, but has the change already. One that isn't known has no items. */
const changeItems =
  <Value>(change: (items: CommerceProductListItem[], value: Value) => CommerceProductListItem[]) =>
  (slice: WishlistSlice, { value }: { value?: Value }): WishlistSlice => {
    const list = slice.data.value;
    // Adding to a list that hasn't been read must not make up a list of one item. The same slice
    // goes back, so nothing counts as changed.
    if (!list || value === undefined) return slice;
    // Copies every level that changes, because selectors compare by reference; the other fields of
    // `data`, such as `loading`, are carried over.
    return { ...slice, data: { ...slice.data, value: { ...list, items: change(list.items, value) } } };
  };

const putIn = changeItems<CommerceProductListItem>((items, item) => [...items, item]);
/**
 * Goes by the id of the item, which is what the removal thunk resolves with, not by that of the
 * product.
 */
const takeOut = changeItems<string>((items, itemId) => items.filter(({ id }) => id !== itemId));

// The list stays on the screen whatever becomes of a request.
const persistent = { loading: persistentLoading('data'), error: persistentError('data') };

export const wishlist = mapReducersArray<WishlistSlice>(
  [
    asyncReducer(wishlistActions.get, 'data', persistent),
    [wishlistActions.changed, persistentValue('data')],
    asyncReducer(wishlistActions.add, 'data', { ...persistent, success: putIn }),
    asyncReducer(wishlistActions.remove, 'data', { ...persistent, success: takeOut }),
    asyncReducer(accountActions.logout, 'data', { success: resetAsyncReducer('data') }),
  ],
  { data: emptyAPIResult() },
);
