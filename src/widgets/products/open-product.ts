import type { History } from '@framework/app-shell/router';
import { logError } from '@src/common/log-error';
import { shopPaths } from '@src/common/paths';

interface OpenedProduct {
  id: string;
  title?: string;
}

/** Opens the page of a product. */
export function openProduct(navigator: Pick<History, 'open'>, { id, title }: OpenedProduct): void {
  navigator.open(`/${shopPaths.product}/${encodeURIComponent(id)}`, { title }).catch(logError);
}
