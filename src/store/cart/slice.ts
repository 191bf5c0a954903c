import { type Handler, mapReducersArray } from '@framework/app-shell/store/reducers';
import type { CommerceCart } from '@framework/commerce/records';
import { accountActions, cartActions } from '@src/store/requests/action-types';
import { type APIResult, emptyAPIResult } from '@src/store/requests/api-result';
import {
  asyncReducer,
  persistentError,
  persistentLoading,
  persistentValue,
  resetAsyncReducer,
} from '@src/store/requests/result-reducers';

export interface CartSlice {
  data: APIResult<CommerceCart>;
  /** What became of the last change of the delivery address. */
  shippingAddress: APIResult<CommerceCart>;
}

/** A bag that couldn't be read or changed is still there: the shopper goes on seeing the last one. */
const keepBag = { loading: persistentLoading('data'), error: persistentError('data') };

/** A bag that is on the screen can be used while it is read again. */
const readAgain: Handler<CartSlice> = (slice, action) =>
  slice.data.value ? slice : keepBag.loading(slice, action);

export const cart = mapReducersArray<CartSlice>(
  [
    asyncReducer(cartActions.get, 'data', { ...keepBag, loading: readAgain }),
    [cartActions.changed, persistentValue('data')],
    asyncReducer(cartActions.add, 'data', keepBag),
    asyncReducer(cartActions.remove, 'data', keepBag),
    asyncReducer(cartActions.update, 'data', keepBag),
    // The next bag is another shopper's.
    [accountActions.logout.done, resetAsyncReducer('data')],
    asyncReducer(cartActions.updateShippingAddress, 'shippingAddress', {
      loading: persistentLoading('shippingAddress'),
    }),
  ],
  { data: emptyAPIResult(), shippingAddress: emptyAPIResult() },
);
