import type { CommerceProduct } from '@framework/commerce/records';
import { shopPaths } from '@src/common/paths';
import { useOpen } from '@src/widgets/frame/use-open';

/**
 * Gives the function that opens the page of a product. A whole record is handed over, so that the page stands before the
 * shop answers.
 */
export function useOpenProduct() {
  const open = useOpen();
  return (product: CommerceProduct | Pick<CommerceProduct, 'id'>) => {
    const data = 'title' in product ? { product } : undefined;
    return open(`${shopPaths.product}/${encodeURIComponent(product.id)}`, data);
  };
}
