import { match as compile, type MatchFunction, parse } from 'path-to-regexp';
import { buildPath, isScreen, type Route, type RouteTab } from './route';

/** A screen or redirect of the route table with its place in it. */
export interface RouteEntry {
  route: Route;
  id: string;
  path: string;
  tab?: RouteTab;
}

/** The table as a list of what can be opened, in the order in which it stands there. */
export function flattenRoutes(routes: readonly Route[], prefix = '', tab?: RouteTab): RouteEntry[] {
  return routes.flatMap((route) => {
    const place = buildPath(route, prefix);
    if (isScreen(route) || route.redirect !== undefined) return { route, ...place, tab };
    return flattenRoutes(route.children ?? [], route.tab ? '' : place.path, route.tab ?? tab);
  });
}

export interface RouteMatch extends RouteEntry {
  params: Record<string, string>;
}

/** A path that was typed or linked with a stray "%" stays as it is. */
const decode = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

const patterns = new Map<string, MatchFunction<Record<string, string>>>();

/**
 * Whether a path is one that the pattern stands for, and its parameters. With `end`, nothing may follow. A link may say
 * "/new in"; a browser says "/new%20in" when it loads the page again.
 */
export const matchPattern = (pattern: string, end: boolean, path: string) => {
  const key = `${end}${pattern}`;
  const run =
    patterns.get(key) ??
    compile<Record<string, string>>([pattern, parse(pattern, { encodePath: encodeURI })], { end, decode });
  patterns.set(key, run);
  return run(path);
};

/** Not every text is a pattern, and one that isn't would keep every address from being found. */
export function isPattern(path: string): boolean {
  try {
    matchPattern(path, true, '');
    return true;
  } catch {
    return false;
  }
}

const depth = ({ path }: RouteEntry) => path.split('/').length;

/**
 * The entry for a path: the first that matches it whole, else the longest that matches its beginning, else
 * the one without a path.
 */
export function matchRoute(entries: readonly RouteEntry[], path: string): RouteMatch | undefined {
  const find = (candidates: readonly RouteEntry[], end: boolean): RouteMatch | undefined => {
    for (const entry of candidates) {
      const found = matchPattern(entry.path, end, path);
      if (found) return { ...entry, params: { ...found.params } };
    }
    return undefined;
  };
  const fallback = entries.find(({ route }) => route.path === undefined);
  const named = entries.filter(({ route }) => route.path !== undefined);
  const open = named.filter(({ route }) => !route.exact).toSorted((a, b) => depth(b) - depth(a));
  return find(named, true) ?? find(open, false) ?? (fallback && { ...fallback, params: {} });
}
