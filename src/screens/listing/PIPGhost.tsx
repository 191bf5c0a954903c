import { ProductTileGhost } from '@framework/product-index/ProductTileGhost';
import { ghostColors } from '@src/theme/palette';
import { Heart } from '@src/widgets/products/Heart';
import { leastTileHeight, PICTURE_RATIO, useTileWidth } from '@src/widgets/products/tile-size';

/** Holds the place of a product. It is as large as most that come, so that nothing jumps then. */
export function PIPGhost() {
  const width = useTileWidth();
  return (
    <ProductTileGhost
      width={width}
      height={leastTileHeight(width, 2)}
      imageHeight={PICTURE_RATIO * width}
      badge={<Heart />}
      {...ghostColors}
    />
  );
}
