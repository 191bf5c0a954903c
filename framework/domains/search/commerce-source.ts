import type { CommerceDataSource } from '@framework/commerce';
import type { CommerceProductIndex, CommerceSearchSuggestion } from '@framework/commerce/records';
import { demand } from '@framework/domains/machinery/demand';
import type { DomainProductIndex, ListingQuery, PageData, SearchSource } from './records';

/** Where a search finds nothing, the shop leaves out filters. What is chosen stays, so that it can be taken off. */
function keepChosen(
  index: CommerceProductIndex,
  chosen: ListingQuery['refinements'] = {},
): CommerceProductIndex {
  if (index.products?.length) return index;
  const filters = new Map(index.refinements?.map((filter) => [filter.id, filter]));
  const selectedRefinements = { ...index.selectedRefinements };
  for (const [id, choice] of Object.entries(chosen)) {
    // Scripts may also choose one text, or a range of prices, which is none of a filter's values.
    const wanted = [choice].flat().filter((one) => typeof one === 'string');
    if (wanted.length === 0) continue;
    selectedRefinements[id] = wanted;
    const { title = id, values = [] } = filters.get(id) ?? {};
    const lacking = wanted.filter((value) => !values.some((one) => one.value === value));
    filters.set(id, { id, title, values: [...values, ...lacking.map((value) => ({ value, title: value }))] });
  }
  return { ...index, refinements: [...filters.values()], selectedRefinements };
}

/** A listing that is asked for again with other filters begins at its first page, so only the length of one is kept. */
const toDomainIndex = (
  { refinements, sortingOptions, ...index }: CommerceProductIndex,
  pageData?: PageData,
): DomainProductIndex => ({
  ...index,
  pageData: { limit: pageData?.limit },
  refinements: refinements?.map(({ values, ...refinement }) => ({
    ...refinement,
    values: values.map((value) => ({
      ...value,
      isSelected: index.selectedRefinements?.[refinement.id]?.includes(value.value) ?? false,
    })),
  })),
  sortingOptions: sortingOptions?.map((option) => ({
    ...option,
    isSelected: option.id === index.selectedSortingOption,
  })),
});

/** The shop has one answer with all kinds of suggestions. Who asks for the same term meanwhile shares it. */
function makeSuggest(shop: CommerceDataSource) {
  const underWay = new Map<string, Promise<CommerceSearchSuggestion>>();
  return (term: string) => {
    const known = underWay.get(term);
    if (known) return known;
    const answer = demand(shop.searchSuggestion(term)).finally(() => underWay.delete(term));
    underWay.set(term, answer);
    return answer;
  };
}

/** The listings, searches and suggestions of a shop. */
export function createSearchSource(shop: CommerceDataSource): SearchSource {
  const suggest = makeSuggest(shop);
  const { firstPage = 1, firstSearchPage = firstPage } = shop;
  /** The domain counts pages from 1. */
  const countFrom = (first: number, pageData?: PageData): PageData => ({
    ...pageData,
    page: pageData?.page && pageData.page - 1 + first,
  });
  return {
    async fetchProductIndex({ id, pageData, ...query }) {
      const index = await demand(
        shop.fetchProductIndex({ ...query, ...countFrom(firstPage, pageData), categoryId: id }),
      );
      return { ...toDomainIndex(index, pageData), id };
    },
    async fetchProductResults({ searchTerm = '', pageData, ...query }) {
      const index = await demand(
        shop.search(searchTerm, { ...query, ...countFrom(firstSearchPage, pageData) }),
      );
      return { ...toDomainIndex(keepChosen(index, query.refinements), pageData), searchTerm };
    },
    async fetchBrandSuggestions(term) {
      const { brandSuggestions } = await suggest(term);
      return brandSuggestions?.brands.map(({ title }) => ({ id: title, title })) ?? [];
    },
    async fetchCategorySuggestions(term) {
      const { categorySuggestions } = await suggest(term);
      return categorySuggestions?.categories.map(({ categoryId: id, title }) => ({ id, title })) ?? [];
    },
    async fetchProductSuggestions(term) {
      const { productSuggestions } = await suggest(term);
      return productSuggestions?.products.map(({ productId: id, title }) => ({ id, title })) ?? [];
    },
    async fetchQuerySuggestions(term) {
      const { querySuggestions } = await suggest(term);
      return querySuggestions?.queries.map(({ value }) => ({ id: value, title: value })) ?? [];
    },
  };
}
