import { gridRows } from '@framework/components/grid-rows';
import { useRoom } from '@framework/engagement/blocks/nesting/use-room';
import type { BlockProps } from '@framework/engagement/blocks/props';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingProducts } from './LoadingProducts';
import { type ProductTileFields, RenderProduct } from './RenderProduct';
import { type ProductsFields, useProducts } from './use-products';
import { tileHeight } from './widths';

interface GridWallProps extends BlockProps, ProductsFields, ProductTileFields {
  options?: { spaceBetweenHorizontal?: number; spaceBetweenVertical?: number };
}

/** Products, two to a row. */
export const GridWallBlock = memo(function GridWallBlock(props: GridWallProps) {
  const { spaceBetweenHorizontal: gap = 0, spaceBetweenVertical: marginBottom } = props.options ?? {};
  const width = Math.round((useRoom(props) - gap) / 2);
  const products = useProducts(props);
  if (!products) return <LoadingProducts height={tileHeight(width)} />;
  return (
    <View style={props.containerStyle}>
      {gridRows(products, { columns: 2 }).map((row) => (
        <View key={row[0]?.index} style={[styles.row, { columnGap: gap, marginBottom }]}>
          {row.map(({ item, index }, column) => (
            <RenderProduct
              key={index}
              {...props}
              data={item}
              itemWidth={width}
              // The two may have been rounded up.
              style={[styles.tile, column === 1 && { width: width - 1 }]}
            />
          ))}
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // A browser's scroll bar may take some of the room.
  tile: { flexShrink: 1 },
});
