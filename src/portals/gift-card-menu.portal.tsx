import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { GiftCardMenu } from '@src/screens/gift-cards/GiftCardMenu';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';

const screenName = screenLabels.giftCard.menu;

export function GiftCardMenuPortal() {
  useScreenTrack({ screenName });
  return (
    <TouchBoundary label={screenName}>
      <ScreenWrapper scroll>
        <GiftCardMenu />
      </ScreenWrapper>
    </TouchBoundary>
  );
}
