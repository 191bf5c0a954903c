/*
 * Mounts the order review in the frame that reports its view under a checkout label.
 */
import { screenLabels } from '@src/analytics/screen-labels';
import { OrderReviewContainer } from '@src/screens/order-review/OrderReviewContainer';
import { PortalFrame } from './PortalFrame';

export function OrderReview() {
  return (
    <PortalFrame screenName={screenLabels.checkout.review}>
      <OrderReviewContainer />
    </PortalFrame>
  );
}
