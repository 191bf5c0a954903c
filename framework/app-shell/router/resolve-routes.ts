import type { TLNetwork } from '@framework/network';
import { isPattern } from './match';
import { buildPath, type Route, type RouteTab } from './route';

type RouteLoader = (api: TLNetwork | undefined) => Route[] | undefined | Promise<Route[] | undefined>;
export type ExternalRoutes = RouteLoader | Promise<Route[]> | Route[];

interface RouteSources {
  api?: TLNetwork;
  externalRoutes?: ExternalRoutes;
  routes?: Route[];
}

function canBeOpened(route: Route): boolean {
  const isValid = isPattern(buildPath(route).path);
  if (!isValid) console.warn(`No screen can have the path ${route.path}`);
  return isValid;
}

/** The app has a product listing of its own, which a published one must not replace. */
const OWN_LISTING = 'shop/pindex/:categoryId';

async function loadRemote({ api, externalRoutes }: RouteSources): Promise<Route[]> {
  try {
    const loaded = typeof externalRoutes === 'function' ? externalRoutes(api) : externalRoutes;
    return (await loaded) ?? [];
  } catch (error) {
    if (error instanceof Error) {
      console.warn(`Failed to load external routes with the following error ${error.message}`);
    } else console.warn('Failed to load external routes');
    return [];
  }
}

/** Published screens may name the first parameter of a path as they like. */
const normalise = (path = '') => path.replace(/:[^/]+/, ':');

/** The tab whose static routes hold the path of a remote one. */
function findTab(
  remote: Route,
  routes: readonly Route[],
  prefix = '',
  inherited?: RouteTab,
): RouteTab | undefined {
  const wanted = `/${normalise(remote.path)}`;
  for (const route of routes) {
    const path = `${prefix}/${normalise(route.tab ? route.initialPath : route.path)}`;
    const tab = route.tab ?? inherited;
    if (tab && (remote.exact ? path === wanted : path.startsWith(wanted))) return tab;
    if (route.children && findTab(remote, route.children, route.tab ? '' : path, tab)) return tab;
  }
  return undefined;
}

const withoutSlashes = (path = '') => path.replace(/^\/|\/$/g, '');

/** The static routes with the published screens in front: those of a tab in its group, the others on top. */
export async function resolveRoutes(sources: RouteSources): Promise<Route[]> {
  const { routes = [] } = sources;
  const remote = (await loadRemote(sources))
    .filter((route) => route.path !== OWN_LISTING && canBeOpened(route))
    .map((route) => ({ ...route, tabAffinity: route.tabAffinity ?? findTab(route, routes)?.id }));
  const groups = routes.map((group) => {
    if (!group.tab) return group;
    const own = remote.filter(({ tabAffinity }) => tabAffinity === group.tab?.id);
    const children = own.map((route) => ({ ...route, path: withoutSlashes(route.path) }));
    return { ...group, children: [...children, ...(group.children ?? [])] };
  });
  return [...remote.filter(({ tabAffinity }) => !tabAffinity), ...groups];
}
