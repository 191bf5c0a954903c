/*
 * Adds up the prices it is given and shows the sum on one line with its label.
 */
import type { CommerceCurrency } from '@framework/commerce/records';
import { makeCurrency } from '@src/common/products';
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Price } from '@src/widgets/products/Price';
import Decimal from 'decimal.js';
import { StyleSheet, View } from 'react-native';

/** What the pieces of an outfit cost together. */
export function OutfitTotal({ prices }: { prices: readonly CommerceCurrency[] }) {
  // Decimal avoids the drift of binary fractions, where 0.1 + 0.2 gives 0.30000000000000004. The
  // leading 0 gives sum an argument when there are no prices. The currency is read from the first
  // price, so all prices must share one.
  const total = Decimal.sum(0, ...prices.map(({ value }) => value));
  return (
    <View style={styles.line}>
      <BrandText style={styles.text}>{TLi18n.string(keys.mixNMatch.outfitTotal)}</BrandText>
      <Price price={makeCurrency(total.toNumber(), prices[0]?.currencyCode)} withCurrency />
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: palette.separatorPrimary,
  },
  text: { fontFamily: fonts.bebasNeue, fontSize: 18, lineHeight: 22, letterSpacing: 1 },
});
