/*
 * Defines the actions by which a listing is opened, refined, searched and paged, and the one that
 * carries a query to be fetched. Each callback shapes its arguments into the payload, and nothing
 * here changes state.
 */
import { createActionCreator } from '@framework/cellary';
import type {
  CommerceProductQuery,
  CommerceSelectedRefinements,
  CommerceSortingOption,
} from '@framework/commerce/records';
import type { ListingSettings } from './listing-state';

/**
 * Paging needs no payload: the page is counted from the listing's own state.
 */
const nothing = () => undefined;

/** Shows a category from its first page. */
export const ProductIndexOpen = createActionCreator({
  actionKey: 'product-index:open',
  callback: (opened: ListingSettings & { categoryId?: string }) => opened,
});
export const ProductIndexFetch = createActionCreator({
  actionKey: 'product-index:fetch',
  // The query is wrapped in a tuple, so it travels as a list of one argument.
  callback: (query: CommerceProductQuery): [CommerceProductQuery] => [query],
});
/** What shoppers do with the listing around them. */
export const ProductIndexFilter = createActionCreator({
  actionKey: 'product-index:filter',
  // Called without refinements, it still yields the key with undefined, which overwrites the
  // earlier filters when spread into a query.
  callback: (refinements?: CommerceSelectedRefinements) => ({ refinements }),
});
export const ProductIndexRemoveFilter = createActionCreator({
  actionKey: 'product-index:remove-filter',
  callback: (filterId: string) => ({ filterId }),
});
export const ProductIndexSort = createActionCreator({
  actionKey: 'product-index:sort',
  // Carries the whole option, though the query that results holds only its id.
  callback: (sortBy: CommerceSortingOption) => ({ sortBy }),
});
export const ProductIndexSearch = createActionCreator({
  actionKey: 'product-index:search',
  callback: (keyword: string) => ({ keyword }),
});
export const ProductIndexNextPageStart = createActionCreator({
  actionKey: 'product-index:next-page-start',
  callback: nothing,
});
export const ProductIndexNextPage = createActionCreator({
  actionKey: 'product-index:next-page',
  callback: nothing,
});
export const ProductIndexPreviousPage = createActionCreator({
  actionKey: 'product-index:previous-page',
  callback: nothing,
});
