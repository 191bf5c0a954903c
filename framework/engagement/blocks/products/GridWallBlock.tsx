/*
 * Shows products as tiles of equal width, two to a row. The width comes from the room less the
 * space between the two, and also sets the height of the loading box that stands there until the
 * products have come.
 */
import { TileRows, type TileSpaces } from '@framework/engagement/blocks/grids/TileRows';
import { useRoom } from '@framework/engagement/blocks/nesting/use-room';
import type { BlockProps } from '@framework/engagement/blocks/props';
import { memo } from 'react';
import { View } from 'react-native';
import { LoadingProducts } from './LoadingProducts';
import { type ProductTileFields, RenderProduct } from './RenderProduct';
import { type ProductsFields, useProducts } from './use-products';
import { tileHeight } from './widths';

interface GridWallProps extends BlockProps, ProductsFields, ProductTileFields {
  options?: TileSpaces;
}

/** Products, two to a row. */
export const GridWallBlock = memo(function GridWallBlock(props: GridWallProps) {
  const { options, containerStyle } = props;
  // With a room of 344 and a space of 9 this rounds 167.5 up to 168. Two such tiles would be one
  // point too wide, so the last may only have 167.
  const width = Math.round((useRoom(props) - (options?.spaceBetweenHorizontal ?? 0)) / 2);
  const products = useProducts(props);
  // An empty list isn't loading: it goes on to a wall without tiles.
  if (!products) return <LoadingProducts height={tileHeight(width)} />;
  return (
    <View style={containerStyle}>
      <TileRows
        items={products}
        // The two may have been rounded up.
        lastWidth={width - 1}
        spaces={options}
        renderTile={(product, style) => (
          <RenderProduct {...props} data={product} itemWidth={width} style={style} />
        )}
      />
    </View>
  );
});
