import type {
  CommerceProductIndex,
  CommerceProductQuery,
  CommerceRefinement,
  CommerceSearchSuggestion,
  CommerceSortingOption,
} from '@framework/commerce/records';
import { mapEach } from '@framework/map-each';
import { toProductOfHit } from './catalogue';
import type { ProductSearchDocument, RefinementDocument, SearchSuggestionDocument } from './documents';

/** Products of a page, unless a query wants another number. */
export const PAGE_SIZE = 24;

/** No list could draw anything but a text. */
const toLabel = (label: unknown) =>
  typeof label === 'string' || typeof label === 'number' ? String(label) : '';

/** Only the filters that have something to choose. */
export const toRefinements = (documents: RefinementDocument[]): CommerceRefinement[] =>
  documents.flatMap(({ attribute_id, label, values }) =>
    values?.length
      ? {
          id: attribute_id,
          title: toLabel(label),
          values: values.map(({ value, label, hit_count }) => ({
            value: value ?? '',
            title: toLabel(label),
            count: hit_count,
          })),
        }
      : [],
  );

const toSortingOptions = (
  documents: NonNullable<ProductSearchDocument['sorting_options']>,
): CommerceSortingOption[] =>
  documents.flatMap(({ id, label }) => {
    const title = toLabel(label);
    return id && title ? { id, title } : [];
  });

const toSelectedRefinements = (selected: Record<string, string | null>) =>
  Object.fromEntries(Object.entries(selected).map(([id, values]) => [id, (values ?? '').split('|')]));

export function toProductIndex(
  document: ProductSearchDocument,
  { limit }: CommerceProductQuery,
  fallbackCurrency: string,
): CommerceProductIndex {
  const { count = 0, start = 0, hits, sorting_options, refinements, selected_refinements } = document;
  return {
    products: mapEach(hits, (hit) => toProductOfHit(hit, fallbackCurrency)),
    // The last page has fewer hits than the others, so their count can't tell its number.
    page: count > 0 ? Math.floor(start / (limit || PAGE_SIZE)) + 1 : 1,
    total: document.total,
    limit,
    keyword: document.query,
    sortingOptions: sorting_options ? toSortingOptions(sorting_options) : undefined,
    selectedSortingOption: document.selected_sorting_option,
    refinements: refinements ? toRefinements(refinements) : undefined,
    selectedRefinements: selected_refinements && toSelectedRefinements(selected_refinements),
    hasNextPage: Boolean(document.next),
    hasPrevPage: Boolean(document.previous),
  };
}

export function toSearchSuggestion(document: SearchSuggestionDocument): CommerceSearchSuggestion {
  const brands = document.brand_suggestions?.brands ?? undefined;
  const categories = document.category_suggestions?.categories ?? undefined;
  const products = document.product_suggestions?.products ?? undefined;
  return {
    query: document.query ?? '',
    brandSuggestions: brands && { brands: brands.flatMap((title) => (title ? { title } : [])) },
    categorySuggestions: categories && {
      categories: categories.flatMap(({ id, name }) => (id && name ? { categoryId: id, title: name } : [])),
    },
    productSuggestions: products && {
      products: products.flatMap(({ product_id, product_name }) =>
        product_id && product_name ? { productId: product_id, title: product_name } : [],
      ),
    },
  };
}
