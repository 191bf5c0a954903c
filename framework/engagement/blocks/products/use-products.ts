import { useEffect, useState } from 'react';
import { fetchProducts, type ProductSource, type ProductTileData } from './fetch-products';

export interface ProductsFields extends ProductSource {
  items?: Array<{ productId: string }>;
}

/** The products of a record; nothing while they are on their way. */
export function useProducts({ items = [], baseUrl, imageFormat }: ProductsFields) {
  const [products, setProducts] = useState<ProductTileData[]>();
  // Each load of the feed brings a new list of the same products.
  const ids = JSON.stringify(items.map(({ productId }) => productId));
  useEffect(() => {
    let isWanted = true;
    void fetchProducts(JSON.parse(ids), { baseUrl, imageFormat }).then((found) => {
      if (isWanted) setProducts(found);
    });
    return () => {
      isWanted = false;
    };
  }, [ids, baseUrl, imageFormat]);
  return products;
}
