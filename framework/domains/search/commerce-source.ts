import type { CommerceDataSource } from '@framework/commerce';
import type {
  CommerceProductIndex,
  CommerceSearchSuggestion,
  CommerceSelectedRefinements,
} from '@framework/commerce/records';
import { demand } from '@framework/domains/machinery/demand';
import type { DomainProductIndex, DomainRefinement, PageData, SearchSource } from './records';

/** A shop leaves out values without a product. Where nothing is found, the chosen ones stay: they can be taken off then. */
function toDomainRefinements(
  { products, refinements, selectedRefinements }: CommerceProductIndex,
  chosen: CommerceSelectedRefinements = {},
): DomainRefinement[] | undefined {
  const marked = { ...selectedRefinements, ...chosen };
  return refinements?.map(({ values, ...refinement }) => {
    const wanted = products?.length ? [] : chosen[refinement.id];
    const isLacking = (value: string) => !values.some((one) => one.value === value);
    const lacking = Array.isArray(wanted) ? wanted.filter(isLacking) : [];
    const all = [...values, ...lacking.map((value) => ({ value, title: value }))];
    const isSelected = (value: string) => marked[refinement.id]?.includes(value) ?? false;
    return { ...refinement, values: all.map((one) => ({ ...one, isSelected: isSelected(one.value) })) };
  });
}

/** A listing that is asked for again with other filters begins at its first page, so only the length of one is kept. */
const toDomainIndex = (
  { sortingOptions, ...index }: CommerceProductIndex,
  pageData?: PageData,
  chosen?: CommerceSelectedRefinements,
): DomainProductIndex => ({
  ...index,
  pageData: { limit: pageData?.limit },
  refinements: toDomainRefinements(index, chosen),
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
      return { ...toDomainIndex(index, pageData, query.refinements), id };
    },
    async fetchProductResults({ searchTerm = '', pageData, ...query }) {
      const index = await demand(
        shop.search(searchTerm, { ...query, ...countFrom(firstSearchPage, pageData) }),
      );
      return { ...toDomainIndex(index, pageData, query.refinements), searchTerm };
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
