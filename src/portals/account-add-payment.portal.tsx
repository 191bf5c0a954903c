/*
 * Puts the payment form in a scrolling wrapper behind ForCustomer, and hands it the payment id
 * from the route.
 */
import { useRouteParams } from '@framework/app-shell/router';
import { screenLabels } from '@src/analytics/screen-labels';
import { AddPayment } from '@src/screens/cards/AddPayment';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { ForCustomer } from '@src/widgets/sign-in/ForCustomer';
import { PortalFrame } from './PortalFrame';

export function AccountAddPayment() {
  // Without the parameter the form gets an empty string, not undefined.
  const { paymentId = '' } = useRouteParams();
  return (
    <PortalFrame screenName={screenLabels.account.payments.add}>
      <ScreenWrapper scroll>
        <ForCustomer>
          <AddPayment id={paymentId} />
        </ForCustomer>
      </ScreenWrapper>
    </PortalFrame>
  );
}
