/*
 * Gives a handler that runs a search or loads more of its results. The query joins the trigger's
 * props with the sorting and filters chosen on the search component, and sendQuery decides which
 * of the two calls gets it.
 */
import { numberBinding, textBinding } from '@framework/data-binding/bindings';
import { useSearch } from '@framework/domains/search';
import { trigger } from '@framework/zones/trigger';
import { sendQuery, toListingQuery } from './listing-query';

interface SubmitSearchTriggerProps {
  instanceId?: string;
  searchComponentId?: string;
  /** Without one, what was searched for last. */
  searchTerm?: string;
  limit?: number;
  page?: number;
  nextCursor?: string;
}

const bindings = {
  searchComponentId: textBinding,
  searchTerm: textBinding,
  limit: numberBinding,
  page: numberBinding,
  nextCursor: textBinding,
};

/** Searches, or adds the page that it names to what was found. */
export const SubmitSearchTrigger = trigger(
  bindings,
  ({ instanceId, searchComponentId, searchTerm, limit, page, nextCursor }: SubmitSearchTriggerProps) => {
    const search = useSearch().getSearchInstance(instanceId)?.getSearchComponent(searchComponentId);
    // No handler is given until the search component exists.
    if (!search) return undefined;
    // An empty searchTerm is kept as a term, and just a missing one falls back: with none given
    // and boots searched for last, the query asks for boots.
    const query = {
      ...toListingQuery({ limit, page, nextCursor }, search),
      searchTerm: searchTerm ?? search.searchTerm ?? '',
    };
    // Page 2 goes to loadMoreProductResults, unless results are loading. Without page or cursor,
    // fetchProductResults starts over.
    return () =>
      sendQuery(query, search.searchResults, search.loadMoreProductResults, search.fetchProductResults);
  },
);
