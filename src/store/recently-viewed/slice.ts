import { mapReducersArray } from '@framework/app-shell/store/reducers';
import type { CommerceProduct } from '@framework/commerce/records';
import { recentlyViewedActions } from '@src/store/requests/action-types';
import { type APIResult, emptyAPIResult } from '@src/store/requests/api-result';
import { asyncReducer } from '@src/store/requests/result-reducers';

export interface RecentlyViewedSlice {
  /** Newest first. */
  list: APIResult<CommerceProduct[]>;
}

export const recentlyViewed = mapReducersArray<RecentlyViewedSlice>(
  [asyncReducer(recentlyViewedActions.load, 'list'), asyncReducer(recentlyViewedActions.add, 'list')],
  { list: emptyAPIResult() },
);
