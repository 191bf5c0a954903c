/*
 * Asks a data source for the products of a category, grouped by what `groupBy` names, and
 * publishes the groups both as a value and as a list for repeaters. An effect asks when the
 * source, the category or the limit changes, `fetchGroups` shapes the answer, and
 * `usePublishedAnswer` adds the states of waiting and failing.
 */
import type { ProductGroupDataSource } from '@framework/commerce';
import { markItems } from '@framework/zones/repeaters/marked-items';
import { type DataSourceChoice, useDataSource, useDataSources } from '@framework/zones/use-data-source';
import { useLoad } from '@framework/zones/use-load';
import { type Answer, usePublishedAnswer } from '@framework/zones/use-published-answer';
import { useZoneId } from '@framework/zones/use-zone-id';
import { zone } from '@framework/zones/zone';
import { useEffect, useEffectEvent, useMemo } from 'react';

interface ProductGroupsZoneProps {
  productGroupDataSource?: DataSourceChoice;
  /** What the products of a group have in common. It is read with the next question, and asks none itself. */
  groupBy?: string;
  idParam?: string;
  limit?: number;
}

async function fetchGroups(
  source: Partial<ProductGroupDataSource>,
  query: Parameters<ProductGroupDataSource['fetchProductGroups']>[0],
): Promise<Answer> {
  const answer = await source.fetchProductGroups?.(query);
  // Groups named `black` and `sage` go to `markItems` as two entries without their names, which
  // stay readable in `value`. An answer without groups gives it an empty array.
  return {
    value: { ...answer, loading: false },
    list: markItems('product-group', Object.values(answer?.groups ?? {}), source),
  };
}

function useProductGroupsZone({
  productGroupDataSource,
  groupBy,
  idParam = 'categoryId',
  limit,
}: ProductGroupsZoneProps) {
  const { dataSource, id } = useDataSource<ProductGroupDataSource>(productGroupDataSource, useDataSources());
  const categoryId = useZoneId(id, idParam);
  const { load, ...groups } = useLoad<Answer>();
  // As an effect event this sees the latest `groupBy` without making it a dependency of the effect
  // below. The source and the query are handed in, as these are what the effect reacts to.
  const ask = useEffectEvent((source: typeof dataSource, query: { categoryId?: string; limit?: number }) => {
    if (!groupBy || !query.categoryId)
      console.warn('Attempted to query BaseProductGroupsZone without a groupId or categoryId');
    else if (source?.fetchProductGroups) {
      const { categoryId: wanted, limit: most } = query;
      load(() => fetchGroups(source, { groupBy, categoryId: wanted, limit: most }));
    }
  });
  useEffect(() => ask(dataSource, { categoryId, limit }), [dataSource, categoryId, limit]);
  const subject = useMemo(() => ({ categoryId }), [categoryId]);
  return usePublishedAnswer('ProductGroupsZone', groups, subject);
}

/** Shows the products of a category in groups, and offers these to repeaters. */
export const ProductGroupsZone = zone({}, useProductGroupsZone);
export const BaseProductGroupsZone = ProductGroupsZone.Base;
