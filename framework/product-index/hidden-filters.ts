import type { CommerceProductIndex, CommerceProductQuery } from '@framework/commerce/records';

export interface HiddenFilters {
  /** Ids of filters that the shopper isn't offered. */
  refinementBlacklist?: readonly string[];
  /** Ids of filters that don't count as chosen; those that aren't offered, unless told. */
  selectedRefinementBlacklist?: readonly string[];
}

function divide<Value>(filters: Record<string, Value> = {}, ids: readonly string[] = []) {
  const entries = Object.entries(filters);
  return {
    hidden: Object.fromEntries(entries.filter(([id]) => ids.includes(id))),
    shown: Object.fromEntries(entries.filter(([id]) => !ids.includes(id))),
  };
}

/** A listing in which nothing is chosen keeps all its filters. */
export function hideFilters<Listing extends CommerceProductIndex>(
  listing: Listing,
  { refinementBlacklist, selectedRefinementBlacklist = refinementBlacklist }: HiddenFilters,
): Listing {
  const { refinements, selectedRefinements } = listing;
  if (!selectedRefinementBlacklist || !selectedRefinements) return listing;
  return {
    ...listing,
    refinements: refinements?.filter(({ id }) => !refinementBlacklist?.includes(id)),
    selectedRefinements: divide(selectedRefinements, selectedRefinementBlacklist).shown,
  };
}

/** What a listing was opened with and doesn't show stays in force, whatever the shopper chooses. */
export function keepHidden(
  query: CommerceProductQuery,
  opened: CommerceProductQuery,
  { refinementBlacklist, selectedRefinementBlacklist = refinementBlacklist }: HiddenFilters,
): CommerceProductQuery {
  const { hidden } = divide(opened.refinements, selectedRefinementBlacklist);
  const isAny = Object.keys(hidden).length > 0;
  return isAny ? { ...query, refinements: { ...hidden, ...query.refinements } } : query;
}
