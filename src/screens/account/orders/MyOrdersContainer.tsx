import { useNavigator } from '@framework/app-shell/router';
import { logError } from '@src/common/log-error';
import { accountPaths } from '@src/common/paths';
import { keys, TLi18n } from '@src/i18n';
import { getOrders, ordersSelector } from '@src/store/account/selectors';
import { fetchOrdersWithDetails } from '@src/store/account/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { useReading } from '@src/widgets/use-reading';
import { useSelector } from 'react-redux';
import { EmptyMyOrders } from './EmptyMyOrders';
import { MyOrdersList } from './MyOrdersList';

/** All orders of the customer, read anew each time. */
export function MyOrdersContainer() {
  const { dispatch } = useAppStore();
  const navigator = useNavigator();
  const { isReading, read } = useReading(() => fetchOrdersWithDetails(dispatch));
  const areKnown = useSelector(ordersSelector) !== undefined;
  const orders = useSelector(getOrders);

  const openOrder = (orderId: string) => {
    const title = TLi18n.string(keys.myOrders.order, { order: orderId }).toUpperCase();
    const path = `/${accountPaths.orders}/${encodeURIComponent(orderId)}`;
    navigator.open(path, { title, orderId }).catch(logError);
  };

  if (isReading) return <SuspenseView loading />;
  if (!areKnown) return <ScreenFailure retry={read} />;
  return orders.length > 0 ? <MyOrdersList orders={orders} onDetailsPress={openOrder} /> : <EmptyMyOrders />;
}
