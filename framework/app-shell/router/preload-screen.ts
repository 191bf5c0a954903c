import { defaultActivatedRoute } from './contexts';
import { parseLocation } from './location';
import { flattenRoutes, matchRoute } from './match';
import type { Route } from './route';
import { screenSource } from './screen-source';

/**
 * Brings the code of the app's own screen at an address, while it isn't settled yet what the editors have published. For
 * routes whose code is the same however they are opened.
 */
export async function preloadScreen(routes: readonly Route[], url = '/'): Promise<void> {
  const match = matchRoute(flattenRoutes(routes), parseLocation(url).pathname);
  if (match) await screenSource(match.route).load(defaultActivatedRoute);
}
