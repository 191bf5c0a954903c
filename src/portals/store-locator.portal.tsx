import { screenLabels } from '@src/analytics/screen-labels';
import { StoreHeader } from '@src/screens/stores/StoreHeader';
import { StoreLocator } from '@src/screens/stores/StoreLocator';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { PortalFrame } from './PortalFrame';

export function StoreLocatorScreen() {
  return (
    <PortalFrame screenName={screenLabels.store.locator}>
      <ScreenWrapper needInSafeArea fixedComponentTop={<StoreHeader />}>
        <StoreLocator />
      </ScreenWrapper>
    </PortalFrame>
  );
}
