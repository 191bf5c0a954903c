import { screenLabels } from '@src/analytics/screen-labels';
import { keys, TLi18n } from '@src/i18n';
import { StoreLocator } from '@src/screens/stores/StoreLocator';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { TopBar } from '@src/widgets/frame/TopBar';
import { PortalFrame } from './PortalFrame';

export function StoreLocatorScreen() {
  return (
    <PortalFrame screenName={screenLabels.store.locator}>
      <ScreenWrapper
        needInSafeArea
        fixedComponentTop={<TopBar>{TLi18n.string(keys.screenTitles.findStore)}</TopBar>}
      >
        <StoreLocator />
      </ScreenWrapper>
    </PortalFrame>
  );
}
