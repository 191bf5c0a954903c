import type { TLAppBeta } from '@framework/app-shell';
import { setUserProperty } from '@platform/analytics-sdk';
import { trackOnce } from '@platform/geolocation-sdk';
import { quiet } from '@platform/navigation';
import * as social from '@platform/social-sdk';
import { hideSplash } from '@platform/splash';
import { GA4_PARAM_APP_MARKET } from '@src/analytics/app-analytics';
import { requestDataTrackingPermission, requestNotificationPermission } from '@src/common/device-permissions';
import { logError } from '@src/common/log-error';
import { env } from '@src/environment';
import { getCurrentRegion } from '@src/environment/regions';
import { accountSelectors } from '@src/store/account/selectors';
import { fetchSiteData, readShopper } from '@src/store/account/thunks';
import { fetchCart, lookAtBag } from '@src/store/cart/thunks';
import { fetchBestSellers, fetchNewIn } from '@src/store/catalogue/thunks';
import type { AppStoreState } from '@src/store/reducers';
import { followAfterSleep, followOtherBags } from './follow-windows';
import { startLeanplum } from './marketing';
import { loadNextScreens } from './next-screens';
import { initializeSDK } from './social';

// For a window that is told of another shopper before it comes to its launch tasks. They need the same code.
export { followShopper } from './follow-windows';

/** What is done once, right after the app has started. A step that fails skips those that follow it. */
export async function onLaunchApp(app: TLAppBeta): Promise<TLAppBeta> {
  hideSplash().catch(logError);
  startLeanplum().catch(logError);
  quiet.then(loadNextScreens).catch(logError);
  if (!app.store) return app;
  const { dispatch, getState } = app.store;
  followOtherBags();
  followAfterSleep(app.store);
  social.initialize(env.app.curalate.facebook.appId);
  try {
    setUserProperty(GA4_PARAM_APP_MARKET, getCurrentRegion().toUpperCase()).catch(logError);
    await requestNotificationPermission();
    const canTrack = await requestDataTrackingPermission();
    trackOnce().catch(logError);
    // Who was here before has it already.
    await fetchCart(dispatch, { noNewRequest: true });
    await fetchSiteData(dispatch);
    await fetchBestSellers(dispatch);
    await fetchNewIn(dispatch);
    await readShopper(dispatch);
    // What was sent right before a reload may have arrived since.
    lookAtBag();
    initializeSDK(canTrack, () => accountSelectors.value(getState() as AppStoreState));
  } catch (error) {
    console.log(`[LAUNCH APP] ERROR AT UPDATE SESSION TOKEN: ${error}`);
  }
  return app;
}
