import { keys, TLi18n } from '@src/i18n';
import { orderById } from '@src/store/account/selectors';
import { fetchOrder } from '@src/store/account/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { useReading } from '@src/widgets/use-reading';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { OrderContent } from './OrderContent';
import { OrderDetailsProductItem } from './OrderDetailsProductItem';
import { OrderSections } from './OrderSections';
import { OrderTotals } from './OrderTotals';

/** One order with all that belongs to it. */
export function MyOrderDetailsComponent({ orderId }: { orderId: string }) {
  const { dispatch } = useAppStore();
  const { isReading, read } = useReading(() => fetchOrder(dispatch, orderId));
  const order = useSelector(orderById(orderId));
  if (isReading) return <SuspenseView loading />;
  if (!order) return <ScreenFailure retry={read} />;
  const { productItems } = order;
  return (
    <>
      <View style={styles.frame}>
        <OrderContent order={order} isOrderDetails />
        <OrderSections order={order} />
        <OrderTotals order={order} />
      </View>
      {productItems.length > 0 && (
        <BrandText role="heading" style={styles.count}>
          {TLi18n.string(keys.myOrderDetails.itemCount, { itemCount: productItems.length })}
        </BrandText>
      )}
      {productItems.map((item) => (
        <OrderDetailsProductItem key={item.itemId} item={item} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  frame: { margin: 20, borderWidth: 1, borderColor: palette.separatorPrimary },
  count: {
    paddingVertical: 14,
    paddingHorizontal: 20,
    backgroundColor: palette.systemBackgroundHover,
    fontFamily: fonts.ghotamBold,
    fontSize: 14,
  },
});
