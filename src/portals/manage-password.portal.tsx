import { makeScreen } from '@framework/app-shell/router';
import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { ManagePasswordComponent } from '@src/screens/personal-details/ManagePasswordComponent';
import { goBackActionButton } from '@src/widgets/frame/top-bar-buttons';
import { ForCustomer } from '@src/widgets/sign-in/ForCustomer';

const screenName = screenLabels.account.password;

export const ManagePassword = makeScreen(
  function ManagePassword() {
    useScreenTrack({ screenName });
    return (
      <TouchBoundary label={screenName}>
        <ForCustomer>
          <ManagePasswordComponent />
        </ForCustomer>
      </TouchBoundary>
    );
  },
  { buttons: { leftButtons: goBackActionButton } },
);
