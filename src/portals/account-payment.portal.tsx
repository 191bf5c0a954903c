/*
 * Shows the account's payment screen behind ForCustomer, inside the frame that reports the view
 * under the payments label.
 */
import { screenLabels } from '@src/analytics/screen-labels';
import { AccountPayment } from '@src/screens/cards/AccountPayment';
import { ForCustomer } from '@src/widgets/sign-in/ForCustomer';
import { PortalFrame } from './PortalFrame';

export function AccountPaymentScreen() {
  return (
    <PortalFrame screenName={screenLabels.account.payments.screen}>
      <ForCustomer>
        <AccountPayment />
      </ForCustomer>
    </PortalFrame>
  );
}
