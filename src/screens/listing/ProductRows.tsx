import type { CommerceProduct } from '@framework/commerce/records';
import { getChunksReducer } from '@src/common';
import { palette } from '@src/theme';
import { memo, type ReactElement, useMemo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ProductTile, type ProductTileProps } from './ProductTile';
import { useTileWidth } from './use-tile-width';

type Handlers = Pick<ProductTileProps, 'onProductPress' | 'onWishlistPress'>;

interface ProductRowProps extends Handlers {
  products: readonly CommerceProduct[];
  width: number;
}

const ProductRow = memo(function ProductRow({ products, ...tileProps }: ProductRowProps) {
  return (
    <View style={styles.row}>
      {products.map((product) => (
        <ProductTile key={product.id} product={product} {...tileProps} />
      ))}
    </View>
  );
});

export interface ProductRowsProps extends Handlers {
  products: readonly CommerceProduct[];
  header: ReactElement | undefined;
  footer: ReactElement | undefined;
}

/** The products of a listing, two by two. */
export function ProductRows({ products, header, footer, ...handlers }: ProductRowsProps) {
  const width = useTileWidth();
  const rows = useMemo(() => products.reduce<CommerceProduct[][]>(getChunksReducer(), []), [products]);
  return (
    <FlatList
      data={rows}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <ProductRow products={item} width={width} {...handlers} />}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      // A row or two at a time: what is drawn in one go holds up the finger that scrolls.
      initialNumToRender={2}
      maxToRenderPerBatch={1}
      windowSize={5}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: palette.systemBackgroundPrimary },
  row: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 40 },
});
