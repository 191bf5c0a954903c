import { makeScreen, useRouteParams } from '@framework/app-shell/router';
import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { Reviews as ReviewsScreen } from '@src/screens/reviews/Reviews';
import { NotFound } from '@src/widgets/frame/NotFound';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { goBackActionButton } from '@src/widgets/frame/top-bar-buttons';

/** The reviews of the product that the path names. */
export const Reviews = makeScreen(
  function Reviews() {
    const { productId } = useRouteParams();
    const screenName = productId ? screenLabels.reviews.screen : screenLabels.reviews.notFound;
    useScreenTrack({ screenName });
    return (
      <TouchBoundary label={screenName}>
        {productId ? (
          <ScreenWrapper scroll>
            <ReviewsScreen productId={productId} />
          </ScreenWrapper>
        ) : (
          <NotFound />
        )}
      </TouchBoundary>
    );
  },
  { buttons: { leftButtons: goBackActionButton } },
);
