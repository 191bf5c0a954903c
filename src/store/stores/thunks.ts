import type { CommerceStore } from '@framework/commerce/records';
import type { StoreFilters } from '@src/data/shop/data-source';
import { commerceDataSource } from '@src/data/shop/instances';
import { sfNormalizer } from '@src/data/shop/mapping';
import { bopisActions } from '@src/store/requests/action-types';
import type { Dispatch } from '@src/store/requests/async-action';
import { report } from '@src/store/requests/report';

interface StoreSearch {
  dispatch: Dispatch;
  /** Without them no store is found. They may still have to be looked up, which is part of the search. */
  filters?: StoreFilters | Promise<StoreFilters | undefined>;
  /** The most stores to show. */
  limit?: number;
}

let newest: Promise<CommerceStore[]>;

/** The store keeps what the newest search has found, however late an older one is answered. */
export function getNearbyStores({ dispatch, filters, limit }: StoreSearch): Promise<CommerceStore[]> {
  const search = async () => {
    const stores = sfNormalizer.bopisStores(await commerceDataSource.getStores(await filters));
    return stores.slice(0, limit || undefined);
  };
  const request = search();
  newest = request;
  return report(request, bopisActions.findStore, (action) => {
    if (request === newest) dispatch(action);
  });
}
