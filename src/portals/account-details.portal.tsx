/*
 * Shows the customer's details page, with an optional notice above it that comes from the route
 * data. PageWithLists surrounds both, so the wrapper is not asked to scroll here.
 */
import { useRouteData } from '@framework/app-shell/router';
import { PageWithLists } from '@framework/components/scrolling/PageWithLists';
import { screenLabels } from '@src/analytics/screen-labels';
import { DetailsPage } from '@src/screens/account/DetailsPage';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { Notification } from '@src/widgets/sheets/Notification';
import { ForCustomer } from '@src/widgets/sign-in/ForCustomer';
import { PortalFrame } from './PortalFrame';

/** Its opener may have something to say, such as that a change has been saved. */
export function AccountDetailsScreen() {
  // The notice stands outside ForCustomer, so it does not depend on what that component decides to
  // show.
  const { notification } = useRouteData();
  return (
    <PortalFrame screenName={screenLabels.account.details}>
      <ScreenWrapper>
        <PageWithLists>
          {notification && <Notification type={notification.type}>{notification.message}</Notification>}
          <ForCustomer>
            <DetailsPage />
          </ForCustomer>
        </PageWithLists>
      </ScreenWrapper>
    </PortalFrame>
  );
}
