import { type AppConfig, TLAppBeta } from '@framework/app-shell';
import { NAVIGATOR_TOKEN, type Route } from '@framework/app-shell/router';
import type { RouterOptions } from '@framework/app-shell/router/router';
import { createHandler, matches } from '@framework/cellary';
import { DownloadManager } from '@framework/downloads/download-manager';
import { Injector } from '@framework/injector';
import { TLNetwork } from '@framework/network';
import { HostAction, RouterBack, RouterOpen, RouterPop, RouterReplace } from './actions';
import { runExternalAction } from './external-actions';
import { loadPublishedRoutes, NoScreen, type PageOptions } from './published-routes';
import { AppBuilderService } from './service/app-builder-service';
import type { AppSources } from './sources/get-data-sources';
import { APP_BUILDER_TOKEN, APP_SOURCES_TOKEN, SCRIPT_LIBRARIES_TOKEN } from './tokens';

const navigator = () => Injector.require(NAVIGATOR_TOKEN);

/** What a published screen asks for can fail. Nobody waits for it, so it is noted here. */
async function attempt(run: () => unknown) {
  try {
    await run();
  } catch (error) {
    console.warn('A screen asked for something that failed', error);
  }
}

const handlers = [
  createHandler(matches(RouterOpen), ({ payload }) => attempt(() => navigator().open(payload.href))),
  createHandler(matches(RouterReplace), ({ payload }) => attempt(() => navigator().replace(payload.href))),
  createHandler(matches(RouterBack), () => attempt(() => navigator().goBack())),
  createHandler(matches(RouterPop), () => attempt(() => navigator().pop())),
  createHandler(matches(HostAction), ({ payload }) =>
    attempt(() => runExternalAction(payload.actionName, ...payload.parameters)),
  ),
];

/** An entry that only holds the settings of a published screen becomes a screen that shows nothing. */
function nativeRoute(route: Route): Route {
  if ('children' in route) return { ...route, children: route.children?.map(nativeRoute) };
  const opensSomething = 'component' in route || 'loadComponent' in route || 'redirect' in route;
  return opensSomething ? route : { ...route, component: NoScreen };
}

/** How an app shows what its editors publish. */
export interface ExternalRouteOptions extends PageOptions {
  /** Names a set of screens other than the published one, such as the drafts. */
  environmentId?: string;
  /** What the app itself has for published screens, asked for when the first of them opens. */
  loadSources?: () => Promise<AppSources>;
  /** What their scripts can use of the app, asked for when the first of them runs. */
  loadLibraries?: () => Promise<object>;
}

export interface BravixAppConfig extends Omit<AppConfig, 'router'> {
  appId: string;
  router?: Omit<RouterOptions, 'externalRoutes'> & { externalRoutes?: ExternalRouteOptions };
}

/** Starts an app whose screens may come from the builder. */
export function bootstrapBravixApp({ router = {}, ...config }: BravixAppConfig): Promise<TLAppBeta> {
  const { environmentId, loadSources, loadLibraries, ...pageOptions } = router.externalRoutes ?? {};
  const routes = router.routes?.map(nativeRoute) ?? [];
  const service = new AppBuilderService(new DownloadManager(new TLNetwork(config.remote)), {
    appId: config.appId,
    environmentId,
  });
  Injector.provide({ provide: APP_BUILDER_TOKEN, useValue: service });
  Injector.provide({ provide: APP_SOURCES_TOKEN, useValue: loadSources });
  Injector.provide({ provide: SCRIPT_LIBRARIES_TOKEN, useValue: loadLibraries });
  return TLAppBeta.bootstrap({
    ...config,
    onDestroy() {
      config.onDestroy?.call(this);
      void import('./layout/LayoutBuilder').then(({ LayoutBuilder }) => LayoutBuilder.clear());
    },
    router: {
      ...router,
      routes,
      externalRoutes: () => loadPublishedRoutes(service, routes, pageOptions),
    },
    cellary: {
      initialState: {},
      ...config.cellary,
      handlers: [...handlers, ...(config.cellary?.handlers ?? [])],
    },
  });
}
