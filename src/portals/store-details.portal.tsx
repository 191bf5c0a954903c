import { useRouteData, useRouteParams } from '@framework/app-shell/router';
import { screenLabels } from '@src/analytics/screen-labels';
import { StoreDetails } from '@src/screens/stores/details/StoreDetails';
import { StoreOfLink } from '@src/screens/stores/details/StoreOfLink';
import { StoreHeader } from '@src/screens/stores/StoreHeader';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { PortalFrame } from './PortalFrame';

/** The store that the opener hands over, else the one that the path names. */
export function StoreDetailsScreen() {
  const { storeId = '' } = useRouteParams();
  const { store } = useRouteData();
  return (
    <PortalFrame screenName={screenLabels.store.details}>
      <ScreenWrapper needInSafeArea fixedComponentTop={<StoreHeader />}>
        {store ? <StoreDetails store={store} /> : <StoreOfLink storeId={storeId} />}
      </ScreenWrapper>
    </PortalFrame>
  );
}
