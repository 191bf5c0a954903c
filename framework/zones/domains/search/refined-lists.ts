/*
 * Gives the sorting and filter triggers one shape for two kinds of list. Each object pairs the
 * bindings that name its list with a useList hook, which returns that list and whether to fetch,
 * under the same two names for both.
 */
import { booleanBinding, textBinding } from '@framework/data-binding/bindings';
import { useSearch } from '@framework/domains/search';

interface RefinedListProps {
  instanceId?: string;
  productIndexId?: string;
  searchComponentId?: string;
  /** Whether the choice counts at once. */
  willFetchProductIndex?: boolean;
  willFetchSearchIndex?: boolean;
}

/** Shoppers narrow down listings and the results of searches alike. Documents name the two differently. */
export const ofListing = {
  bindings: { productIndexId: textBinding, willFetchProductIndex: booleanBinding },
  // Calls a hook, so it must run during rendering and not inside a handler. The list is undefined
  // until the search instance has it.
  useList: ({ instanceId, productIndexId, willFetchProductIndex }: RefinedListProps) => ({
    list: useSearch().getSearchInstance(instanceId)?.getProductIndex(productIndexId),
    willFetch: willFetchProductIndex,
  }),
};

export const ofSearch = {
  bindings: { searchComponentId: textBinding, willFetchSearchIndex: booleanBinding },
  useList: ({ instanceId, searchComponentId, willFetchSearchIndex }: RefinedListProps) => ({
    list: useSearch().getSearchInstance(instanceId)?.getSearchComponent(searchComponentId),
    willFetch: willFetchSearchIndex,
  }),
};

/**
 * The trigger factories take either object, so both must keep returning list and willFetch.
 */
export type RefinedList = typeof ofListing | typeof ofSearch;
export type { RefinedListProps };
