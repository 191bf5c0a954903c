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
  const isFree = (path: string) => {
    const route = own.get(path);
    return !route || !isScreen(route) || route.component === NoScreen;
  };
  return makePublishedRoutes(screens, routes, options).filter((late) =>
    // Home can have the path "/" or none.
    [`/${late.path}`, buildPath(late).path].every(isFree),
  );
}

/** Adds the screens that the start hasn't waited for. */
export const addLatePages = (router: TLRouter, ...pages: Parameters<typeof makeLateRoutes>): Promise<void> =>
  addRoutes(router, makeLateRoutes(...pages));
