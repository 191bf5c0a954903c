import type { History } from '@framework/app-shell/router';
import type { CommerceProduct } from '@framework/commerce/records';
import { logError } from '@src/common/log-error';
import { shopPaths } from '@src/common/paths';

/** Opens the page of a product. A whole record is handed over, so that the page stands before the shop answers. */
export function openProduct(
  navigator: Pick<History, 'open'>,
  product: CommerceProduct | Pick<CommerceProduct, 'id'>,
): void {
  const data = 'title' in product ? { product } : undefined;
  navigator.open(`/${shopPaths.product}/${encodeURIComponent(product.id)}`, data).catch(logError);
}
