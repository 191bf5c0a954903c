import type { CommerceCart } from '@framework/commerce/records';
import { Totals as KitTotals } from '@framework/commerce-widgets/bag/Totals';
import { TOOLTIP_DURATION } from '@src/common/constants';
import { keys, TLi18n } from '@src/i18n';
import { cartSelectors } from '@src/store/cart/selectors';
import { fontFamily, fonts, palette } from '@src/theme';
import { AfterpayPrice } from '@src/widgets/products/AfterpayPrice';
import { TextWithInfo } from '@src/widgets/tooltips/TextWithInfo';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { currencyOrBlank, getOrderDiscount } from './amounts';

const texts = keys.cart;

/** What the shopper will pay. */
export function Totals({ cart }: { cart: CommerceCart }) {
  const { items, subtotal, subTotalBeforePromo = subtotal, shipping, total } = cart;
  const discount = getOrderDiscount(items);
  const hasGiftCard = useSelector(cartSelectors.hasGiftCertificateItem);
  const rows = [
    {
      keyName: TLi18n.string(texts.subtotal),
      value: currencyOrBlank(subTotalBeforePromo),
      keyStyle: styles.text,
      valueStyle: styles.text,
    },
    {
      keyName: (
        <TextWithInfo
          text={TLi18n.string(texts.shipping)}
          tooltip={TLi18n.string(texts.shippingTooltip)}
          timeout={TOOLTIP_DURATION}
          style={styles.text}
          tooltipWidth={250}
          tooltipStyle={styles.tooltip}
          tooltipTextStyle={styles.tooltipText}
          tooltipAnchorStyle={styles.tooltipAnchor}
        />
      ),
      value: currencyOrBlank(shipping),
      valueStyle: styles.text,
    },
    !discount.value.isZero() && {
      keyName: TLi18n.string(texts.orderDiscount),
      value: currencyOrBlank(discount),
      keyStyle: styles.discount,
      valueStyle: styles.discount,
    },
    {
      keyName: TLi18n.string(texts.total),
      value: currencyOrBlank(total),
      style: styles.totalLine,
      keyStyle: styles.total,
      valueStyle: styles.total,
    },
  ];
  return (
    <View style={styles.band}>
      <View style={styles.card}>
        <KitTotals totals={rows.filter((row) => row !== false)} />
        <AfterpayPrice price={total} hasGiftCertificateItem={hasGiftCard} containerStyle={styles.payLater} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: 20, backgroundColor: palette.systemBackgroundBanner },
  card: {
    marginVertical: 20,
    padding: 20,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: palette.black,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  text: { color: palette.textPrimary, fontFamily, fontSize: 15, lineHeight: 22 },
  discount: { color: '#0CB03A', fontFamily: fonts.ghotamMedium, fontSize: 15, lineHeight: 22 },
  totalLine: {
    marginTop: 18,
    paddingTop: 18,
    borderTopWidth: 1,
    borderTopColor: palette.separatorPrimary,
  },
  total: { color: palette.textPrimary, fontFamily: fonts.bebasNeue, fontSize: 20, lineHeight: 24 },
  tooltip: { padding: 20, borderRadius: 12 },
  tooltipText: { fontSize: 14, lineHeight: 20 },
  tooltipAnchor: { marginLeft: 6 },
  payLater: { marginTop: 25 },
});
