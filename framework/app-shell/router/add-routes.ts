import { currentScreen } from '@platform/navigation';
import { flattenRoutes, matchPattern, type RouteEntry } from './match';
import { resolveRoutes } from './resolve-routes';
import type { Route } from './route';
import type { TLRouter } from './router';

/** Whether there is a screen for just this path. */
const isFound = (entries: readonly RouteEntry[], pathname: string) =>
  entries.some(({ route, path }) => route.path !== undefined && matchPattern(path, true, pathname));

/**
 * Adds remote routes that weren't known at the start. Whoever stands where another screen had to answer for theirs sees it
 * now.
 */
export async function addRoutes(router: TLRouter, externalRoutes: Route[]): Promise<void> {
  const { history, routes } = router;
  [router.routes] = await Promise.all([resolveRoutes({ externalRoutes, routes }), router.isStable()]);
  const known = history.entries;
  history.entries = flattenRoutes(router.routes);
  for (const { route, path, tab } of history.entries) {
    // A screen that is registered again is drawn anew.
    if (!known.some((entry) => entry.route === route)) router.registerRoutes([{ ...route, path }], '', tab);
  }
  const { location } = history;
  if (isFound(known, location.pathname) || !isFound(history.entries, location.pathname)) return;
  const shown = currentScreen();
  if (!shown) history.showRoot();
  else if (router.activated.has(shown))
    await history.replace(history.stringifyLocation(location), location.state);
}
