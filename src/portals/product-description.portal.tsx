/*
 * Shows a product's description, found by the id in the path.
 */
import { useRouteData, useRouteParams } from '@framework/app-shell/router';
import { ProductDescriptionComponent } from '@src/screens/product/description/ProductDescriptionComponent';
import { LoadedProduct } from '@src/screens/product/LoadedProduct';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';

/** All that the shop writes about the product that the path names. */
export function ProductDescription() {
  const { productId = '' } = useRouteParams();
  // A product handed over by the opener is passed on as already known. LoadedProduct gives the
  // product to the function below, which takes just its description.
  const { product } = useRouteData();
  return (
    <ScreenWrapper scroll>
      <LoadedProduct id={productId} known={product}>
        {({ description }) => <ProductDescriptionComponent description={description} />}
      </LoadedProduct>
    </ScreenWrapper>
  );
}
