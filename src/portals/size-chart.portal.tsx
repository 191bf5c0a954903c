import { makeScreen, useRouteData, useRouteParams } from '@framework/app-shell/router';
import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { LoadedProduct } from '@src/screens/product/LoadedProduct';
import { goBackActionButton } from '@src/widgets/frame/top-bar-buttons';
import { SizeChart as Chart } from '@src/widgets/products/size-chart/SizeChart';

const screenName = screenLabels.product.sizeChart;

/** The sizes of the product that the path names. */
export const SizeChart = makeScreen(
  function SizeChart() {
    const { productId = '' } = useRouteParams();
    const { product } = useRouteData();
    useScreenTrack({ screenName });
    return (
      <TouchBoundary label={screenName}>
        <LoadedProduct id={productId} known={product}>
          {(loaded) => <Chart product={loaded} />}
        </LoadedProduct>
      </TouchBoundary>
    );
  },
  { buttons: { leftButtons: goBackActionButton } },
);
