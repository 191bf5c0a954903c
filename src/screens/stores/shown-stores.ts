import type { CommerceStore } from '@framework/commerce/records';
import type { AppStoreState } from '@src/store/reducers';
import { isEmptyResult } from '@src/store/requests/api-result';
import { createSelector } from 'reselect';

/** In miles. */
const REACH = 30;

/** The stores within reach. When the first one isn't, the nearest of all stands alone. */
export function storesInReach(stores: CommerceStore[]): CommerceStore[] {
  const isFirstFar = (stores[0]?.distance.distanceMiles ?? 0) > REACH;
  if (!isFirstFar) return stores.filter(({ distance }) => distance.distanceMiles <= REACH);
  const nearest = stores.reduce((near, store) =>
    near.distance.distanceKilometers < store.distance.distanceKilometers ? near : store,
  );
  return [nearest];
}

/** What has come of the newest search, with the stores that the locator shows of it. */
export const shownStores = createSelector(
  ({ bopis }: Pick<AppStoreState, 'bopis'>) => bopis.data,
  (result) => ({
    ...result,
    // The locator is about to search as soon as it is there.
    loading: result.loading || isEmptyResult(result),
    value: result.value && storesInReach(result.value),
  }),
);
