import { useRouteData, useRouteParams } from '@framework/app-shell/router';
import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { keys, TLi18n } from '@src/i18n';
import { StoreDetails } from '@src/screens/stores/details/StoreDetails';
import { StoreOfLink } from '@src/screens/stores/details/StoreOfLink';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { TopBar } from '@src/widgets/frame/TopBar';

const screenName = screenLabels.store.details;

/** The store that the opener hands over, else the one that the path names. */
export function StoreDetailsScreen() {
  const { storeId = '' } = useRouteParams();
  const { store } = useRouteData();
  useScreenTrack({ screenName });
  return (
    <TouchBoundary label={screenName}>
      <ScreenWrapper
        needInSafeArea
        fixedComponentTop={<TopBar>{TLi18n.string(keys.screenTitles.findStore)}</TopBar>}
      >
        {store ? <StoreDetails store={store} /> : <StoreOfLink storeId={storeId} />}
      </ScreenWrapper>
    </TouchBoundary>
  );
}
