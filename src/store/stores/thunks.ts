import type { CommerceStore } from '@framework/commerce/records';
import type { StoreFilters } from '../../data/data-source';
import { commerceDataSource } from '../../data/instances';
import { sfNormalizer } from '../../data/mapping';
import { bopisActions } from '../action-types';
import type { Dispatch } from '../async-action';
import { report } from '../report';

interface StoreSearch {
  dispatch: Dispatch;
  filters: StoreFilters;
  /** The most stores to show. */
  limit?: number;
}

export function getNearbyStores({ dispatch, filters, limit }: StoreSearch): Promise<CommerceStore[]> {
  const search = async () => {
    const stores = sfNormalizer.bopisStores(await commerceDataSource.getStores(filters));
    return stores.slice(0, limit || undefined);
  };
  return report(search(), bopisActions.findStore, dispatch);
}
