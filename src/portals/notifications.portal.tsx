import { makeScreen } from '@framework/app-shell/router';
import { screenLabels } from '@src/analytics/screen-labels';
import { NotificationsComponent } from '@src/screens/account/NotificationsComponent';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { goBackActionButton } from '@src/widgets/frame/top-bar-buttons';
import { ForCustomer } from '@src/widgets/sign-in/ForCustomer';
import { PortalFrame } from './PortalFrame';

export const Notifications = makeScreen(
  function Notifications() {
    return (
      <PortalFrame screenName={screenLabels.notifications}>
        <ScreenWrapper scroll>
          <ForCustomer>
            <NotificationsComponent />
          </ForCustomer>
        </ScreenWrapper>
      </PortalFrame>
    );
  },
  { buttons: { leftButtons: goBackActionButton } },
);
