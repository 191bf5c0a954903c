import { isOk } from '@framework/cellary';
import { usePatterns } from '@framework/data-binding/use-patterns';
import { addContext, noContexts } from '@framework/query-language/contexts';
import { makeResolver, resolveToData } from '@framework/query-language/evaluator';
import { parsePureExpression } from '@framework/query-language/parser';
import type { DqlExpression } from '@framework/query-language/tokens';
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

function featuredPlaces(items: readonly unknown[], condition: DqlExpression): number[] {
  const resolve = makeResolver(condition);
  return items.flatMap((item, index) => {
    const result = resolveToData()(resolve(addContext(item, [], noContexts)));
    return isOk(result) && result.ok ? index : [];
  });
}

/** The widths of all items that aren't one column wide. What the document tells of a place holds. */
export function useFeaturedWidth(
  items: readonly unknown[],
  { columnWidthTable, featureItemsWidth, featuredItemsKey }: FeaturedWidthOptions,
): WidthTable | undefined {
  const condition = useMemo(() => {
    const parsed = parsePureExpression(featuredItemsKey ?? '');
    return isOk(parsed) ? parsed.ok : undefined;
  }, [featuredItemsKey]);
  const canRead = usePatterns(condition);
  return useMemo(() => {
    if (!featureItemsWidth) return columnWidthTable;
    const places = condition && canRead ? featuredPlaces(items, condition) : [];
    const featured = places.map((index) => [index, featureItemsWidth]);
    return { ...Object.fromEntries(featured), ...columnWidthTable };
  }, [items, columnWidthTable, featureItemsWidth, condition, canRead]);
}
