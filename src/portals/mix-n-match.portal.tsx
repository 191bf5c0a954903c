import { makeScreen } from '@framework/app-shell/router';
import { FindYourStyle } from '@src/screens/outfits/FindYourStyle';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { goBackActionButton } from '@src/widgets/frame/top-bar-buttons';

export const MixNMatchPortal = makeScreen(
  function MixNMatch() {
    return (
      <ScreenWrapper needInSafeArea>
        <FindYourStyle />
      </ScreenWrapper>
    );
  },
  { buttons: { leftButtons: goBackActionButton } },
);
