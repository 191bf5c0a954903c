import { appAnalytics } from '@src/analytics/app-analytics';
import { accountPaths } from '@src/common/paths';
import { keys, TLi18n } from '@src/i18n';
import { getOrders } from '@src/store/account/selectors';
import { palette } from '@src/theme';
import { CarouselHeader } from '@src/widgets/frame/CarouselHeader';
import { useOpen } from '@src/widgets/frame/use-open';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { OrderCard } from './OrderCard';
import { recentOrders } from './recent-orders';

/** The orders that a customer may be waiting for. */
export function MyOrdersPortal() {
  const open = useOpen();
  const orders = recentOrders(useSelector(getOrders));
  if (orders.length === 0) return null;
  const viewAll = () => {
    appAnalytics.screen.logGenericEvent('for_you_orders_view_all');
    void open(accountPaths.orders);
  };
  return (
    <View style={styles.panel}>
      <CarouselHeader
        text={TLi18n.string(keys.forYou.orders)}
        style={styles.header}
        textStyle={styles.title}
        onViewAllPress={viewAll}
      />
      {orders.map((order) => (
        <OrderCard key={order.orderId} order={order} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 8, marginBottom: 16, padding: 20, backgroundColor: palette.sand },
  header: { marginTop: 0, marginBottom: 0 },
  title: { fontSize: 25, lineHeight: 30 },
});
