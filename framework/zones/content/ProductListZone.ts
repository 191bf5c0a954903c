/*
 * Reads the shopper's lists from the commerce source, picks one by its type and publishes it with
 * its items. The lists are read when the zone appears, when the source changes, and through
 * `useSignInEffect`.
 */
import { useSignInEffect } from '@framework/commerce/customer-changes';
import type { CommerceProductList } from '@framework/commerce/records';
import { emptyArray } from '@framework/zones/iterable';
import { type CommerceZoneProps, useCommerceSource } from '@framework/zones/use-commerce-source';
import { useLoad } from '@framework/zones/use-load';
import { usePublishedAnswer } from '@framework/zones/use-published-answer';
import { zone } from '@framework/zones/zone';
import { useCallback, useEffect } from 'react';

interface ProductListZoneProps extends CommerceZoneProps {
  /** The wishlist, unless another is named. */
  listType?: string;
}

/**
 * Shared by all renders, so the published value stays the same object while no list matches.
 */
const noList: Partial<CommerceProductList> = {};

function useProductListZone({ listType, ...choice }: ProductListZoneProps) {
  const { dataSource } = useCommerceSource(choice);
  const { load, payload, ...progress } = useLoad<CommerceProductList[]>();
  // Must keep its identity between renders: the effect below depends on it and would otherwise ask
  // again after each one.
  const read = useCallback(() => {
    if (dataSource?.fetchProductLists) load(async () => (await dataSource.fetchProductLists?.()) ?? []);
  }, [dataSource, load]);
  useEffect(read, [read]);
  useSignInEffect(read);
  const list = payload?.find(({ type }) => type === (listType || 'wish_list')) ?? noList;
  const answer = { value: list, list: list.items ?? emptyArray };
  return usePublishedAnswer('ProductListZone', { ...progress, payload: answer });
}

/** Shows what the shopper keeps in a list of the shop's. */
export const ProductListZone = zone({}, useProductListZone);
