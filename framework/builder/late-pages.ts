import type { TLRouter } from '@framework/app-shell/router';
import { addRoutes } from '@framework/app-shell/router/add-routes';
import { buildPath, isScreen, type Route } from '@framework/app-shell/router/route';
import { makePublishedRoutes, NoScreen, type PageOptions, settingsByPath } from './published-routes';
import type { PublishedScreen } from './service/published-screens';

/** None takes the place of a screen of the app: somebody may stand there. */
export function makeLateRoutes(
  screens: readonly PublishedScreen[],
  routes: readonly Route[],
  options: PageOptions,
): Route[] {
  const own = new Map(settingsByPath(routes));
  return makePublishedRoutes(screens, routes, options).filter((late) => {
    const route = own.get(buildPath(late).path);
    return !route || !isScreen(route) || route.component === NoScreen;
  });
}

/** Adds the screens that the start hasn't waited for. */
export const addLatePages = (router: TLRouter, ...pages: Parameters<typeof makeLateRoutes>): Promise<void> =>
  addRoutes(router, makeLateRoutes(...pages));
