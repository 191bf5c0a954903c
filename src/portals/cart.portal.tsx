/*
 * Shows the bag in its tracked frame; without the mini cart flag in the route data it is the full
 * one.
 */
import { useRouteData } from '@framework/app-shell/router';
import { screenLabels } from '@src/analytics/screen-labels';
import { Bag } from '@src/screens/bag/Bag';
import { PortalFrame } from './PortalFrame';

export function CartPortal() {
  const { isMiniCart } = useRouteData();
  return (
    <PortalFrame screenName={screenLabels.cart}>
      <Bag isMiniCart={Boolean(isMiniCart)} />
    </PortalFrame>
  );
}
