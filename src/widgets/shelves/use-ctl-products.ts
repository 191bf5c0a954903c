import type { CommerceProduct } from '@framework/commerce/records';
import { recommendedProductsSelectors } from '@src/store/catalogue/selectors';
import { fetchRecommendedProducts } from '@src/store/catalogue/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { useDeferredValue, useEffect } from 'react';
import { useSelector } from 'react-redux';

/** What the shop shows with a product. Those of an earlier visit stand there until the new ones come. */
export function useCTLProducts(productId: string): CommerceProduct[] | undefined {
  const { dispatch } = useAppStore();
  useEffect(() => {
    void fetchRecommendedProducts(dispatch, productId);
  }, [dispatch, productId]);
  return useDeferredValue(useSelector(recommendedProductsSelectors.getNormalizedRecommendation(productId)));
}
