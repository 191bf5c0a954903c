import type { CommerceProduct } from '@framework/commerce/records';
import { einsteinDataSource } from '@src/data/recommendations';
import { getCurrentRegion, type Region } from '@src/environment/regions';
import { startTransition, useEffect, useState } from 'react';

/** Who recommends in each region; in New Zealand, the service's usual one. */
const recommenders: Partial<Record<Region, string>> = {
  us: 'product-to-product',
  ca: 'product-to-product',
  au: 'product-to-product-two',
};

/**
 * What other shoppers liked who liked the product, or what the named recommender has. Nothing until it has told, and none
 * without a product.
 */
export function useRecommendedProducts(
  productId = '',
  name = recommenders[getCurrentRegion()],
): CommerceProduct[] | undefined {
  const [products, setProducts] = useState<CommerceProduct[]>();
  useEffect(() => {
    if (!productId) {
      setProducts([]);
      return;
    }
    let isCurrent = true;
    void einsteinDataSource.fetchCompleteTheLookProducts({ name, id: productId }).then((found) => {
      // The last ones are better than none.
      const show = () => setProducts((last) => (last && found.length === 0 ? last : found));
      if (isCurrent) startTransition(show);
    });
    return () => {
      isCurrent = false;
    };
  }, [productId, name]);
  return products;
}
