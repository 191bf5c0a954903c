import { type AppConfig, TLAppBeta } from '@framework/app-shell';
import { NAVIGATOR_TOKEN, type Route } from '@framework/app-shell/router';
import type { RouterOptions } from '@framework/app-shell/router/router';
import { attempt } from '@framework/attempt';
import type { EngagementConfig } from '@framework/builder-engagement/tl-engagement';
import { createHandler, matches } from '@framework/cellary';
import { createInitialGlobalState } from '@framework/domains/integrations/state';
import type { IntegrationContainer } from '@framework/domains/machinery/integration-container';
import { BRAVIX_CONTENT_TOKEN } from '@framework/engagement/blocks/builder/token';
import { Injector } from '@framework/injector';
import type { NetworkOptions } from '@framework/network';
import { HostAction, RouterBack, RouterOpen, RouterPop, RouterReplace } from '@framework/zones/actions';
import { firstScreen, quiet } from '@platform/navigation';
import { runExternalAction } from './external-actions';
import { createWebShell } from './frame/create-web-shell';
import type { PageSupport } from './page-support';
import { makePublishedRoutes, NoScreen, type PageOptions } from './published-routes';
import { publishedScreens } from './service/published-screens';
import { BUILDER_PROPERTY_TOKEN, PAGE_SUPPORT_TOKEN } from './tokens';

const navigator = () => Injector.require(NAVIGATOR_TOKEN);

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
export interface ExternalRouteOptions extends PageOptions, Omit<PageSupport, 'dataSources'> {
  /** Names a set of screens other than the published one, such as the drafts. */
  environmentId?: string;
  dataSources?: PageSupport['dataSources'] | Promise<PageSupport['dataSources']>;
  /** Brings what pages find in the app with the first of them. */
  loadPageSupport?: () => Promise<PageSupport>;
}

export interface BravixAppConfig extends Omit<AppConfig, 'router'> {
  appId: string;
  remote: NetworkOptions & { baseURL: string };
  router?: Omit<RouterOptions, 'externalRoutes'> & { externalRoutes?: ExternalRouteOptions };
  /** The engagement service whose messages published screens show. Without it, they have none. */
  feeds?: EngagementConfig;
  /** Where the commerce domains have their data sources from. Without any, the domains are empty. */
  integrationContainers?: readonly IntegrationContainer[];
}

/** They have time, unless there is a published page that may show what they hold. */
async function addDomains(
  { cellary }: TLAppBeta,
  firstPage: Promise<void>,
  containers?: readonly IntegrationContainer[],
) {
  await firstScreen;
  await Promise.race([quiet, firstPage]);
  const { startDomains } = await import('./start-domains');
  if (cellary) await startDomains(cellary, containers);
}

/** Starts an app whose screens may come from the builder. */
export async function bootstrapBravixApp({
  router = {},
  feeds,
  integrationContainers,
  ...config
}: BravixAppConfig): Promise<TLAppBeta> {
  const { environmentId, dataSources, loadPageSupport, ...options } = router.externalRoutes ?? {};
  const routes = router.routes?.map(nativeRoute) ?? [];
  const property = { appId: config.appId, environmentId };
  const published = publishedScreens(config.remote, property);
  Injector.provide({ provide: BUILDER_PROPERTY_TOKEN, useValue: property });
  const firstPage = new Promise<void>((resolve) => {
    Injector.provide({
      provide: PAGE_SUPPORT_TOKEN,
      useValue: async () => {
        resolve();
        return { ...options, dataSources: await dataSources, ...(await loadPageSupport?.()) };
      },
    });
  });
  Injector.provide({
    provide: BRAVIX_CONTENT_TOKEN,
    useValue: async () => (await import('./embedded/BravixContent')).BravixContent,
  });
  const app = await TLAppBeta.bootstrap({
    ...config,
    webShell: config.webShell ?? (() => createWebShell(published.loadInTime)),
    engagement: feeds && (await import('./start-feeds')).startFeeds(feeds),
    router: {
      ...router,
      routes,
      externalRoutes: async () => makePublishedRoutes(await published.loadInTime(), routes, options),
    },
    cellary: {
      ...config.cellary,
      // Scripts read the domains from their first drawing on.
      initialState: { ...createInitialGlobalState(), ...config.cellary?.initialState },
      handlers: [...handlers, ...(config.cellary?.handlers ?? [])],
    },
  });
  if (published.isLate)
    void attempt(async () => {
      const { addLatePages } = await import('./late-pages');
      await addLatePages(app.router, await published.load(), routes, options);
    });
  addDomains(app, firstPage, integrationContainers).catch((error) =>
    console.warn('The app goes without commerce domains', error),
  );
  return app;
}
