import type { CommerceProduct } from '@framework/commerce/records';
import { ScreenAwaited } from '@src/widgets/frame/ScreenAwaited';
import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { useFetchProduct } from '@src/widgets/products/use-fetch-product';
import type { ReactNode } from 'react';

interface LoadedProductProps {
  id: string;
  /** What the product page has handed over. A reload loses it. */
  known?: CommerceProduct;
  children: (product: CommerceProduct) => ReactNode;
}

/** For a screen about one side of a product. */
export function LoadedProduct({ id, known, children }: LoadedProductProps) {
  const { product, hasFailed, retry } = useFetchProduct({ id, known });
  if (product) return children(product);
  return hasFailed ? <ScreenFailure retry={retry} /> : <ScreenAwaited />;
}
