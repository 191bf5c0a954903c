import type { CommerceOrder } from '@framework/commerce/records';
import { Totals } from '@framework/commerce-widgets/bag/Totals';
import { fonts, palette, textStyles } from '@src/theme';
import { StyleSheet } from 'react-native';
import { getOrderTotalDetails } from './order-sums';

/** What an order has cost. */
export function OrderTotals({ order }: { order: CommerceOrder }) {
  const rows = getOrderTotalDetails(order).map(({ isTotal, ...row }) => ({
    ...row,
    style: isTotal && styles.lastLine,
    keyStyle: isTotal ? styles.total : styles.sum,
    valueStyle: isTotal ? styles.total : styles.sum,
  }));
  return <Totals totals={rows} style={styles.totals} />;
}

const styles = StyleSheet.create({
  totals: { padding: 20 },
  sum: { ...textStyles.common, fontSize: 14 },
  lastLine: {
    marginTop: 12,
    paddingTop: 15,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: palette.separatorSecondary,
  },
  total: { ...textStyles.common, fontFamily: fonts.ghotamBold, fontSize: 16 },
});
