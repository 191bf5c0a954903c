import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { AccountPayment } from '@src/screens/cards/AccountPayment';
import { ForCustomer } from '@src/widgets/sign-in/ForCustomer';

const screenName = screenLabels.account.payments.screen;

export function AccountPaymentScreen() {
  useScreenTrack({ screenName });
  return (
    <TouchBoundary label={screenName}>
      <ForCustomer>
        <AccountPayment />
      </ForCustomer>
    </TouchBoundary>
  );
}
