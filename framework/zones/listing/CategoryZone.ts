import type { CommerceCategory } from '@framework/commerce/records';
import { emptyArray } from '@framework/zones/iterable';
import { type CommerceZoneProps, useCommerceSource } from '@framework/zones/use-commerce-source';
import { useLoad } from '@framework/zones/use-load';
import { useZoneId } from '@framework/zones/use-zone-id';
import { type ZoneModel, zone } from '@framework/zones/zone';
import { useEffect, useMemo } from 'react';

const noCategory: Partial<CommerceCategory> = {};

function useCategoryZone({ idParam = 'categoryId', ...choice }: CommerceZoneProps): ZoneModel {
  const { dataSource, id } = useCommerceSource(choice);
  const categoryId = useZoneId(id, idParam);
  const { status, payload, failure, load } = useLoad<CommerceCategory | undefined>();
  useEffect(() => {
    if (dataSource?.fetchCategory) load(async () => dataSource.fetchCategory?.(categoryId));
  }, [dataSource, categoryId, load]);
  useEffect(() => {
    if (failure) console.error('A category could not be loaded', failure);
  }, [failure]);

  const progress = useMemo(
    () => ({ categoryId, ...(failure !== undefined && { message: String(failure) }) }),
    [categoryId, failure],
  );
  if (status === 'success') {
    const category = payload ?? noCategory;
    return {
      state: status,
      tags: ['CategoryZoneClassic', status],
      value: category,
      list: category.categories ?? emptyArray,
    };
  }
  const state = status === 'failure' ? status : 'loading';
  return { state, tags: ['CategoryZone', state], value: progress };
}

/** Shows a category of a shop, and offers those in it. */
export const CategoryZone = zone({}, useCategoryZone);
