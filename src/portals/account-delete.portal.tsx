import { makeScreen } from '@framework/app-shell/router';
import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { AccountDelete } from '@src/screens/personal-details/AccountDelete';
import { goBackActionButton } from '@src/widgets/frame/top-bar-buttons';

const screenName = screenLabels.account.delete;

export const AccountDeleteScreen = makeScreen(
  function AccountDeleteScreen() {
    useScreenTrack({ screenName });
    return (
      <TouchBoundary label={screenName}>
        <AccountDelete />
      </TouchBoundary>
    );
  },
  { buttons: { leftButtons: goBackActionButton } },
);
