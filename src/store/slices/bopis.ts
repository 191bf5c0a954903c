import { mapReducersArray } from '@framework/app-shell/store/reducers';
import type { CommerceStore } from '@framework/commerce/records';
import { bopisActions } from '../action-types';
import { type APIResult, emptyAPIResult } from '../api-result';
import { asyncReducer } from '../result-reducers';

/** Shops near the shopper, to buy online and pick up in. */
export interface BopisSlice {
  data: APIResult<CommerceStore[]>;
}

export const bopis = mapReducersArray<BopisSlice>([asyncReducer(bopisActions.findStore, 'data')], {
  data: emptyAPIResult(),
});
