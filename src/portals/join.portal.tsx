/*
 * Shows the screen for joining, and tells it whether success leads to the wishlist. Just a literal
 * true in the route data counts.
 */
import { useRouteData } from '@framework/app-shell/router';
import { screenLabels } from '@src/analytics/screen-labels';
import { JoinScreen } from '@src/screens/sign-in/JoinScreen';
import { PortalFrame } from './PortalFrame';

export function Join() {
  const { successRedirectToWishList } = useRouteData();
  return (
    <PortalFrame screenName={screenLabels.account.join}>
      <JoinScreen successRedirectToWishList={successRedirectToWishList === true} />
    </PortalFrame>
  );
}
