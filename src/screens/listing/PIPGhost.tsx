import { ProductTileGhost } from '@framework/product-index/ProductTileGhost';
import { ghostColors } from '@src/theme/palette';
import { Heart } from '@src/widgets/products/Heart';
import { PICTURE_RATIO, useTileWidth } from '@src/widgets/products/tile-size';

/** Below the picture there is room for a name of two lines and a price. */
const TEXTS_HEIGHT = 127;

/** Holds the place of a product. It is as large as the one that comes, so that nothing jumps then. */
export function PIPGhost() {
  const width = useTileWidth();
  const imageHeight = PICTURE_RATIO * width;
  return (
    <ProductTileGhost
      width={width}
      height={imageHeight + TEXTS_HEIGHT}
      imageHeight={imageHeight}
      badge={<Heart />}
      {...ghostColors}
    />
  );
}
