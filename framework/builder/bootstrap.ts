import { type AppConfig, TLAppBeta } from '@framework/app-shell';
import { NAVIGATOR_TOKEN, type Route } from '@framework/app-shell/router';
import type { EngagementConfig } from '@framework/builder-engagement/tl-engagement';
import { createHandler, matches } from '@framework/cellary';
import { Injector } from '@framework/injector';
import { HostAction, RouterBack, RouterOpen, RouterPop, RouterReplace } from './actions';
import { runExternalAction } from './external-actions';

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
  return opensSomething ? route : { ...route, component: () => null };
}

export interface FeedsOption {
  /** The engagement service whose messages published screens show. Without it, they have none. */
  feeds?: EngagementConfig;
}

/** Starts an app whose screens may come from the builder. */
export const bootstrapBravixApp = async (config: AppConfig & FeedsOption): Promise<TLAppBeta> =>
  TLAppBeta.bootstrap({
    ...config,
    engagement: config.feeds && (await import('./start-feeds')).startFeeds(config.feeds),
    router: { ...config.router, routes: config.router?.routes?.map(nativeRoute) ?? [] },
    cellary: {
      initialState: {},
      ...config.cellary,
      handlers: [...handlers, ...(config.cellary?.handlers ?? [])],
    },
  });
