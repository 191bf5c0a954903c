import type { CommerceProduct } from '@framework/commerce/records';
import { filterMissingVariationsIds, mergeOptions, mergeVariants } from '@src/common/products';
import DataLoader from 'dataloader';
import { commerceDataSource } from './instances';

/** The most that the shop gives in one answer. */
const MOST = 24;

/** Each card of a shelf asks for its own product. The shop is asked once for all that are wanted at the same time. */
const loader = new DataLoader<string, CommerceProduct | undefined>(
  async (ids) => {
    const products = await commerceDataSource.fetchProducts(ids);
    return ids.map((id) => products.find((product) => product.id === id));
  },
  { cache: false, maxBatchSize: MOST },
);

export async function loadProduct(id: string): Promise<CommerceProduct> {
  const product = await loader.load(id);
  if (!product) throw new Error(`The shop has no product ${id}`);
  return product;
}

/**
 * The product with the colours, pictures and variants of its whole style. What is known isn't asked for again, and a colour
 * that the shop no longer has is left out.
 */
export async function loadStyle(id: string, known?: CommerceProduct): Promise<CommerceProduct> {
  if (known?.variations) return known;
  const product = known ?? (await loadProduct(id));
  const colors = await Promise.all(filterMissingVariationsIds(product).map((other) => loader.load(other)));
  const others = colors.filter((color) => color !== undefined);
  return {
    ...product,
    variants: mergeVariants(product.variants, others),
    options: mergeOptions(product.options, others),
    variations: [product, ...others],
  };
}
