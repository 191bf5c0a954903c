import type { CommerceOrder } from '@framework/commerce/records';
import { appAnalytics } from '@src/analytics/app-analytics';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages, fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { TextButton } from '@src/widgets/buttons/TextButton';
import { useOpenOrder } from '@src/widgets/orders/use-open-order';
import { Image, StyleSheet, View } from 'react-native';

const twoDigits = { day: '2-digit', month: '2-digit', year: '2-digit' } as const;

/** An order with the picture of its first product. */
export function OrderCard({ order }: { order: CommerceOrder }) {
  const openOrder = useOpenOrder();
  const { orderId, creationDate, productItems, orderTotal, total = orderTotal } = order;
  const picture = productItems[0]?.product?.images?.find(({ uri }) => uri);
  const open = () => {
    appAnalytics.screen.logViewOrder('for_you_orders_view_order_details', order);
    void openOrder(orderId);
  };
  const title = TLi18n.string(keys.myOrderDetails.title, { id: orderId });
  return (
    <View role="group" aria-label={title} style={styles.card}>
      <Image source={picture ?? assetsImages.imagePlaceholder2} style={styles.picture} />
      <View style={styles.column}>
        {creationDate && <BrandText style={styles.date}>{TLi18n.date(creationDate, twoDigits)}</BrandText>}
        <BrandText>{title}</BrandText>
        {total && (
          <BrandText>
            {[TLi18n.string(keys.myOrders.total), TLi18n.currency(total), total.currencyCode].join(' ')}
          </BrandText>
        )}
        <TextButton text={TLi18n.string(keys.button.orderDetails)} textStyle={styles.link} onPress={open} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    paddingVertical: 16,
    paddingHorizontal: 15,
    borderRadius: 4,
    backgroundColor: palette.white,
  },
  picture: { width: 60, height: 95, marginRight: 20, resizeMode: 'contain' },
  column: { flex: 1, alignItems: 'flex-start', justifyContent: 'center', paddingTop: 8 },
  date: { fontFamily: fonts.ghotamMedium, fontSize: 14 },
  link: { fontFamily: fonts.ghotamMedium },
});
