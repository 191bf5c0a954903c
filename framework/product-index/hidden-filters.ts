import type { CommerceProductIndex, CommerceProductQuery } from '@framework/commerce/records';

export interface HiddenFilters {
  /** Ids of filters that the shopper isn't offered. */
  refinementBlacklist?: readonly string[];
  /** Ids of filters that don't count as chosen; those that aren't offered, unless told. */
  selectedRefinementBlacklist?: readonly string[];
}

const uncounted = ({ refinementBlacklist, selectedRefinementBlacklist }: HiddenFilters) =>
  selectedRefinementBlacklist ?? refinementBlacklist ?? [];

const pick = <Value>(filters: Record<string, Value> = {}, isWanted: (id: string) => boolean) =>
  Object.fromEntries(Object.entries(filters).filter(([id]) => isWanted(id)));

/** A listing in which nothing is chosen keeps all its filters. */
export function hideFilters<Listing extends CommerceProductIndex>(
  listing: Listing,
  hidden: HiddenFilters,
): Listing {
  const { refinements, selectedRefinements } = listing;
  const ids = uncounted(hidden);
  if (!selectedRefinements) return listing;
  return {
    ...listing,
    refinements: refinements?.filter(({ id }) => !hidden.refinementBlacklist?.includes(id)),
    selectedRefinements: pick(selectedRefinements, (id) => !ids.includes(id)),
  };
}

/** What a listing was opened with and doesn't show stays in force, whatever the shopper chooses. */
export function keepHidden(
  query: CommerceProductQuery,
  opened: CommerceProductQuery,
  hidden: HiddenFilters,
): CommerceProductQuery {
  const ids = uncounted(hidden);
  const kept = pick(opened.refinements, (id) => ids.includes(id));
  return Object.keys(kept).length > 0 ? { ...query, refinements: { ...kept, ...query.refinements } } : query;
}

/** Whether there is a filter to take back. Those that the shop sets by itself are none, and may be hidden. */
export const isFiltered = (
  { selectedRefinements = {} }: CommerceProductIndex,
  hidden: HiddenFilters,
  minRefinements = 0,
): boolean =>
  Object.keys(selectedRefinements).length > Math.max(minRefinements - uncounted(hidden).length, 0);
