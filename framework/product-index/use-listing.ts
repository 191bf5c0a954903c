import type { CommerceDataSource } from '@framework/commerce/data-source';
import type {
  CommerceProductIndex,
  CommerceProductQuery,
  CommerceSelectedRefinements,
  CommerceSortingOption,
} from '@framework/commerce/records';
import equal from 'fast-deep-equal';
import { useEffect, useRef, useState } from 'react';
import { followUpQuery, splitSort } from './listing';

interface ListingOptions {
  /** The listing on show. */
  data?: CommerceProductIndex;
  /** What the listing was opened with. With another one it is loaded anew. */
  productQuery: CommerceProductQuery;
  source?: Pick<CommerceDataSource, 'fetchProductIndex' | 'minRefinements'>;
  /** In place of the source's own, for listings that are no plain index. */
  fetchProducts?: (query: CommerceProductQuery) => Promise<CommerceProductIndex>;
  /** Puts a listing in the place of the one on show; without one, loads it anew. */
  load: (listing?: CommerceProductIndex) => void;
  /** Adds a page to the listing on show, and gives the whole. */
  loadMore: (query: CommerceProductQuery) => Promise<CommerceProductIndex>;
  /** Told of each listing that came of a change or a further page. */
  onComplete?: (listing: CommerceProductIndex) => void;
}

/** What a shopper can do with a listing. Every grid of products is a view of this. */
export function useListing({
  data,
  productQuery,
  source,
  fetchProducts = source && ((query) => source.fetchProductIndex(query)),
  load,
  loadMore,
  onComplete,
}: ListingOptions) {
  const [loading, setLoading] = useState(false);
  const [moreLoading, setMoreLoading] = useState(false);
  const [failedQuery, setFailedQuery] = useState<CommerceProductQuery>();

  /** Counts the listings that were asked for: what belongs to an earlier one comes too late. */
  const listings = useRef(0);
  const begin = (isLoading: boolean) => {
    listings.current += 1;
    const own = listings.current;
    setLoading(isLoading);
    setMoreLoading(false);
    setFailedQuery(undefined);
    return () => own === listings.current;
  };

  const replaceBy = async (query: CommerceProductQuery) => {
    const isNewest = begin(true);
    try {
      if (!fetchProducts) {
        throw new Error(
          'TLProductIndex: [props.fetchProducts] or [props.commerceDataSource.fetchProductIndex] is required',
        );
      }
      const listing = await fetchProducts(query);
      if (!isNewest()) return;
      load(listing);
      onComplete?.(listing);
    } catch (error) {
      console.error('The listing could not be loaded', error);
      if (!isNewest()) return;
      setFailedQuery(query);
    }
    setLoading(false);
  };

  const queryFor = (changes: CommerceProductQuery) =>
    followUpQuery(productQuery, data, changes, source?.minRefinements);
  /** From the first page, wherever the shopper came in. */
  const reload = (changes: CommerceProductQuery) => replaceBy(queryFor({ page: undefined, ...changes }));

  const loadPage = async (page: number) => {
    if (!data) return;
    const own = listings.current;
    const isLater = page > (data.page ?? 0);
    setMoreLoading(true);
    try {
      const listing = await loadMore(
        queryFor({
          page,
          refinements: data.selectedRefinements,
          sortBy: data.selectedSortingOption,
          nextCursor: isLater ? data.nextCursor : undefined,
          prevCursor: isLater ? undefined : data.prevCursor,
        }),
      );
      if (own === listings.current) onComplete?.(listing);
    } catch (error) {
      console.error('A further page could not be loaded', error);
    }
    if (own === listings.current) setMoreLoading(false);
  };

  const opened = useRef(productQuery);
  useEffect(() => {
    if (equal(opened.current, productQuery)) return;
    opened.current = productQuery;
    begin(false);
    load();
  });

  return {
    /** A change of the listing is on its way. */
    loading,
    moreLoading,
    failed: failedQuery !== undefined,
    /** Asks once more for what has failed. */
    retry: () => failedQuery && replaceBy(failedQuery),
    reload,
    /** Back to how the listing was before any choice. */
    reset: () => replaceBy({ ...productQuery, page: undefined, sortBy: undefined, refinements: undefined }),
    /** The option "default" stands for the shop's own order. */
    sort: ({ id }: CommerceSortingOption) =>
      reload({ sortBy: id === 'default' ? undefined : id, refinements: data?.selectedRefinements }),
    applyFilter: (selection: CommerceSelectedRefinements) => {
      const { sortBy, refinements } = splitSort(selection);
      return reload({
        ...(Object.keys(refinements).length > 0 && { refinements }),
        ...(sortBy && { sortBy }),
      });
    },
    loadPage,
  };
}
