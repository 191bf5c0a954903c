/*
 * Publishes a search as a zone. The hook follows the term, asks for suggestions and gathers the
 * answers, and the zone passes on its state and value. The products found are the list to repeat
 * over, which is empty while there are no results.
 */
import { booleanBinding, textBinding } from '@framework/data-binding/bindings';
import { emptyArray } from '@framework/zones/iterable';
import { zone } from '@framework/zones/zone';
import { type SearchZoneProps, useSearchProviderLogic } from './use-search-provider-logic';

const bindings = {
  term: textBinding,
  searchComponentId: textBinding,
  fetchBrand: booleanBinding,
  fetchCategory: booleanBinding,
  fetchProduct: booleanBinding,
  fetchQuery: booleanBinding,
};

/** Publishes what a search suggests and finds. */
export const SearchZone = zone(bindings, (props: SearchZoneProps) => {
  const { loadingState, providedDql } = useSearchProviderLogic(props);
  return {
    state: loadingState,
    tags: ['SearchZone', 'success'],
    value: providedDql,
    list: providedDql.results?.products ?? emptyArray,
  };
});
