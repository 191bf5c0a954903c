/*
 * Shows the help content in a scrolling wrapper, inside the frame that reports the view under the
 * help label.
 */
import { screenLabels } from '@src/analytics/screen-labels';
import { HelpComponent } from '@src/screens/account/HelpComponent';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { PortalFrame } from './PortalFrame';

export function Help() {
  return (
    <PortalFrame screenName={screenLabels.help}>
      <ScreenWrapper scroll>
        <HelpComponent />
      </ScreenWrapper>
    </PortalFrame>
  );
}
