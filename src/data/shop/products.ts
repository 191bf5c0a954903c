import type { CommerceProduct } from '@framework/commerce/records';
import { filterMissingVariationsIds, mergeOptions, mergeVariants } from '@src/common/products';
import { noop } from '@src/common/views';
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
 * The product with the colours, pictures and variants of its whole style, but for colours that the shop no longer has. What
 * is known tells at once which they are. It may be days old, so the product comes anew with them. `show` gets the product
 * itself as soon as it is there.
 */
export async function loadStyle(
  id: string,
  known?: CommerceProduct,
  show?: (product: CommerceProduct) => void,
): Promise<CommerceProduct> {
  if (known?.variations) return known;
  const own = loadProduct(id);
  if (show) own.then(show, noop);
  const loadOthers = async () => {
    const otherIds = filterMissingVariationsIds(known ?? (await own));
    const found = await Promise.all(otherIds.map((otherId) => loader.load(otherId)));
    return found.filter((other) => other !== undefined);
  };
  const [product, others] = await Promise.all([own, loadOthers()]);
  return {
    ...product,
    variants: mergeVariants(product.variants, others),
    options: mergeOptions(product.options, others),
    variations: [product, ...others],
  };
}
