import { matches, ofType, on, Store } from '@framework/cellary';
import { Observable } from '@framework/streams';
import { type CommerceZoneProps, useCommerceSource } from '@framework/zones/use-commerce-source';
import { useLoad } from '@framework/zones/use-load';
import { useZoneId } from '@framework/zones/use-zone-id';
import { type ZoneModel, zone } from '@framework/zones/zone';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { ProductFetch } from './actions';
import { createProductStore, type ProductStore, useProductStore } from './product-store';

const noProduct = createProductStore();
const nothing = {};

/** The zone that is asked takes it, so that none around it fetches, too. */
function takeFetches<Taker extends Store<unknown>>(store: Taker): Taker {
  store.registerReducer(on(matches(ProductFetch), () => (state) => state));
  return store;
}

function useProductZone({ idParam = 'productId', ...choice }: CommerceZoneProps): ZoneModel {
  const { dataSource, id } = useCommerceSource(choice);
  // Here the address counts even where its switch is off, if there is one.
  const productId = useZoneId(id && { ...id, shouldUseRoute: id.shouldUseRoute != null }, idParam);

  // Each load brings a store of its own, so that the shopper's choices end with the product that they were for.
  const { status, payload: store = noProduct, failure, load } = useLoad<ProductStore>();
  const fetchProduct = useEffectEvent(({ source = dataSource, id = productId ?? '' }) => {
    if (source?.fetchProduct)
      load(async () => takeFetches(createProductStore(await source.fetchProduct?.(id))));
  });
  // A new source is asked, and a new id is asked for. At the start that is both.
  useEffect(() => fetchProduct({ source: dataSource }), [dataSource]);
  useEffect(() => fetchProduct({ id: productId }), [productId]);

  const [ownStore] = useState(() => takeFetches(new Store<unknown>({})));
  const nearestStore = status === 'success' ? store : ownStore;
  useEffect(() => {
    const fetches = nearestStore.registerEffect(
      (action$) =>
        new Observable(() =>
          action$.pipe(ofType(ProductFetch)).subscribe(({ payload: [id] }) => fetchProduct({ id })),
        ),
    );
    return () => fetches.unsubscribe();
  }, [nearestStore]);

  const product = useProductStore(store);
  const loading = useMemo(() => ({ productId, loading: true, firstLoad: true }), [productId]);
  if (status === 'success') return { ...product, state: status };
  const values = { idle: nothing, loading, 'loading-more': loading, failure };
  return { state: status, tags: ['ProductZone', status], value: values[status], store: ownStore };
}

/** Shows one product of a shop. */
export const ProductZone = zone({}, useProductZone);
