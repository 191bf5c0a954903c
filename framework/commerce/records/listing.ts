import type { CommerceProduct } from './catalogue';

/** Chosen values by filter id. */
export type CommerceSelectedRefinements = Record<string, string[]>;

export interface CommercePriceRange {
  min: number;
  max: number;
}

export interface CommerceProductQuery {
  /** With `fromSearch`, a search phrase. */
  categoryId?: string;
  fromSearch?: boolean;
  keyword?: string;
  /** Counted from 1. */
  page?: number;
  limit?: number;
  /** Id of a sorting option. */
  sortBy?: string;
  /** The filter "priceRange" takes a range, all others texts. */
  refinements?: Record<string, string | string[] | CommercePriceRange>;
  /** Exactly these products, instead of a search. */
  productIds?: string[];
  handle?: string;
  tags?: string[];
  prevCursor?: string;
  nextCursor?: string;
}

export interface CommerceSortingOption {
  id: string;
  title: string;
}

export interface CommerceRefinementValue {
  value: string;
  title: string;
  /** Products with this value. */
  count?: number;
}

/** A filter of a listing. */
export interface CommerceRefinement {
  id: string;
  title: string;
  values: CommerceRefinementValue[];
}

/** One page of a listing or a search. */
export interface CommerceProductIndex {
  products: CommerceProduct[];
  title?: string;
  keyword?: string;
  /** Products of all pages together. */
  total?: number;
  limit?: number;
  /** Counted from 1. */
  page?: number;
  /** Position of the page's first product in the whole listing. */
  start?: number;
  /** Products that the next page will bring; zero or less after the last. */
  nextPaginationCount?: number;
  hasNextPage?: boolean;
  hasPrevPage?: boolean;
  /** Where the pages before and after begin, for shops that page by cursor. */
  prevCursor?: string;
  nextCursor?: string;
  sortingOptions?: CommerceSortingOption[];
  selectedSortingOption?: string;
  refinements?: CommerceRefinement[];
  selectedRefinements?: CommerceSelectedRefinements;
}

export interface CommerceSearchSuggestion {
  query: string;
  brandSuggestions?: { brands: { title: string }[] };
  categorySuggestions?: { categories: { categoryId: string; title: string }[] };
  productSuggestions?: { products: { productId: string; title: string }[] };
  querySuggestions?: { queries: { value: string; rank: number }[] };
}
