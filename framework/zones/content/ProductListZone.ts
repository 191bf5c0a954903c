import type { CommerceDataSource } from '@framework/commerce';
import type { DataSourceTable } from '@framework/commerce/data-source-table';
import type { CommerceProductList } from '@framework/commerce/records';
import { emptyArray } from '@framework/zones/iterable';
import { type DataSourceChoice, useDataSource, useDataSources } from '@framework/zones/use-data-source';
import { useLoad } from '@framework/zones/use-load';
import { zone } from '@framework/zones/zone';
import { useEffect } from 'react';
import { usePublishedAnswer } from './use-published-answer';

interface ProductListZoneProps {
  commerceDataSource?: DataSourceChoice;
  dataSources?: DataSourceTable;
  /** The wishlist, unless another is named. */
  listType?: string;
}

const noList: Partial<CommerceProductList> = {};

function useProductListZone({ commerceDataSource, dataSources, listType }: ProductListZoneProps) {
  const { dataSource } = useDataSource<CommerceDataSource>(commerceDataSource, useDataSources(dataSources));
  const { load, payload, ...progress } = useLoad<CommerceProductList[]>();
  useEffect(() => {
    if (dataSource?.fetchProductLists) load(async () => (await dataSource.fetchProductLists?.()) ?? []);
  }, [dataSource, load]);
  const list = payload?.find(({ type }) => type === (listType || 'wish_list')) ?? noList;
  const answer = { value: list, list: list.items ?? emptyArray };
  return usePublishedAnswer('ProductListZone', { ...progress, payload: answer });
}

/** Shows what the shopper keeps in a list of the shop's. */
export const ProductListZone = zone({}, useProductListZone);
