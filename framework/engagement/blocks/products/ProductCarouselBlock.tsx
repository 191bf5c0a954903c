/*
 * Shows products as the slides of a snapping row. One slide width, worked out from the options,
 * the window and the side space of the container, serves the row, its tiles and the loading box,
 * so the three agree.
 */
import { type CarouselFields, SnapRow } from '@framework/engagement/blocks/carousels/SnapRow';
import { sideSpace } from '@framework/engagement/blocks/nesting/card-style';
import { useAppWindow } from '@platform/app-window';
import { memo } from 'react';
import { View } from 'react-native';
import { LoadingProducts } from './LoadingProducts';
import { type ProductTileFields, RenderProduct } from './RenderProduct';
import { type ProductsFields, useProducts } from './use-products';
import { productSlide, tileHeight } from './widths';

type ProductCarouselProps = CarouselFields & ProductsFields & ProductTileFields;

/** Products side by side. */
export const ProductCarouselBlock = memo(function ProductCarouselBlock(props: ProductCarouselProps) {
  const { options, containerStyle } = props;
  const window = useAppWindow();
  const { slideWidth, padding } = productSlide(options, window.width, sideSpace(containerStyle));
  const products = useProducts(props);
  // The container style is put around the loading box here, because the row that otherwise
  // receives it with the props isn't drawn yet.
  if (!products) {
    return (
      <View style={containerStyle}>
        <LoadingProducts height={tileHeight(slideWidth)} />
      </View>
    );
  }
  // The ids serve as keys, so a product should stand in the list only once.
  return (
    <SnapRow
      {...props}
      slideWidth={slideWidth}
      slides={products.map((product) => (
        <RenderProduct
          key={product.productId}
          {...props}
          data={product}
          itemWidth={slideWidth}
          style={{ paddingHorizontal: padding }}
        />
      ))}
    />
  );
});
