import type {
  CommerceProductIndex,
  CommerceProductQuery,
  CommerceSelectedRefinements,
  CommerceSortingOption,
} from '@framework/commerce/records';
import type { CommerceDataProps } from '@framework/commerce/use-commerce-data';
import equal from 'fast-deep-equal';
import { useEffect, useRef } from 'react';
import { type HiddenFilters, keepHidden } from './hidden-filters';
import { followUpQuery, splitSort } from './listing';

export interface ListingProps extends CommerceDataProps<CommerceProductIndex>, HiddenFilters {
  /** What the listing was opened with. With another one it is loaded anew. */
  productQuery: CommerceProductQuery;
}

/** A listing and what a shopper can do with it, of what its loader hands on. Every grid of products is a view of this. */
export function useListing({ productQuery, commerceData: data, ...loader }: ListingProps) {
  const opened = useRef(productQuery);
  useEffect(() => {
    if (equal(opened.current, productQuery)) return;
    opened.current = productQuery;
    loader.commerceLoadData();
  });

  const followUp = (changes: CommerceProductQuery) =>
    keepHidden(followUpQuery(productQuery, data, changes), productQuery, loader);

  /** From the first page, wherever the shopper came in. */
  const reload = (changes: CommerceProductQuery) =>
    loader.commerceLoadQuery(followUp({ page: undefined, ...changes }));

  /** Gives whether the page has come: without it the listing stays as it is. */
  const loadPage = async (page: number): Promise<boolean> => {
    const isLater = page > (data?.page ?? 0);
    const cursor = isLater ? { nextCursor: data?.nextCursor } : { prevCursor: data?.prevCursor };
    try {
      await loader.commerceProviderLoadMore(followUp({ page, ...cursor }));
      return true;
    } catch (error) {
      console.error('A further page could not be loaded', error);
      return false;
    }
  };

  return {
    /** Absent until something was loaded. */
    data,
    /** Another listing is on its way. */
    loading: loader.commerceLoading,
    /** A further page is on its way. */
    moreLoading: loader.commerceMoreLoading,
    failed: loader.commerceLoadFailed,
    /** Asks once more for what has failed. */
    retry: loader.commerceRetry,
    /** Back to how the listing was before any choice. */
    reset: () => reload({ sortBy: undefined, refinements: undefined }),
    /** The option "default" stands for the shop's own order. */
    sort: ({ id }: CommerceSortingOption) => reload({ sortBy: id === 'default' ? undefined : id }),
    /** A selection of nothing but an order leaves the filters as they are. */
    applyFilter: (selection: CommerceSelectedRefinements) => {
      const { sortBy, refinements } = splitSort(selection);
      const keepsFilters = sortBy && Object.keys(refinements).length === 0;
      reload({ ...(sortBy && { sortBy }), ...(!keepsFilters && { refinements }) });
    },
    loadPage,
  };
}

export type Listing = ReturnType<typeof useListing>;
