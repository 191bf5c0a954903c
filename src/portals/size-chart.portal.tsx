import { useRouteData, useRouteParams } from '@framework/app-shell/router';
import { screenLabels } from '@src/analytics/screen-labels';
import { LoadedProduct } from '@src/screens/product/LoadedProduct';
import { SizeChart as Chart } from '@src/widgets/products/size-chart/SizeChart';
import { PortalFrame } from './PortalFrame';

/** The sizes of the product that the path names. */
export function SizeChart() {
  const { productId = '' } = useRouteParams();
  const { product } = useRouteData();
  return (
    <PortalFrame screenName={screenLabels.product.sizeChart}>
      <LoadedProduct id={productId} known={product}>
        {(loaded) => <Chart product={loaded} />}
      </LoadedProduct>
    </PortalFrame>
  );
}
