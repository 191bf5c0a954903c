/*
 * Draws a count and a wrapping row of product tiles. The count sets the products loaded so far
 * against the total, such as '24 of 60'.
 */
import { ProductItem } from '@framework/commerce-widgets/products/ProductItem';
import type { DomainProductIndex } from '@framework/domains/search/records';
import { textStyles } from '@src/theme/styles';
import { StyleSheet, Text, View } from 'react-native';

/** The products of a listing, as far as they are here. */
export const Products = ({ products, total }: DomainProductIndex) => (
  <>
    <Text style={textStyles.common}>{`${products.length} of ${total}`}</Text>
    <View style={styles.tiles}>
      {products.map((product) => (
        <ProductItem
          key={product.id}
          {...product}
          hideBrand
          hidePromos
          titleStyle={textStyles.common}
          style={styles.tile}
        />
      ))}
    </View>
  </>
);

/**
 * Two tiles of 48% take 96% of a row, so a third goes to the next one; space-between puts the
 * remaining 4% between the pair.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 20 },
  tile: { width: '48%' },
});
