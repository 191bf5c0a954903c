/*
 * Shows the password form behind ForCustomer. The frame is outside, so the view is reported
 * whatever ForCustomer shows.
 */
import { screenLabels } from '@src/analytics/screen-labels';
import { ManagePasswordComponent } from '@src/screens/personal-details/ManagePasswordComponent';
import { ForCustomer } from '@src/widgets/sign-in/ForCustomer';
import { PortalFrame } from './PortalFrame';

export function ManagePassword() {
  return (
    <PortalFrame screenName={screenLabels.account.password}>
      <ForCustomer>
        <ManagePasswordComponent />
      </ForCustomer>
    </PortalFrame>
  );
}
