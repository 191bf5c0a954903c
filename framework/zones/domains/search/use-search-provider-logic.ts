/*
 * Keeps a search component in step with a term and sums up its parts for a zone. One effect
 * creates the component if the domain lacks it, and a second asks for suggestions and results once
 * it is there and whenever the term or a fetch flag changes. The memo then turns the five parts
 * into one state and one value.
 */
import type { AsyncStatus } from '@framework/cellary/async';
import { useSearch } from '@framework/domains/search';
import { emptyArray } from '@framework/zones/iterable';
import { useEffect, useEffectEvent, useMemo } from 'react';

export interface SearchZoneProps {
  instanceId?: string;
  searchComponentId?: string;
  term?: string;
  /** What is asked for with each new term: suggestions of the four kinds, and products. */
  fetchBrand?: boolean;
  fetchCategory?: boolean;
  fetchProduct?: boolean;
  fetchQuery?: boolean;
  fetchResults?: boolean;
}

/** The first of these that any part of a search is in. */
const telling = ['failure', 'loading', 'loading-more'] as const;

/** Has a search follow its term, and tells what it has found. */
export function useSearchProviderLogic({
  instanceId,
  searchComponentId,
  term,
  fetchBrand,
  fetchCategory,
  fetchProduct,
  fetchQuery,
  fetchResults,
}: SearchZoneProps) {
  const instance = useSearch().getSearchInstance(instanceId);
  const search = instance?.getSearchComponent(searchComponentId);
  // Has no dependency list, so it checks after every render and does nothing once the component is
  // there. A search without an id is added as searchComponent.
  useEffect(() => {
    if (!search) instance?.addSearchComponent(searchComponentId ?? 'searchComponent');
  });

  // An effect event sees the latest search without being a dependency. If the effect depended on
  // search itself, each answer that changes it would set off the question again.
  const ask = useEffectEvent((wanted: SearchZoneProps) => {
    // A term that the component already holds isn't asked for again, as when a zone mounts on a
    // search that was made before.
    if (search && search.searchTerm !== wanted.term) {
      if (wanted.term) {
        if (wanted.fetchBrand) search.fetchBrandSuggestions(wanted.term);
        if (wanted.fetchCategory) search.fetchCategorySuggestions(wanted.term);
        if (wanted.fetchProduct) search.fetchProductSuggestions(wanted.term);
        if (wanted.fetchQuery) search.fetchQuerySuggestions(wanted.term);
      }
      // An empty term still fetches products, though no suggestions. An undefined one fetches
      // nothing.
      if (wanted.fetchResults && wanted.term !== undefined)
        search.fetchProductResults({ searchTerm: wanted.term });
    }
    // Without a term, old suggestions would otherwise stay on show.
    if (!wanted.term) search?.resetSuggestions();
  });
  // A boolean, so the effect below runs when the component appears and not each time its contents
  // change.
  const isThere = search !== undefined;
  useEffect(() => {
    if (isThere) ask({ term, fetchBrand, fetchCategory, fetchProduct, fetchQuery, fetchResults });
  }, [isThere, term, fetchBrand, fetchCategory, fetchProduct, fetchQuery, fetchResults]);

  return useMemo(() => {
    const { brandSuggestions, categorySuggestions, productSuggestions, querySuggestions, searchResults } =
      search ?? {};
    const parts = [
      brandSuggestions,
      categorySuggestions,
      productSuggestions,
      querySuggestions,
      searchResults,
    ];
    // The order in telling decides: if brands are loading and the results have failed, the state
    // is failure. Parts that are idle or missing count as success.
    const progress = telling.find((state) => parts.some((part) => part?.status === state)) ?? 'success';
    // Without a component the parts are missing too and would pass for success, so loading is set
    // here.
    const loadingState: AsyncStatus = search ? progress : 'loading';
    const providedDql = {
      searchTerm: term,
      searchComponentId,
      brandSuggestions: brandSuggestions?.payload ?? emptyArray,
      categorySuggestions: categorySuggestions?.payload ?? emptyArray,
      productSuggestions: productSuggestions?.payload ?? emptyArray,
      querySuggestions: querySuggestions?.payload ?? emptyArray,
      results: searchResults?.payload,
      rawResultsResponse: searchResults?.payload?.rawResponse,
    };
    return { loadingState, providedDql };
  }, [search, searchComponentId, term]);
}
