import type { CommerceProduct } from '@framework/commerce/records';
import { provider } from '@framework/zones/zone';
import { useState } from 'react';
import { createProductStore, useProductStore } from './product-store';

/** Keeps what the shopper chooses of a product. Another product needs a provider of its own. */
export const ProductProvider = provider(({ product }: { product?: Partial<CommerceProduct> }) => {
  const [store] = useState(() => createProductStore(product));
  return useProductStore(store);
});
