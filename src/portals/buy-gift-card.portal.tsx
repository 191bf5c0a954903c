import { useRouteData } from '@framework/app-shell/router';
import { screenLabels } from '@src/analytics/screen-labels';
import { BuyGiftCard } from '@src/screens/gift-cards/BuyGiftCard';
import { PortalFrame } from './PortalFrame';

export function BuyGiftCardPortal() {
  const { isPhysicalGiftCard } = useRouteData();
  return (
    <PortalFrame screenName={screenLabels.giftCard.buy}>
      <BuyGiftCard isPhysicalGiftCard={Boolean(isPhysicalGiftCard)} />
    </PortalFrame>
  );
}
