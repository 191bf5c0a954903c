import { makeScreen } from '@framework/app-shell/router';
import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { AccountDelete } from '@src/screens/personal-details/AccountDelete';
import { goBackActionButton } from '@src/widgets/frame/top-bar-buttons';
import { ForCustomer } from '@src/widgets/sign-in/ForCustomer';

const screenName = screenLabels.account.delete;

export const AccountDeleteScreen = makeScreen(
  function AccountDeleteScreen() {
    useScreenTrack({ screenName });
    return (
      <TouchBoundary label={screenName}>
        <ForCustomer>
          <AccountDelete />
        </ForCustomer>
      </TouchBoundary>
    );
  },
  { buttons: { leftButtons: goBackActionButton } },
);
