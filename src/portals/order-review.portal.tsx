import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { OrderReviewContainer } from '@src/screens/order-review/OrderReviewContainer';

const screenName = screenLabels.checkout.review;

export function OrderReview() {
  useScreenTrack({ screenName });
  return (
    <TouchBoundary label={screenName}>
      <OrderReviewContainer />
    </TouchBoundary>
  );
}
