import { getOrders, ordersSelector } from '@src/store/account/selectors';
import { fetchOrdersWithDetails } from '@src/store/account/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { useOpenOrder } from '@src/widgets/orders/use-open-order';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { useReading } from '@src/widgets/use-reading';
import { useSelector } from 'react-redux';
import { EmptyMyOrders } from './EmptyMyOrders';
import { MyOrdersList } from './MyOrdersList';

/** All orders of the customer, read anew each time. */
export function MyOrdersContainer() {
  const { dispatch } = useAppStore();
  const openOrder = useOpenOrder();
  const { isReading, read } = useReading(() => fetchOrdersWithDetails(dispatch));
  const areKnown = useSelector(ordersSelector) !== undefined;
  const orders = useSelector(getOrders);

  if (isReading) return <SuspenseView loading />;
  if (!areKnown) return <ScreenFailure retry={read} />;
  if (orders.length === 0) return <EmptyMyOrders />;
  return <MyOrdersList orders={orders} onDetailsPress={openOrder} />;
}
