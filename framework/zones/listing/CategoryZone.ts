/*
 * Loads one category from the commerce source whenever the source or the category id changes, and
 * publishes the answer under the CategoryZone name. The category itself becomes the value, and its
 * subcategories the list.
 */
import type { CommerceDataSource } from '@framework/commerce';
import { emptyArray } from '@framework/zones/iterable';
import { type CommerceZoneProps, useCommerceSource } from '@framework/zones/use-commerce-source';
import { useLoad } from '@framework/zones/use-load';
import { type Answer, usePublishedAnswer } from '@framework/zones/use-published-answer';
import { useZoneId } from '@framework/zones/use-zone-id';
import { zone } from '@framework/zones/zone';
import { useEffect, useMemo } from 'react';

async function fetchCategory(source: Partial<CommerceDataSource>, id?: string): Promise<Answer> {
  // A source without a category still gives a success, with an empty object and an empty list.
  const category = await source.fetchCategory?.(id);
  return {
    tags: ['CategoryZoneClassic', 'success'],
    value: category ?? {},
    list: category?.categories ?? emptyArray,
  };
}

/**
 * Held outside the hook, so each render passes the same object.
 */
const nothingMore = {};

function useCategoryZone({ idParam = 'categoryId', ...choice }: CommerceZoneProps) {
  const { dataSource, id } = useCommerceSource(choice);
  const categoryId = useZoneId(id, idParam);
  const { load, ...category } = useLoad<Answer>();
  useEffect(() => {
    // A source that can't fetch categories starts no load.
    if (dataSource?.fetchCategory) load(() => fetchCategory(dataSource, categoryId));
  }, [dataSource, categoryId, load]);
  const subject = useMemo(() => ({ categoryId }), [categoryId]);
  return usePublishedAnswer('CategoryZone', category, subject, nothingMore);
}

/** Shows a category of a shop, and offers those in it. */
export const CategoryZone = zone({}, useCategoryZone);
