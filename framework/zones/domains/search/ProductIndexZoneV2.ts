/*
 * Publishes a product listing with its products, filters and sorting options. The id picks the
 * listing from the search domain, useWanted adds it and has its first page fetched, and the memo
 * flattens the payload for documents. Its props and bindings are shared with ProductIndexTrigger,
 * which changes the same listing later on.
 */
import { numberBinding, textBinding, unknownBinding } from '@framework/data-binding/bindings';
import { useSearch } from '@framework/domains/search';
import { getZoneId } from '@framework/zones/domains/get-zone-id';
import { useWanted } from '@framework/zones/domains/use-wanted';
import { emptyArray } from '@framework/zones/iterable';
import { zone } from '@framework/zones/zone';
import { useMemo } from 'react';
import { type ListingRequest, toListingQuery } from './listing-query';

export interface ProductIndexProps extends ListingRequest {
  instanceId?: string;
  productIndexId?: string;
  /** For a page that names none. */
  productIndexDefaultId?: string;
}

/**
 * ProductIndexTrigger spreads these into its own bindings, so a change here changes what the
 * trigger takes, too.
 */
export const productIndexBindings = {
  productIndexId: textBinding,
  productIndexDefaultId: textBinding,
  limit: numberBinding,
  page: numberBinding,
  nextCursor: textBinding,
  sortBy: textBinding,
  refinements: unknownBinding,
};

/** Publishes a listing. What is asked for here counts for its first page; the rest is up to the triggers. */
export const ProductIndexZoneV2 = zone(
  productIndexBindings,
  ({ instanceId, productIndexId, productIndexDefaultId, ...request }: ProductIndexProps) => {
    // The id alone decides on the listing: an empty productIndexId gives way to the default, and
    // with neither, useWanted asks for nothing.
    const id = getZoneId(productIndexId, productIndexDefaultId);
    const instance = useSearch().getSearchInstance(instanceId);
    const index = instance?.getProductIndex(id);
    useWanted({
      id,
      record: index?.productIndex,
      add: instance?.addProductIndex,
      // No second argument is given, so the shopper's choices play no part in this query. A limit
      // of 0 is left out of it, so limit 0 and page 1 ask for page 1 with no limit.
      load: () => index?.fetch(toListingQuery(request)),
    });

    // Before the listing exists, the value holds just its id. Once it exists but has no payload,
    // the products and options are undefined, and the list below falls back to the empty array.
    const value = useMemo(() => {
      if (!index) return { productIndexId: id };
      const { productIndex, selectedRefinements } = index;
      const { products, refinements, sortingOptions, rawResponse } = productIndex.payload ?? {};
      return {
        productIndexId: id,
        productIndex,
        products,
        refinements,
        selectedRefinements,
        sortOptions: sortingOptions,
        selectedSort: sortingOptions?.find(({ isSelected }) => isSelected),
        rawResponse,
      };
    }, [index, id]);
    // A listing that the domain doesn't have yet counts as loading.
    return {
      state: index?.productIndex.status ?? 'loading',
      tags: ['ProductIndexZone', 'success'],
      value,
      list: value.products ?? emptyArray,
    };
  },
);
