import { currentScreen } from '@platform/navigation';
import { flattenRoutes, matchRoute, type RouteEntry } from './match';
import { resolveRoutes } from './resolve-routes';
import type { Route } from './route';
import type { TLRouter } from './router';

/**
 * Adds remote routes that weren't known at the start. Whoever stands at the path of one that no screen of the app has
 * answered sees it now.
 */
export async function addRoutes(router: TLRouter, externalRoutes: Route[]): Promise<void> {
  const { history, routes } = router;
  [router.routes] = await Promise.all([resolveRoutes({ externalRoutes, routes }), router.isStable()]);
  const known = history.entries;
  history.entries = flattenRoutes(router.routes);
  // Of two with the same path, the first one counts: it comes last here.
  for (const { route, path, tab } of history.entries.toReversed()) {
    // A screen that is registered again is drawn anew.
    if (!known.some((entry) => entry.route === route)) router.registerRoutes([{ ...route, path }], '', tab);
  }
  const shown = currentScreen();
  if (!shown) return history.showRoot();
  history.fillTabs();
  const { location } = history;
  // Without tabs, the first screen takes all that no other does, as the one without a path.
  const isAnswered = (entries: readonly RouteEntry[]) =>
    Boolean(matchRoute(entries, location.pathname)?.route.path);
  if (isAnswered(known) || !isAnswered(history.entries)) return;
  if (router.activated.has(shown)) await history.replace(history.stringifyLocation(location), location.state);
}
