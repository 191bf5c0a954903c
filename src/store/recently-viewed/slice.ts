/*
 * Keeps the recently viewed products as one result, which loading and adding both write to. Each
 * of them delivers the whole list, so a success replaces the old one.
 */
import { mapReducersArray } from '@framework/app-shell/store/reducers';
import type { CommerceProduct } from '@framework/commerce/records';
import { recentlyViewedActions } from '@src/store/requests/action-types';
import { type APIResult, emptyAPIResult } from '@src/store/requests/api-result';
import { asyncReducer, persistentLoading } from '@src/store/requests/result-reducers';

export interface RecentlyViewedSlice {
  /** Newest first. */
  list: APIResult<CommerceProduct[]>;
}

/** Their shelf stands below the page that adds one. */
const keepList = { loading: persistentLoading('list') };

/**
 * Only the loading handler differs from the usual ones: a failure leaves the error without the
 * list.
 */
export const recentlyViewed = mapReducersArray<RecentlyViewedSlice>(
  [
    asyncReducer(recentlyViewedActions.load, 'list', keepList),
    asyncReducer(recentlyViewedActions.add, 'list', keepList),
  ],
  { list: emptyAPIResult() },
);
