import type { History } from '@framework/app-shell/router';
import { logError } from '@src/common/log-error';
import { accountPaths } from '@src/common/paths';
import { keys, TLi18n } from '@src/i18n';

/** Opens the page of an order. */
export function openOrder(navigator: Pick<History, 'open'>, orderId: string): void {
  const title = TLi18n.string(keys.myOrders.order, { order: orderId }).toUpperCase();
  const path = `/${accountPaths.orders}/${encodeURIComponent(orderId)}`;
  navigator.open(path, { title, orderId }).catch(logError);
}
