import type { CommerceProduct } from '@framework/commerce/records';
import { Grid } from '@framework/components/scrolling/Grid';
import { palette } from '@src/theme';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { ProductTile, type ProductTileProps } from './ProductTile';
import { leastTileHeight, useTileWidth } from './tile-size';

export interface ProductRowsProps extends Pick<ProductTileProps, 'onProductPress' | 'onWishlistPress'> {
  products: readonly CommerceProduct[];
  header?: ReactElement;
  footer?: ReactElement;
}

/** The products of a listing, two by two. */
export function ProductRows({ products, header, footer, ...handlers }: ProductRowsProps) {
  const width = useTileWidth();
  return (
    <Grid
      data={products}
      renderItem={({ item, index }) => (
        <ProductTile
          product={item}
          width={width}
          neighbour={products[index % 2 === 0 ? index + 1 : index - 1]?.title}
          {...handlers}
        />
      )}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      // A row or two at a time: what is drawn in one go holds up the finger that scrolls.
      initialNumToRender={2}
      maxToRenderPerBatch={1}
      windowSize={5}
      style={styles.list}
      // What stands below the rows doesn't move down while they are drawn.
      gridContainerStyle={{ minHeight: Math.ceil(products.length / 2) * leastTileHeight(width) }}
      ListFooterComponentStyle={styles.footer}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: palette.systemBackgroundPrimary },
  footer: { marginTop: 'auto' },
});
