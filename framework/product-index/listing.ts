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

/** The query for what the shopper wants next of a listing. Its order and filters stay, unless the changes name others. */
export function followUpQuery(
  query: CommerceProductQuery,
  listing: CommerceProductIndex | undefined,
  changes: CommerceProductQuery,
): CommerceProductQuery {
  const { selectedSortingOption: sortBy, selectedRefinements: refinements } = listing ?? {};
  return { ...query, ...(sortBy && { sortBy }), ...(refinements && { refinements }), ...changes };
}
