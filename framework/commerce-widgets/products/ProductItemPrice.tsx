/*
 * Sets a product's price in the type of a tile, in a row of its own, unless the caller draws it.
 * `Price` does the formatting and decides whether there is a reduction.
 */
import { types, weights } from '@framework/components/theme';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Price, type PriceProps } from './Price';

/**
 * The order isn't left to the caller: a tile puts the original price first.
 */
export interface ProductItemPriceProps extends Omit<PriceProps, 'originalPriceFirst'> {
  renderPrice?: () => ReactNode;
}

export function ProductItemPrice({
  priceStyle,
  salePriceStyle,
  originalPriceStyle,
  renderPrice,
  ...prices
}: ProductItemPriceProps) {
  if (renderPrice) return renderPrice();
  // In each list the caller's style is last and so wins over the theme and the tile.
  return (
    <View style={styles.row}>
      <Price
        price={prices.price}
        originalPrice={prices.originalPrice}
        originalPriceFirst
        priceStyle={[types.small, weights.medium, priceStyle]}
        salePriceStyle={[types.small, weights.medium, styles.sale, salePriceStyle]}
        originalPriceStyle={[types.small, weights.regular, styles.original, originalPriceStyle]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', marginBottom: 7 },
  sale: { marginLeft: 7 },
  original: { color: '#ccc' },
});
