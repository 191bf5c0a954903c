/*
 * Keeps the outcome of the store search as one async result, empty until the first search. The
 * thunk passes on only the actions of its newest search, so the reducer itself doesn't check for
 * late answers.
 */
import { mapReducersArray } from '@framework/app-shell/store/reducers';
import type { CommerceStore } from '@framework/commerce/records';
import { bopisActions } from '@src/store/requests/action-types';
import { type APIResult, emptyAPIResult } from '@src/store/requests/api-result';
import { asyncReducer } from '@src/store/requests/result-reducers';

/** Shops near the shopper, to buy online and pick up in. */
export interface BopisSlice {
  data: APIResult<CommerceStore[]>;
}

export const bopis = mapReducersArray<BopisSlice>([asyncReducer(bopisActions.findStore, 'data')], {
  data: emptyAPIResult(),
});
