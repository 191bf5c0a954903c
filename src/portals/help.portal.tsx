import { makeScreen } from '@framework/app-shell/router';
import { screenLabels } from '@src/analytics/screen-labels';
import { HelpComponent } from '@src/screens/account/HelpComponent';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { goBackActionButton } from '@src/widgets/frame/top-bar-buttons';
import { PortalFrame } from './PortalFrame';

export const Help = makeScreen(
  function Help() {
    return (
      <PortalFrame screenName={screenLabels.help}>
        <ScreenWrapper scroll>
          <HelpComponent />
        </ScreenWrapper>
      </PortalFrame>
    );
  },
  { buttons: { leftButtons: goBackActionButton } },
);
