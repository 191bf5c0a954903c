/*
 * Turns the screens and tabs of an older app config into a route table for the router. Each screen
 * first gets a path of its own, then a route under its name, and the table is put together from
 * those routes: tabs, the remaining screens, a redirect from the empty path to the start, and last
 * the answer to unknown paths. The maps by name are returned too, for those who know a screen only
 * by its name.
 */
import {
  isLegacyScreen,
  type LegacyAppConfig,
  type LegacyScreen,
  type LegacyTab,
} from '@framework/app-shell/legacy/config';
import { deprecatedOptions } from '@framework/app-shell/legacy/tabs';
import type { Route } from '@framework/app-shell/router';
import { InjectionToken } from '@framework/injector';
import { makeLegacyScreen } from './make-legacy-screen';

export interface LegacyRoute extends Route {
  /** The developer menu leads to the screen. */
  quickDevMenu?: true;
}

type Paths = ReadonlyMap<string, string>;
export type LegacyRoutes = ReadonlyMap<string, LegacyRoute>;

export const LEGACY_ROUTES = new InjectionToken<LegacyRoutes>('LEGACY_ROUTES');

/** The path of each screen by its name, that of the start screen in front. */
function pathsOf({ screens, screen: start }: LegacyAppConfig): Paths {
  // 1 for the start screen and 0 for the rest. As the sort is stable, the others keep the order of
  // the config.
  const isStart = ([name]: [string, LegacyScreen]) => Number(name === start?.name);
  const paths = new Map<string, string>();
  for (const [name, screen] of Object.entries(screens).toSorted((a, b) => isStart(b) - isStart(a))) {
    // Gathered anew for each screen, so the earlier one keeps a contested path. If `one` and `two`
    // are both functions named `t`, `one` gets `_s/t` and `two` falls back to `_s/two`.
    const taken = [...paths.values()];
    // Many components of a minified build have the same name, or none.
    const wanted = [screen.path?.replace(/^\//, ''), screen.name && `_s/${screen.name}`];
    paths.set(name, wanted.find((path) => path !== undefined && !taken.includes(path)) ?? `_s/${name}`);
  }
  return paths;
}

function routesOf(config: LegacyAppConfig, paths: Paths): LegacyRoutes {
  const { screens, tabs = [], devMenuScreens = [] } = config;
  const inMenu = devMenuScreens.map(({ name }) => name);
  return new Map(
    Object.entries(screens).map(([name, screen]) => {
      const component = makeLegacyScreen(screen, tabs, config);
      // The route keeps no leading slash: a screen path of "/cart" is "cart" here.
      const route: LegacyRoute = { path: paths.get(name), exact: true, component };
      return [name, inMenu.includes(name) ? { ...route, quickDevMenu: true } : route];
    }),
  );
}

function tabRoute(config: LegacyTab, paths: Paths, routes: LegacyRoutes): Route {
  // The name is taken off so that it doesn't end up in `tab`. There the tab's own fields win over
  // the deprecated options, which win over the empty text.
  const { name, ...tab } = config;
  // A tab whose screen isn't in the config still gets a route, with an empty path and no children.
  const initialPath = paths.get(name) ?? '';
  const screen = routes.get(name);
  return {
    tab: { text: '', ...deprecatedOptions(config).bottomTab, ...tab, id: tab.id ?? initialPath },
    initialPath,
    children: screen ? [screen] : [],
  };
}

/** For every path that leads nowhere. */
function notFoundRoutes(config: LegacyAppConfig, paths: Paths): Route[] {
  const { notFoundRedirect: target, tabs = [] } = config;
  if (!target) return [];
  // A route without a path, so the screen is shown in place and the address stays.
  if (isLegacyScreen(target)) return [{ component: makeLegacyScreen(target, tabs, config) }];
  if (target === true) return [{ redirect: '' }];
  const redirect = paths.get(target.component.name);
  // A redirect to a screen that the app doesn't have is dropped.
  return redirect === undefined ? [] : [{ redirect }];
}

/** The screens and tabs of an app as a route table. */
export function layoutComponentsToRoutes(config: LegacyAppConfig) {
  const { tabs, appType } = config;
  const isSingleScreen = appType === 'singleScreen';
  const paths = pathsOf(config);
  const legacyRoutes = routesOf(config, paths);
  const inTabs = tabs?.map(({ name }) => name);
  // A single-screen app lists all its screens. Otherwise those in a tab are left out, since
  // `tabRoute` has them as children, and without any `tabs` in the config none are listed.
  const screenNames = isSingleScreen
    ? [...paths.keys()]
    : [...paths.keys()].filter((name) => inTabs && !inTabs.includes(name));
  // The first path is that of the start screen, which `pathsOf` has put in front, or else of the
  // first screen. If it is empty the redirect is left out, as it would lead to itself.
  const [startPath] = paths.values();
  const routes: Route[] = [
    ...(isSingleScreen ? [] : (tabs ?? [])).map((tab) => tabRoute(tab, paths, legacyRoutes)),
    ...screenNames.flatMap((name) => legacyRoutes.get(name) ?? []),
    ...(startPath ? [{ path: '', exact: true, redirect: startPath }] : []),
    ...notFoundRoutes(config, paths),
  ];
  return { paths, legacyRoutes, routes };
}
