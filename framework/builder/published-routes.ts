import type { ActivatedRoute, Route, ScreenComponent } from '@framework/app-shell/router';
import { buildPath } from '@framework/app-shell/router/route';
import type { TopBarOptions } from '@platform/navigation';
import { Platform } from 'react-native';
import type { PublishedScreen } from './service/published-screens';

export interface PageOptions {
  defaultTopBar?: TopBarOptions | ((screen: PublishedScreen) => TopBarOptions);
  statusBarStyle?: Route['statusBarStyle'];
  /** Takes away the pull that loads a page anew. */
  disableRefresh?: boolean;
}

/** Stands where a route only holds the settings of a published screen. */
export const NoScreen: ScreenComponent = () => null;

const findOwnScreen = async ({ component, loadComponent }: Route, activated: ActivatedRoute) =>
  component === NoScreen ? undefined : (component ?? loadComponent?.(activated));

function toRoute(screen: PublishedScreen & { path: string }, options: PageOptions, own: Route = {}): Route {
  const { defaultTopBar, statusBarStyle, disableRefresh } = options;
  const { backgroundColor } = statusBarStyle ?? {};
  // An iPhone's status bar has no ground of its own: that of the page shows through it.
  const screenStyle = Platform.OS === 'ios' && backgroundColor ? { backgroundColor } : {};
  const { component, ...settings } = own;
  return {
    title: screen.name,
    exact: true,
    topBarStyle: typeof defaultTopBar === 'function' ? defaultTopBar(screen) : defaultTopBar,
    statusBarStyle,
    ...settings,
    path: screen.path.slice(1),
    loadComponent: async (activated) => {
      try {
        const { openPage } = await import('./pages/open-page');
        return await openPage(screen.id, { disableRefresh, screenStyle, buttons: own.buttons });
      } catch (error) {
        const ownScreen = await findOwnScreen(own, activated);
        if (!ownScreen) throw error;
        console.warn(`The app's own screen stands for the published one at ${screen.path}`, error);
        return ownScreen;
      }
    },
  };
}

/** By their full paths, those of groups and of what lies below a screen included. */
export const settingsByPath = (routes: readonly Route[], prefix?: string): Array<[path: string, Route]> =>
  routes.flatMap((route) => {
    if (route.path === undefined) return settingsByPath(route.children ?? [], prefix);
    const { path } = buildPath(route, prefix);
    const below = settingsByPath(route.children ?? [], path);
    return route.redirect === undefined ? [...below, [path, route]] : below;
  });

/** A route for each published screen. It takes over the settings of the app's own route for the same path. */
export function makePublishedRoutes(
  screens: readonly PublishedScreen[],
  routes: readonly Route[],
  options: PageOptions,
): Route[] {
  const own = new Map(settingsByPath(routes));
  return screens.flatMap((screen) => {
    const { path } = screen;
    // Parts of the frame around the screens have such paths.
    return path && !path.startsWith('/!') ? toRoute({ ...screen, path }, options, own.get(path)) : [];
  });
}
