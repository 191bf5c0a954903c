/*
 * Translates a config with named screens into the one call that `TLAppBeta.bootstrap` takes. The
 * root's id and options go into variables of the history module, and the layout's paths and legacy
 * routes into the injector, all before the app is started.
 */
import type { LegacyAppConfig } from '@framework/app-shell/legacy/config';
import { setRootStackId, setRootStackOptions } from '@framework/app-shell/router/history';
import { TLAppBeta } from '@framework/app-shell/tl-app-beta';
import { Injector } from '@framework/injector';
import { type Options, onLaunched, setDefaultOptions } from '@platform/navigation';
import { drawerToWebShell } from './drawers';
import { LEGACY_PATH_MAP } from './layout-to-path';
import { LEGACY_ROUTES, layoutComponentsToRoutes } from './routes';

export const applyDefaultOptions = (options?: Options): void => {
  if (options) onLaunched(() => setDefaultOptions(options));
};

/** Runs an app whose screens know each other by their names on the router. */
export const TLLegacyShim = {
  async bootstrap(config: LegacyAppConfig): Promise<TLAppBeta> {
    const { root, remote, version, analytics, hydrate, serverSide, router } = config;
    const { initialState, reducers, cachedData, uncachedData, storeMiddleware: middleware } = config;
    applyDefaultOptions(config.defaultOptions);
    // Undefined falls back to the setters' defaults, 'ROOT' and no options. The history reads both
    // when it builds the root, so they have to be set by then.
    setRootStackId(config.bottomTabsId);
    setRootStackOptions(config.bottomTabsOptions);
    const { paths, legacyRoutes, routes } = layoutComponentsToRoutes(config);
    Injector.provide({ provide: LEGACY_PATH_MAP, useValue: paths });
    Injector.provide({ provide: LEGACY_ROUTES, useValue: legacyRoutes });
    // The router's own routes stand ahead of those made from the layout, and fields of
    // `config.webShell` win over the drawer's.
    return TLAppBeta.bootstrap({
      root,
      remote,
      version,
      analytics,
      hydrate,
      ...(serverSide !== undefined && { serverSide }),
      router: {
        ...router,
        routes: [...(router?.routes ?? []), ...routes],
        basename: router?.basename ?? config.webBasename,
      },
      webShell: { ...drawerToWebShell(legacyRoutes, config.drawer), ...config.webShell },
      state: { initialState, reducers, cachedData, uncachedData, middleware },
    });
  },
};
