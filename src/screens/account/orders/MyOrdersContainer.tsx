import { useNavigator } from '@framework/app-shell/router';
import { logError } from '@src/common/log-error';
import { accountPaths } from '@src/common/paths';
import { keys, TLi18n } from '@src/i18n';
import { getOrders } from '@src/store/account/selectors';
import { fetchOrdersWithDetails } from '@src/store/account/thunks';
import type { AppStoreState } from '@src/store/reducers';
import { useAppStore } from '@src/store/use-app-store';
import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { useCallback, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { EmptyMyOrders } from './EmptyMyOrders';
import { MyOrdersList } from './MyOrdersList';

/** All orders of the customer, read anew each time. */
export function MyOrdersContainer() {
  const { dispatch } = useAppStore();
  const navigator = useNavigator();
  const { value, loading, error } = useSelector(({ account }: AppStoreState) => account.orders);
  const orders = useSelector(getOrders);
  const read = useCallback(() => void fetchOrdersWithDetails(dispatch), [dispatch]);
  useEffect(read, [read]);

  const openOrder = (orderId: string) => {
    const title = TLi18n.string(keys.myOrders.order, { order: orderId }).toUpperCase();
    const path = `/${accountPaths.orders}/${encodeURIComponent(orderId)}`;
    navigator.open(path, { title, orderId }).catch(logError);
  };

  if (!loading && !value && error !== undefined) return <ScreenFailure retry={read} />;
  if (loading || !value) return <SuspenseView loading />;
  return orders.length > 0 ? <MyOrdersList orders={orders} onDetailsPress={openOrder} /> : <EmptyMyOrders />;
}
