import { makeScreen } from '@framework/app-shell/router';
import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { NotificationsComponent } from '@src/screens/account/NotificationsComponent';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { goBackActionButton } from '@src/widgets/frame/top-bar-buttons';
import { ForCustomer } from '@src/widgets/sign-in/ForCustomer';

const screenName = screenLabels.notifications;

export const Notifications = makeScreen(
  function Notifications() {
    useScreenTrack({ screenName });
    return (
      <TouchBoundary label={screenName}>
        <ScreenWrapper>
          <ForCustomer>
            <NotificationsComponent />
          </ForCustomer>
        </ScreenWrapper>
      </TouchBoundary>
    );
  },
  { buttons: { leftButtons: goBackActionButton } },
);
