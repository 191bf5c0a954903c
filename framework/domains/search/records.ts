/*
 * Describes the state of the search domain, the queries it sends and the source that answers them.
 * An instance holds searches and listings by id, and each of these keeps its answer in an async
 * record. Filters and orders carry their own marks, from which the selected refinements and the
 * selected sort can be read. The action creators lie in the state beside the data they belong to.
 */
import type { EntityState } from '@framework/cellary';
import type { AsyncState } from '@framework/cellary/async';
import type {
  CommerceProductIndex,
  CommerceProductQuery,
  CommerceRefinement,
  CommerceRefinementValue,
  CommerceSelectedRefinements,
  CommerceSortingOption,
} from '@framework/commerce/records';
import {
  createDomainInitialState,
  type DomainState,
  type InstanceState,
} from '@framework/domains/machinery/domain-state';
import type { ToldByService } from '@framework/domains/machinery/told-by-service';
import type {
  createInstanceActionCreators,
  createProductIndexActionCreators,
  createSearchComponentActionCreators,
} from './commands';

/**
 * The hook finds the domain in the app's state by this name, and the initial state is created
 * under it, so both have to use the same one.
 */
export const SEARCH_DOMAIN_NAME = 'search';

export interface PageData {
  /**
   * The number of products on a page. With a limit of 24, page 2 begins after the first 24
   * products.
   */
  limit?: number;
  /** Counted from 1. */
  page?: number;
  nextCursor?: string;
}

export interface ListingQuery {
  pageData?: PageData;
  sortBy?: string;
  refinements?: CommerceProductQuery['refinements'];
}

export interface ProductIndexQuery extends ListingQuery {
  id?: string;
}

export interface ProductResultsQuery extends ListingQuery {
  searchTerm?: string;
}

export interface DomainRefinement extends Omit<CommerceRefinement, 'values'> {
  /**
   * A missing mark counts as not selected.
   */
  values?: Array<CommerceRefinementValue & { isSelected?: boolean }>;
}

export interface DomainSortingOption extends CommerceSortingOption {
  /**
   * setSort marks one option at most. When several are marked, findSelectedSort takes the first.
   */
  isSelected?: boolean;
}

/** A listing under its id, or the results of a search under their term. Its filters and orders tell what is chosen. */
export interface DomainProductIndex
  extends Omit<CommerceProductIndex, 'refinements' | 'sortingOptions'>,
    ToldByService {
  id?: string;
  searchTerm?: string;
  /** What to ask for when the listing begins anew. */
  pageData?: PageData;
  refinements?: DomainRefinement[];
  sortingOptions?: DomainSortingOption[];
}

export interface Suggestion {
  id: string;
  title: string;
}

/**
 * A rejected promise ends as a failure of the suggestions it was meant for.
 */
type FetchSuggestions = (searchTerm: string) => Promise<Suggestion[]>;

/** Where the domain has its listings and suggestions from. */
export interface SearchSource {
  /**
   * The answer is checked for readable filters and orders before it is stored.
   */
  fetchProductIndex(query: ProductIndexQuery): Promise<DomainProductIndex>;
  fetchProductResults(query: ProductResultsQuery): Promise<DomainProductIndex>;
  fetchBrandSuggestions: FetchSuggestions;
  fetchCategorySuggestions: FetchSuggestions;
  fetchProductSuggestions: FetchSuggestions;
  fetchQuerySuggestions: FetchSuggestions;
}

export interface ProductIndexState {
  readonly productIndexId: string;
  readonly actionCreators: ReturnType<typeof createProductIndexActionCreators>;
  /**
   * The payload stays while a replacement loads, so the old products can be shown until then.
   */
  readonly productIndex: AsyncState<DomainProductIndex>;
  /**
   * Values by filter id, such as color with red. A filter without a marked value is left out.
   */
  readonly selectedRefinements?: CommerceSelectedRefinements;
  readonly selectedSort?: string;
}

/**
 * Held by id here. The facade hands them out as lists.
 */
type Suggestions = AsyncState<EntityState<Suggestion>>;

export interface SearchComponentState {
  readonly componentId: string;
  /** What was asked for last, of whichever kind. */
  readonly searchTerm?: string;
  readonly actionCreators: ReturnType<typeof createSearchComponentActionCreators>;
  readonly brandSuggestions: Suggestions;
  readonly categorySuggestions: Suggestions;
  readonly productSuggestions: Suggestions;
  readonly querySuggestions: Suggestions;
  /**
   * Shown by the facade as searchResults.
   */
  readonly results: AsyncState<DomainProductIndex>;
  readonly selectedRefinements?: CommerceSelectedRefinements;
  readonly selectedSort?: string;
}

export interface SearchInstanceState extends InstanceState {
  readonly actionCreators: ReturnType<typeof createInstanceActionCreators>;
  /**
   * Searches and product indices are added and removed independently of each other.
   */
  readonly searchComponents: EntityState<SearchComponentState>;
  readonly productIndices: EntityState<ProductIndexState>;
}

export const searchDomainInitialState: DomainState<SearchInstanceState> =
  createDomainInitialState(SEARCH_DOMAIN_NAME);
