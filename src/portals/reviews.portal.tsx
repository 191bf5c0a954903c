/*
 * Shows a product's reviews, or a not-found view when the path has no product id.
 */
import { useRouteParams } from '@framework/app-shell/router';
import { screenLabels } from '@src/analytics/screen-labels';
import { Reviews as ReviewsScreen } from '@src/screens/reviews/Reviews';
import { NotFound } from '@src/widgets/frame/NotFound';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { PortalFrame } from './PortalFrame';

/** The reviews of the product that the path names. */
export function Reviews() {
  const { productId } = useRouteParams();
  // The same test picks the label and the content, so tracking tells the two apart. An empty id
  // counts as missing too.
  const screenName = productId ? screenLabels.reviews.screen : screenLabels.reviews.notFound;
  return (
    <PortalFrame screenName={screenName}>
      {productId ? (
        <ScreenWrapper scroll>
          <ReviewsScreen productId={productId} />
        </ScreenWrapper>
      ) : (
        <NotFound />
      )}
    </PortalFrame>
  );
}
