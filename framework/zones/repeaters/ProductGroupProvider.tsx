/*
 * Turns a product group into a zone's value plus a list whose items are marked as products, so a
 * repeater inside draws each one within a `ProductProvider`. Missing data falls back to shared
 * constants, which keeps the memoized list from being rebuilt on every render.
 */
import { emptyArray } from '@framework/zones/iterable';
import { provider } from '@framework/zones/zone';
import { useMemo } from 'react';
import { markItems } from './marked-items';

export interface ProductGroup {
  products?: readonly object[];
}

interface ProductGroupProviderProps {
  data?: ProductGroup;
  dataSource?: object;
}

const noGroup: ProductGroup = {};

/** Publishes one group of products, and offers them to the repeaters in it. */
export const ProductGroupProvider = provider(({ data = noGroup, dataSource }: ProductGroupProviderProps) => {
  const { products = emptyArray } = data;
  const list = useMemo(() => markItems('product', products, dataSource), [products, dataSource]);
  return { tags: ['ProductGroupZone', 'success'], value: data, list };
});
