import { useRouteData } from '@framework/app-shell/router';
import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { BuyGiftCard } from '@src/screens/gift-cards/BuyGiftCard';

const screenName = screenLabels.giftCard.buy;

export function BuyGiftCardPortal() {
  const { isPhysicalGiftCard } = useRouteData();
  useScreenTrack({ screenName });
  return (
    <TouchBoundary label={screenName}>
      <BuyGiftCard isPhysicalGiftCard={Boolean(isPhysicalGiftCard)} />
    </TouchBoundary>
  );
}
