import { accountPaths } from '@src/common/paths';
import { keys, TLi18n } from '@src/i18n';
import { useOpen } from '@src/widgets/frame/use-open';

/** Gives the function that opens the page of an order. */
export function useOpenOrder() {
  const open = useOpen();
  return (orderId: string) => {
    const title = TLi18n.string(keys.myOrders.order, { order: orderId }).toUpperCase();
    return open(`${accountPaths.orders}/${encodeURIComponent(orderId)}`, { title, orderId });
  };
}
