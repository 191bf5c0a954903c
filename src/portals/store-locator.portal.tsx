import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { keys, TLi18n } from '@src/i18n';
import { StoreLocator } from '@src/screens/stores/StoreLocator';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { TopBar } from '@src/widgets/frame/TopBar';

const screenName = screenLabels.store.locator;

export function StoreLocatorScreen() {
  useScreenTrack({ screenName });
  return (
    <TouchBoundary label={screenName}>
      <ScreenWrapper
        needInSafeArea
        fixedComponentTop={<TopBar>{TLi18n.string(keys.screenTitles.findStore)}</TopBar>}
      >
        <StoreLocator />
      </ScreenWrapper>
    </TouchBoundary>
  );
}
