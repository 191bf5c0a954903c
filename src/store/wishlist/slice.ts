import { mapReducersArray } from '@framework/app-shell/store/reducers';
import type { CommerceProductList } from '@framework/commerce/records';
import { accountActions, wishlistActions } from '@src/store/requests/action-types';
import { type APIResult, emptyAPIResult } from '@src/store/requests/api-result';
import {
  asyncReducer,
  persistentError,
  persistentLoading,
  resetAsyncReducer,
} from '@src/store/requests/result-reducers';

export interface WishlistSlice {
  data: APIResult<CommerceProductList>;
}

// The list stays on the screen whatever becomes of a request. One that changes it brings no value: the list
// is loading until it has been read again.
const persistent = { loading: persistentLoading('data'), error: persistentError('data') };

export const wishlist = mapReducersArray<WishlistSlice>(
  [
    asyncReducer(wishlistActions.get, 'data', persistent),
    asyncReducer(wishlistActions.add, 'data', persistent),
    asyncReducer(wishlistActions.remove, 'data', persistent),
    asyncReducer(accountActions.logout, 'data', { success: resetAsyncReducer('data') }),
  ],
  { data: emptyAPIResult() },
);
