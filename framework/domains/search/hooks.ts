/*
 * Binds the search facade to a place in the state and offers it as a React hook.
 */
import { appLens, type DomainPlace } from '@framework/domains/machinery/domain-state';
import { useFacade } from '@framework/domains/machinery/hooks';
import { makeSearchFacade } from './facade';
import { SEARCH_DOMAIN_NAME, type SearchInstanceState } from './records';

export function makeUseSearch<Root>(domain: DomainPlace<Root, SearchInstanceState>) {
  // Made once, outside the hook, so that each render passes the same function.
  const facadeOf = makeSearchFacade(domain);
  return () => useFacade(facadeOf);
}

export const useSearch = makeUseSearch({ lens: appLens<SearchInstanceState>(SEARCH_DOMAIN_NAME) });
