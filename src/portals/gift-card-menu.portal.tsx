/*
 * Shows the gift card menu in a scrolling wrapper, inside the frame that reports the view under
 * the menu's label.
 */
import { screenLabels } from '@src/analytics/screen-labels';
import { GiftCardMenu } from '@src/screens/gift-cards/GiftCardMenu';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { PortalFrame } from './PortalFrame';

export function GiftCardMenuPortal() {
  return (
    <PortalFrame screenName={screenLabels.giftCard.menu}>
      <ScreenWrapper scroll>
        <GiftCardMenu />
      </ScreenWrapper>
    </PortalFrame>
  );
}
