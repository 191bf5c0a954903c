/*
 * Gets a listing from one of two places, the request's own function first and the data source
 * after it, and fails if neither is there.
 */
import type { CommerceDataSource } from '@framework/commerce/data-source';
import type { CommerceProductIndex, CommerceProductQuery } from '@framework/commerce/records';

export interface ListingRequest {
  productQuery: CommerceProductQuery;
  /** Asked in place of the data source. */
  fetchProducts?: (query: CommerceProductQuery) => Promise<CommerceProductIndex>;
}

/** Without one there has to be `fetchProducts`. */
export type ListingSource = Partial<Pick<CommerceDataSource, 'fetchProductIndex'>> | undefined;

/**
 * Being async, it reports a missing source as a rejected promise and not as a throw at the call,
 * so callers have to await it or catch.
 */
export async function fetchListing(
  source: ListingSource,
  { productQuery, fetchProducts }: ListingRequest,
): Promise<CommerceProductIndex> {
  if (fetchProducts) return fetchProducts(productQuery);
  if (source?.fetchProductIndex) return source.fetchProductIndex(productQuery);
  throw new Error(
    'TLProductIndex: [props.fetchProducts] or [props.commerceDataSource.fetchProductIndex] is required',
  );
}
