import { useAnswer } from '@framework/use-answer';
import { fetchProducts, type ProductSource } from './fetch-products';

export interface ProductsFields extends ProductSource {
  items?: Array<{ productId?: string }>;
}

/** The products of a record; nothing while they are on their way. */
export function useProducts({ items = [], baseUrl, imageFormat }: ProductsFields) {
  // Each load of the feed brings a new list of the same products.
  const ids = JSON.stringify(items.flatMap(({ productId }) => productId ?? []));
  const { value: products } = useAnswer(
    () => fetchProducts(JSON.parse(ids), { baseUrl, imageFormat }),
    [ids, baseUrl, imageFormat],
  );
  return products;
}
