import { preloadScreen } from '@framework/app-shell/router/preload-screen';
import { bootstrapBravixApp } from '@framework/builder/bootstrap';
import { startCrashReporter } from '@platform/crash-reporter';
import { developmentHost } from '@platform/development-host';
import * as geolocation from '@platform/geolocation-sdk';
import { getInitialUrl } from '@platform/links';
import { firstScreen, settled } from '@platform/navigation';
import { keepSplash } from '@platform/splash';
import { version } from '@src/common/constants';
import { logError } from '@src/common/log-error';
import { env } from '@src/environment';
import { TLi18n } from '@src/i18n';
import { routes } from '@src/routes/routes';
import { reducers } from '@src/store/reducers';
import { loadFonts } from '@src/theme/load-fonts';
import { setDefaultNavOptions } from '@src/widgets/frame/navigation';
import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { ScreenLoading } from '@src/widgets/frame/ScreenLoading';
import { defaultTopBar } from '@src/widgets/frame/top-bars';
import { registerToast } from '@src/widgets/sheets/toast';
import { Provider } from 'react-redux';
import { follow } from './follow';
import { integrationContainers } from './integration-containers';
import { sellFromBuilder } from './sell-from-builder';

const { sentryDSN, bravix, radarIO } = env.app;

/** "localhost" in a setting means the developer's machine, which a phone knows by another name. */
const builderUrl = bravix.baseURL.includes('localhost') ? developmentHost : bravix.baseURL;

async function start() {
  // When this fails, the screen asks again and tells of it.
  getInitialUrl()
    .then((url) => preloadScreen(routes, url))
    .catch(() => {});
  // The app can be read in another face.
  await loadFonts().catch(logError);
  const app = await bootstrapBravixApp({
    appId: bravix.appId,
    version,
    remote: { baseURL: builderUrl, headers: { 'Content-Type': 'application/json' } },
    state: { reducers },
    provider: Provider,
    secureItems: async () =>
      (await import('@framework/adapters/commerce-cloud/session-storage')).sessionStorage,
    integrationContainers,
    router: {
      routes,
      externalRoutes: {
        defaultTopBar,
        loadPageSupport: async () => (await import('./page-support')).loadPageSupport(),
      },
      failure: ScreenFailure,
      loading: ScreenLoading,
    },
  });
  // What is pressed on a published screen must count from the first one on.
  sellFromBuilder(app);
  registerToast();
  if (app.store) follow(app.store);
  await firstScreen;
  // It takes a browser longer than drawing a screen to make the first formatter. Here, answers are waited for anyway.
  setTimeout(() => TLi18n.number(0));
  // The first screen needs nothing of it.
  await settled;
  const { onLaunchApp } = await import('./launch');
  await onLaunchApp(app);
}

// Until the launch tasks hide it. By itself it would go with the first drawing, which is empty.
keepSplash().catch(logError);
startCrashReporter({ dsn: sentryDSN, tracesSampleRate: 0.01 });
geolocation.initialize(radarIO.headers.Authorization);
setDefaultNavOptions();
start().catch(logError);
