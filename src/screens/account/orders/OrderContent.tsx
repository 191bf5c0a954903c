import type { CommerceOrder } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { StyleSheet, View } from 'react-native';
import { getPaidTotal } from './order-sums';
import { RowText } from './RowText';

interface OrderContentProps {
  order: CommerceOrder;
  /** The page around it tells the rest. */
  isOrderDetails?: boolean;
}

type Line = [title: string, text?: string | number];

const texts = keys.myOrders;
const twoDigits = { day: '2-digit', month: '2-digit', year: '2-digit' } as const;

const summarize = (order: CommerceOrder): Line[] => [
  [texts.total, getPaidTotal(order)],
  [texts.totalItems, order.productItems.length],
  [texts.shipTo, order.shipments?.[0]?.address?.address1],
];

const linesOf = (order: CommerceOrder, isOrderDetails: boolean): Line[] => [
  [texts.orderNumber, order.orderId],
  ...(isOrderDetails ? [] : summarize(order)),
  [texts.purchaseLocation, order.siteId],
  [isOrderDetails ? texts.statusTitle : texts.orderStatusTitle, order.status],
];

/** Tells an order from the others. */
export const OrderContent = ({ order, isOrderDetails = false }: OrderContentProps) => (
  <View style={styles.content}>
    {order.creationDate && (
      <BrandText role="heading" style={styles.date}>
        {TLi18n.date(order.creationDate, twoDigits)}
      </BrandText>
    )}
    {linesOf(order, isOrderDetails).map(([title, text]) => (
      <RowText key={title} title={TLi18n.string(title)} text={text} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  content: { gap: 4, padding: 20, borderBottomWidth: 1, borderBottomColor: palette.separatorPrimary },
  date: { marginBottom: 4, fontFamily: fonts.ghotamBold, fontSize: 18, lineHeight: 24 },
});
