import { useRouteParams } from '@framework/app-shell/router';
import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { AddPayment } from '@src/screens/cards/AddPayment';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { ForCustomer } from '@src/widgets/sign-in/ForCustomer';

const screenName = screenLabels.account.payments.add;

export function AccountAddPayment() {
  const { paymentId = '' } = useRouteParams();
  useScreenTrack({ screenName });
  return (
    <TouchBoundary label={screenName}>
      <ScreenWrapper scroll keyboardAvoidingViewProps={{ keyboardVerticalOffset: 100 }}>
        <ForCustomer>
          <AddPayment id={paymentId} />
        </ForCustomer>
      </ScreenWrapper>
    </TouchBoundary>
  );
}
