/*
 * Draws a box with three parts: a row with the number of items, the single amounts, and the total.
 * Nothing is added up here, so the caller has to see to it that the amounts and the total agree.
 * The number of unavailable items alone decides whether the first row gets its icon, its thicker
 * border in the error colour and its warning text.
 */
import { Total } from '@framework/commerce-widgets/bag/Total';
import { Totals } from '@framework/commerce-widgets/bag/Totals';
import { keys, TLi18n } from '@src/i18n';
import { fontFamily, fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { Icon } from '@src/widgets/Icon';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface OrderTotalsProps {
  /** Each value as it is to be read. */
  list?: readonly { id: number | string; label: string; value: string }[];
  /**
   * Shown as it comes, so any formatting has to be done before.
   */
  orderTotal: string;
  /**
   * Stands in brackets after the label, and 0 is shown as (0) rather than left out.
   */
  itemsCount?: number;
  /** Asks the shopper to remove them. */
  itemsUnavailableCount?: number;
  /** Leads on to the items. */
  onPress?: () => void;
  /**
   * Comes after the band's own style, so a paddingVertical given here replaces the 25.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

const texts = keys.orderTotal;

/** How much an order holds and what it costs. */
export const OrderTotals = ({
  list = [],
  orderTotal,
  itemsCount = 0,
  itemsUnavailableCount = 0,
  onPress,
  containerStyle,
}: OrderTotalsProps) => (
  <View style={[styles.band, containerStyle]}>
    <View style={styles.box}>
      <Touchable
        disabled={!onPress}
        style={[styles.items, itemsUnavailableCount > 0 && styles.faulty]}
        onPress={onPress}
      >
        {itemsUnavailableCount > 0 && <Icon icon="warning" size={22} />}
        <View style={styles.itemTexts}>
          <BrandText style={styles.text}>
            {[TLi18n.string(texts.items), `(${itemsCount})`].join(' ')}
          </BrandText>
          {itemsUnavailableCount > 0 && (
            <BrandText style={styles.warning}>
              {TLi18n.string(texts.unavailableWarning, { count: itemsUnavailableCount })}
            </BrandText>
          )}
        </View>
        <Icon icon="arrowRight" size={16} />
      </Touchable>
      <Totals
        style={styles.rows}
        totals={list.map(({ label, value }) => ({
          keyName: label,
          value,
          style: styles.row,
          keyStyle: styles.text,
          valueStyle: styles.text,
        }))}
      />
      <Total
        keyName={TLi18n.string(texts.orderTotal)}
        value={orderTotal}
        style={styles.totalLine}
        keyStyle={styles.total}
        valueStyle={styles.total}
      />
    </View>
  </View>
);

/**
 * Shared by the amounts and the total, and kept above the styles because they spread it while the
 * module loads. The line over the amounts spans the box, while the one over the total is set in by
 * 15 on both sides; with 5 of padding its text still starts at 20, level with the rows above.
 */
const rule = { borderTopWidth: 1, borderTopColor: palette.separatorPrimary };

const styles = StyleSheet.create({
  band: { paddingVertical: 25, paddingHorizontal: 20, backgroundColor: palette.systemBackgroundSecondary },
  box: {
    borderWidth: 1,
    borderColor: palette.separatorPrimary,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  items: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 20 },
  faulty: { borderWidth: 2, borderColor: palette.textError },
  itemTexts: { flex: 1 },
  warning: { maxWidth: 200, marginTop: 3, color: palette.textError, fontSize: 14 },
  rows: { ...rule, gap: 9, paddingTop: 23, paddingBottom: 22, paddingHorizontal: 20 },
  row: { marginVertical: 0 },
  totalLine: {
    ...rule,
    marginVertical: 0,
    marginHorizontal: 15,
    paddingTop: 17,
    paddingBottom: 30,
    paddingHorizontal: 5,
  },
  text: { color: palette.textPrimary, fontFamily, fontSize: 15, lineHeight: 22 },
  total: { color: palette.textPrimary, fontFamily: fonts.ghotamBold, fontSize: 18, lineHeight: 24 },
});
