/*
 * Shows the gift card purchase screen, for a physical card or not as the route data says. The
 * visit key is the React key, so a new one remounts the screen with fresh state.
 */
import { useRouteData } from '@framework/app-shell/router';
import { useVisitKey } from '@framework/commerce/customer-changes';
import { screenLabels } from '@src/analytics/screen-labels';
import { BuyGiftCard } from '@src/screens/gift-cards/BuyGiftCard';
import { PortalFrame } from './PortalFrame';

export function BuyGiftCardPortal() {
  const { isPhysicalGiftCard } = useRouteData();
  return (
    <PortalFrame screenName={screenLabels.giftCard.buy}>
      <BuyGiftCard key={useVisitKey()} isPhysicalGiftCard={Boolean(isPhysicalGiftCard)} />
    </PortalFrame>
  );
}
