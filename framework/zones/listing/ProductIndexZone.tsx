/*
 * Runs a product listing: it creates a store from the address and the search, attaches the
 * fetching effect, and opens the category. The store's async state is then turned into the zone's
 * tags, value and list. The store is handed on with the model, so that triggers inside the zone
 * can dispatch to it. A new source, category, first page or pagination opens the listing again in
 * the same store.
 */
import { useRouteQuery } from '@framework/app-shell/router';
import { useStoreState } from '@framework/cellary';
import type { CommerceProductQuery } from '@framework/commerce/records';
import { markItems } from '@framework/zones/repeaters/marked-items';
import { type CommerceZoneProps, useCommerceSource } from '@framework/zones/use-commerce-source';
import type { RoutedValue } from '@framework/zones/use-data-source';
import { useZoneId } from '@framework/zones/use-zone-id';
import { type ZoneModel, zone } from '@framework/zones/zone';
import { useEffect, useMemo, useState } from 'react';
import { ProductIndexOpen } from './actions';
import { noListing, selectProducts } from './listing-state';
import { createListingStore, fetchFrom } from './listing-store';
import { parseSchema, useProductIndexQuerySchema } from './query-schema';

interface ProductIndexZoneProps extends CommerceZoneProps {
  /** Products of a page. */
  limit?: number;
  /** "replace", "concatenate", or none. */
  pagination?: string;
}

/** The shop counts its pages from 1, with whatever menu. */
const firstPageOf = (type = '') => (type === 'cmsCategories' || type.startsWith('salesforce') ? 1 : 0);

/** What the listing is opened with, apart from its category. */
function useQueryAtStart(search?: RoutedValue, limit?: number): CommerceProductQuery {
  // The address is parsed only if the search asks for the route; otherwise it contributes nothing.
  const schema = useProductIndexQuerySchema();
  const address = useRouteQuery();
  const { page, ...told } = search?.shouldUseRoute ? parseSchema(schema, address) : {};
  // Values from the address come after the keyword and override it. A page that is missing, zero
  // or not a number becomes undefined, so opening falls back to the first page: "3" gives 3, "abc"
  // gives undefined.
  return { keyword: search?.value ?? undefined, ...told, page: Number(page) || undefined, limit };
}

function useListingStore(
  { id, query, type, dataSource }: ReturnType<typeof useCommerceSource>,
  { idParam = 'categoryId', limit, pagination }: ProductIndexZoneProps,
) {
  const categoryId = useZoneId(id, idParam);
  const queryAtStart = useQueryAtStart(query, limit);
  // The initializer runs once per mounted zone, so later changes of the query at start don't reach
  // the store.
  const [store] = useState(() => createListingStore(queryAtStart));
  const firstPage = firstPageOf(type);
  useEffect(() => {
    // Without a source that can fetch, nothing is opened and the listing stays idle.
    if (!dataSource?.fetchProductIndex) {
      console.warn('selected source or query not found');
      return;
    }
    // Registered before the open action is dispatched, so that the effect is there to answer it.
    // The method is bound because it is called apart from its source.
    const answers = store.registerEffect(
      fetchFrom(dataSource.fetchProductIndex.bind(dataSource), pagination),
    );
    store.dispatch(ProductIndexOpen.create({ categoryId, firstPage, pagination }));
    // Removes the old effect before the next one is registered; with both in place, each query
    // would be fetched twice.
    return () => answers.unsubscribe();
  }, [store, dataSource, categoryId, firstPage, pagination]);
  return { store, categoryId };
}

function useProductIndexZone(props: ProductIndexZoneProps): ZoneModel {
  const source = useCommerceSource(props);
  const { store, categoryId } = useListingStore(source, props);
  // The default covers states without a payload, so the selectors below can rely on a product
  // collection.
  const { status, payload = noListing, failure } = useStoreState(store).productIndex;
  const products = useMemo(() => selectProducts(payload.products), [payload.products]);
  const list = useMemo(
    () => markItems('product', products, source.dataSource),
    [products, source.dataSource],
  );
  // A failure is itself the value. A first load tells only the category, while loading more keeps
  // the payload and marks it as loading.
  const value = useMemo(() => {
    if (status === 'failure') return failure;
    if (status === 'loading') return { categoryId, loading: true, firstLoad: true };
    const progress = status === 'loading-more' ? { loading: true, firstLoad: false } : { loading: false };
    return { ...payload, products, ...progress };
  }, [status, payload, products, failure, categoryId]);
  // Loading more counts as success, so the products on show stay in the list while further ones
  // come.
  const phase = status === 'loading-more' ? 'success' : status;
  return {
    state: status,
    tags: ['ProductIndexZone', phase],
    value,
    list: phase === 'success' ? list : undefined,
    store,
  };
}

/** Shows the products of a category, or those that a search finds. */
export const ProductIndexZone = zone({}, useProductIndexZone);
