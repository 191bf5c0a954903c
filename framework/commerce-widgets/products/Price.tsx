/*
 * Draws a price, with the one before struck through if the price is reduced. `priceTexts` decides
 * which amounts can be read and formats them; the component only orders and styles the results.
 * Without a readable price it draws nothing, even if there is an original price.
 */
import type { CommerceCurrency } from '@framework/commerce/records';
import { useEdition } from '@framework/components/edition';
import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { priceTexts } from './price-texts';

export interface PriceProps {
  price?: CommerceCurrency;
  /** The price before a reduction. */
  originalPrice?: CommerceCurrency;
  originalPriceFirst?: boolean;
  priceStyle?: StyleProp<TextStyle>;
  /** Over `priceStyle` while the price is reduced. */
  salePriceStyle?: StyleProp<TextStyle>;
  originalPriceStyle?: StyleProp<TextStyle>;
}

/** A price as one text, which may stand inside another one. */
export const Price = memo(function Price({
  price,
  originalPrice,
  originalPriceFirst = false,
  priceStyle,
  salePriceStyle,
  originalPriceStyle,
}: PriceProps) {
  const texts = priceTexts({ price, originalPrice }, useEdition().i18n, console.error);
  if (!texts.price) return null;
  // The text is absent if the original price is missing, not higher, or can't be written. The
  // price then counts as not reduced, and `salePriceStyle` isn't used.
  if (!texts.originalPrice) {
    return (
      <Text>
        <Text style={priceStyle}>{texts.price}</Text>
      </Text>
    );
  }
  const now = <Text style={[priceStyle, salePriceStyle]}>{texts.price}</Text>;
  const before = <Text style={[styles.before, originalPriceStyle]}>{texts.originalPrice}</Text>;
  // The space between the two expressions is part of the text: 15 reduced from 20 reads "$15.00
  // $20.00", or "$20.00 $15.00" with the original first.
  return (
    <Text>
      {originalPriceFirst ? before : now} {originalPriceFirst ? now : before}
    </Text>
  );
});

const styles = StyleSheet.create({ before: { textDecorationLine: 'line-through' } });
