/*
 * Shows the outfit finder within the safe area, without view tracking.
 */
import { FindYourStyle } from '@src/screens/outfits/FindYourStyle';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';

export function MixNMatchPortal() {
  return (
    <ScreenWrapper needInSafeArea>
      <FindYourStyle />
    </ScreenWrapper>
  );
}
