/*
 * Gives suggestions while a term is typed, and asks for up to four products once it is submitted.
 * Term, suggestions and results all live in one search component of the domain, kept under a fixed
 * id and added by an effect when missing; until then the early return says that no shop is
 * connected. Pressing a suggestion runs the same search as submitting, with the suggestion's title
 * as the term.
 */
import { SearchBar } from '@framework/commerce-widgets/search/SearchBar';
import { SearchRows } from '@framework/commerce-widgets/search/SearchRows';
import { useSearch } from '@framework/domains/search';
import { useEffect } from 'react';
import { Products } from './Products';
import { RecordState } from './RecordState';

const componentId = 'gallery';

/** A field that suggests what to search for, and finds it. */
export function Search() {
  const instance = useSearch().getSearchInstance();
  const search = instance?.getSearchComponent(componentId);
  // Must stand before the early return, as hooks have to run in the same order on each render.
  // Without a dependency list it looks again after each render, so an instance that comes late is
  // noticed too.
  useEffect(() => {
    if (!search) instance?.addSearchComponent(componentId);
  });
  if (!search) return <RecordState />;
  const { searchTerm = '', searchResults, productSuggestions } = search;
  // One list in a fixed order: categories, brands, queries, products. A kind without a payload
  // adds nothing.
  const suggestions = [
    search.categorySuggestions,
    search.brandSuggestions,
    search.querySuggestions,
    productSuggestions,
  ].flatMap(({ payload = [] }) => payload);

  // An emptied field clears the suggestions and asks for nothing; any other term starts four
  // requests, none of which waits for another.
  const suggest = (term: string) => {
    if (!term) return search.resetSuggestions();
    search.fetchCategorySuggestions(term);
    search.fetchBrandSuggestions(term);
    search.fetchQuerySuggestions(term);
    search.fetchProductSuggestions(term);
  };
  const find = (term: string) => {
    search.resetSuggestions();
    search.fetchProductResults({ searchTerm: term, pageData: { limit: 4 } });
  };
  return (
    <>
      <SearchBar placeholder="Search" value={searchTerm} onChange={suggest} onSubmit={find} />
      <RecordState record={productSuggestions} isEmpty={suggestions.length === 0} />
      <SearchRows items={suggestions} inputValue={searchTerm} onPress={({ title }) => find(title)} />
      <RecordState record={searchResults} isEmpty={searchResults.payload?.products.length === 0} />
      {searchResults.payload && <Products {...searchResults.payload} />}
    </>
  );
}
