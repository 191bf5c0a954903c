import { makeScreen } from '@framework/app-shell/router';
import { screenLabels } from '@src/analytics/screen-labels';
import { AccountDelete } from '@src/screens/personal-details/AccountDelete';
import { goBackActionButton } from '@src/widgets/frame/top-bar-buttons';
import { PortalFrame } from './PortalFrame';

export const AccountDeleteScreen = makeScreen(
  function AccountDeleteScreen() {
    return (
      <PortalFrame screenName={screenLabels.account.delete}>
        <AccountDelete />
      </PortalFrame>
    );
  },
  { buttons: { leftButtons: goBackActionButton } },
);
