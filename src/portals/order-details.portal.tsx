/*
 * Shows one order behind ForCustomer, by the id in the route. The view is reported together with
 * the order id, which PortalFrame does not take, so the tracking hook and the touch boundary are
 * used here directly.
 */
import { useRouteParams } from '@framework/app-shell/router';
import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useOrderScreenTrack } from '@src/analytics/screen-tracking';
import { MyOrderDetailsComponent } from '@src/screens/account/orders/MyOrderDetailsComponent';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { ForCustomer } from '@src/widgets/sign-in/ForCustomer';

const screenName = screenLabels.orders.details;

/** The order that the path names. */
export function OrderDetails() {
  // The same id, empty when the path has none, goes to the tracking and to the component.
  const { orderId = '' } = useRouteParams();
  useOrderScreenTrack({ screenName, orderId });
  return (
    <TouchBoundary label={screenName}>
      <ScreenWrapper scroll>
        <ForCustomer>
          <MyOrderDetailsComponent orderId={orderId} />
        </ForCustomer>
      </ScreenWrapper>
    </TouchBoundary>
  );
}
