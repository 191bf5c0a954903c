import { makeScreen } from '@framework/app-shell/router';
import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { HelpComponent } from '@src/screens/account/HelpComponent';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { goBackActionButton } from '@src/widgets/frame/top-bar-buttons';

const screenName = screenLabels.help;

export const Help = makeScreen(
  function Help() {
    useScreenTrack({ screenName });
    return (
      <TouchBoundary label={screenName}>
        <ScreenWrapper scroll>
          <HelpComponent />
        </ScreenWrapper>
      </TouchBoundary>
    );
  },
  { buttons: { leftButtons: goBackActionButton } },
);
