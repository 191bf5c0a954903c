import {
  createEntityAdaptor,
  createLens,
  defaultIdSelector,
  type EntityState,
  type Updater,
} from '@framework/cellary';
import {
  type AsyncState,
  createAsyncAdaptor,
  createIdleState,
  createLoadingMoreState,
} from '@framework/cellary/async';
import type {
  CommerceProduct,
  CommerceProductIndex,
  CommerceProductQuery,
} from '@framework/commerce/records';
import { hideFilters } from '@framework/product-index/hidden-filters';

interface HeldListing extends Omit<CommerceProductIndex, 'products'> {
  products: EntityState<CommerceProduct>;
}

export interface ListingSettings {
  /** Shops count their pages from 0 or from 1. */
  firstPage: number;
  /** "replace" shows one page at a time; all others add the next to it, "concatenate" without a gap. */
  pagination?: string;
}

export interface ProductIndexZoneState extends ListingSettings {
  query: CommerceProductQuery;
  /** The last page that came for this query, if one did. */
  shownPage?: number;
  productIndex: AsyncState<HeldListing>;
}

type Update = Updater<ProductIndexZoneState>;

export const listingRecord = createAsyncAdaptor<ProductIndexZoneState, HeldListing>({
  actionKey: 'ProductIndex.async',
  lens: createLens<ProductIndexZoneState>().fromPath('productIndex'),
});
const products = createEntityAdaptor({
  idSelector: defaultIdSelector,
  lens: createLens<HeldListing['products']>().fromPath(),
});
export const selectProducts = products.selectors.selectAll;

export const noListing: HeldListing = { products: products.empty };

export const createListingState = (query: CommerceProductQuery): ProductIndexZoneState => ({
  query,
  firstPage: 0,
  productIndex: createIdleState(noListing),
});

/** Keeps what can be chosen of a listing, while its products are on their way. */
const emptied = ({ payload = noListing }: ProductIndexZoneState['productIndex']) =>
  createLoadingMoreState({ ...payload, products: products.empty });

const startAt = (page: number) => ({ page, nextCursor: undefined, prevCursor: undefined });

/** Only the first listing may begin at the page that an address tells. */
export const openCategory =
  ({ categoryId, ...settings }: ListingSettings & { categoryId?: string }): Update =>
  ({ query, productIndex }) => {
    const told = productIndex.status === 'idle' ? query : { ...query, ...startAt(settings.firstPage) };
    return {
      ...settings,
      query: { ...told, categoryId, page: told.page || settings.firstPage },
      productIndex: createIdleState(noListing),
    };
  };

/** Another selection begins at its first page: on a later one there may be nothing of it. */
export const select =
  (changes: CommerceProductQuery): Update =>
  ({ shownPage, ...state }) => ({
    ...state,
    query: { ...state.query, ...changes, ...startAt(state.firstPage) },
    productIndex: emptied(state.productIndex),
  });

export const removeFilter =
  (removed: string): Update =>
  (state) => {
    const refinements = Object.entries(state.query.refinements ?? {}).map(([id, values]) => [
      id,
      Array.isArray(values) ? values.filter((value) => value !== removed) : values,
    ]);
    return select({ refinements: Object.fromEntries(refinements) })(state);
  };

/**
 * Counts from the page on show: a second press in a hurry passes over no page, and one that failed is asked for again.
 * Where there is none further, the query stays and is only asked once more.
 */
const turnedQuery = (
  { query, shownPage, productIndex: { payload = noListing } }: ProductIndexZoneState,
  step: 1 | -1,
): CommerceProductQuery => {
  const { hasNextPage, nextCursor, hasPrevPage, prevCursor } = payload;
  const canTurn = step === 1 ? hasNextPage : hasPrevPage;
  if (shownPage === undefined || !canTurn) return { ...query };
  return { ...query, ...startAt(shownPage + step), ...(step === 1 ? { nextCursor } : { prevCursor }) };
};

export const toNextPage: Update = (state) => ({
  ...state,
  query: turnedQuery(state, 1),
  productIndex: state.pagination === 'replace' ? emptied(state.productIndex) : state.productIndex,
});

export const toPreviousPage: Update = (state) => ({
  ...state,
  query: turnedQuery(state, -1),
  productIndex: emptied(state.productIndex),
});

export const startNextPage: Update = (state) => ({
  ...state,
  productIndex: createLoadingMoreState(state.productIndex.payload),
});

/** Filters of the shop's own, which nobody is to choose. */
const HIDDEN_REFINEMENT_IDS = ['cgid', 'c_isProductHide', 'c_null', 'c_Permissions'];

/** The listing that was held, with the page that has come for it. */
export const addPage =
  (pagination?: string) =>
  ({ selectedRefinements = {}, ...page }: CommerceProductIndex) =>
  ({ products: held }: HeldListing = noListing): HeldListing => {
    const { setAll, addMany } = products.reducers;
    const add = pagination === 'replace' ? setAll : addMany;
    const listing = hideFilters(
      { ...page, selectedRefinements },
      { refinementBlacklist: HIDDEN_REFINEMENT_IDS },
    );
    return { ...listing, products: add(page.products)(held) };
  };
