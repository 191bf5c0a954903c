/*
 * Shows the notification settings component behind ForCustomer in a scrolling wrapper. The frame
 * is outermost, so the view is reported whatever ForCustomer shows.
 */
import { screenLabels } from '@src/analytics/screen-labels';
import { NotificationsComponent } from '@src/screens/account/NotificationsComponent';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { ForCustomer } from '@src/widgets/sign-in/ForCustomer';
import { PortalFrame } from './PortalFrame';

export function Notifications() {
  return (
    <PortalFrame screenName={screenLabels.notifications}>
      <ScreenWrapper scroll>
        <ForCustomer>
          <NotificationsComponent />
        </ForCustomer>
      </ScreenWrapper>
    </PortalFrame>
  );
}
