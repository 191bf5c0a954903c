import { makeScreen } from '@framework/app-shell/router';
import { screenLabels } from '@src/analytics/screen-labels';
import { ManagePasswordComponent } from '@src/screens/personal-details/ManagePasswordComponent';
import { goBackActionButton } from '@src/widgets/frame/top-bar-buttons';
import { ForCustomer } from '@src/widgets/sign-in/ForCustomer';
import { PortalFrame } from './PortalFrame';

export const ManagePassword = makeScreen(
  function ManagePassword() {
    return (
      <PortalFrame screenName={screenLabels.account.password}>
        <ForCustomer>
          <ManagePasswordComponent />
        </ForCustomer>
      </PortalFrame>
    );
  },
  { buttons: { leftButtons: goBackActionButton } },
);
