import type {
  CommerceProductIndex,
  CommerceProductQuery,
  CommerceSelectedRefinements,
} from '@framework/commerce/records';

/** What a shopper reads when a change of the listing has failed. */
export const LOAD_FAILURE = 'We were unable to load the information at this time. Please try again.';

/** Stands in a selection of filters for the order of the listing: its one value is the id of a sorting option. */
export const SORT_ITEM_KEY = '__tessel_sort';

/** Takes the order out of a selection that was made together with it. */
export function splitSort(selection: CommerceSelectedRefinements) {
  const { [SORT_ITEM_KEY]: sort, ...refinements } = selection;
  return { sortBy: sort?.[0], refinements };
}

interface HiddenFacets {
  /** Ids of filters that the shopper isn't offered. */
  refinementBlacklist?: readonly string[];
  /** Ids of filters that don't count as chosen; those that aren't offered, unless told. */
  selectedRefinementBlacklist?: readonly string[];
}

/** A listing in which nothing is chosen keeps all its filters. */
export function hideFacets<Listing extends CommerceProductIndex>(
  listing: Listing,
  { refinementBlacklist = [], selectedRefinementBlacklist = refinementBlacklist }: HiddenFacets,
): Listing {
  const { refinements, selectedRefinements } = listing;
  if (!selectedRefinements) return listing;
  const stillChosen = Object.entries(selectedRefinements).filter(
    ([id]) => !selectedRefinementBlacklist.includes(id),
  );
  return {
    ...listing,
    refinements: refinements?.filter(({ id }) => !refinementBlacklist.includes(id)),
    selectedRefinements: Object.fromEntries(stillChosen),
  };
}

/**
 * The query for what the shopper wants next of a listing. Its order and filters stay, unless the changes name others.
 * A shop may count filters of its own, such as the category; with these alone there is nothing to keep.
 */
export function followUpQuery(
  query: CommerceProductQuery,
  listing: CommerceProductIndex | undefined,
  changes: CommerceProductQuery,
  minRefinements = 0,
): CommerceProductQuery {
  if (!listing) return query;
  const { selectedSortingOption: sortBy, selectedRefinements: refinements = {} } = listing;
  return {
    ...query,
    ...(sortBy && { sortBy }),
    ...(Object.keys(refinements).length > minRefinements && { refinements }),
    ...changes,
  };
}
