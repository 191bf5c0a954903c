import { isOk } from '@framework/cellary';
import { addContext, noContexts } from '@framework/query-language/contexts';
import { makeRawDataResolver } from '@framework/query-language/evaluator';
import { useMemo } from 'react';

type WidthTable = Record<string, number>;

export interface FeaturedWidthOptions {
  /** By the places of the items. */
  columnWidthTable?: WidthTable;
  /** How many columns a featured item takes. */
  featureItemsWidth?: number;
  /** An expression that holds for featured items, as a text such as "{{ isNew }}". */
  featuredItemsKey?: string;
}

function featuredPlaces(items: readonly unknown[], key?: string): number[] {
  if (!key) return [];
  const resolve = makeRawDataResolver(key);
  return items.flatMap((item, index) => {
    const result = resolve(addContext(item, [], noContexts));
    return isOk(result) && result.ok ? index : [];
  });
}

/** The widths of all items that aren't one column wide. What the document tells of a place holds. */
export function useFeaturedWidth(
  items: readonly unknown[],
  { columnWidthTable, featureItemsWidth, featuredItemsKey }: FeaturedWidthOptions,
): WidthTable | undefined {
  return useMemo(() => {
    if (!featureItemsWidth) return columnWidthTable;
    const featured = featuredPlaces(items, featuredItemsKey).map((index) => [index, featureItemsWidth]);
    return { ...Object.fromEntries(featured), ...columnWidthTable };
  }, [items, columnWidthTable, featureItemsWidth, featuredItemsKey]);
}
