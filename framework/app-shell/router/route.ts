import type { BottomTabOptions, Options, Props, TopBarButton, TopBarOptions } from '@platform/navigation';
import type { ComponentType } from 'react';

/** What one shown screen knows of its route. */
export interface ActivatedRoute {
  /** The id of the screen's component in the navigation. */
  id: string;
  /** The pattern of the matched route. */
  path: string;
  /** The opened path. */
  url: string;
  params: Record<string, string>;
  query: Record<string, string>;
  data: Props;
  loading: boolean;
}

export interface ScreenButtons {
  leftButtons?: TopBarButton[];
  rightButtons?: TopBarButton[];
}

export type ScreenComponent = ComponentType<{ componentId: string }> & {
  /** Given by `makeScreen`. */
  options?: { buttons?: ScreenButtons };
};

export interface RouteTab extends Pick<BottomTabOptions, 'icon'> {
  id: string;
  text: string;
}

type Activate = (route: ActivatedRoute) => boolean | Promise<boolean>;
type ActivateClass = new (route: ActivatedRoute) => { activate(): boolean | Promise<boolean> };

/** An entry of a route list; the keys that are there make it a screen, a redirect or a group. */
export interface Route {
  /** Relative to the parent, with parameters as ":name". An entry without one takes what no other does. */
  path?: string;
  /** On a tab group in place of `path`: the path of the tab's first screen. */
  initialPath?: string;
  /** Only the whole path matches, never the beginning of a longer one. */
  exact?: boolean;
  tab?: RouteTab;
  /** The id of the tab that a remote route belongs to. */
  tabAffinity?: string;
  children?: Route[];
  component?: ScreenComponent;
  loadComponent?: (route: ActivatedRoute) => Promise<ScreenComponent>;
  redirect?: string;
  title?: string | ((route: ActivatedRoute) => string | undefined | Promise<string | undefined>);
  topBarStyle?: TopBarOptions;
  statusBarStyle?: Options['statusBar'];
  data?: Props;
  /** Names of what the opener hands over and the browser's history must not keep. */
  privateData?: readonly string[];
  buttons?: ScreenButtons;
  disableTracking?: boolean;
  canActivate?: Activate | ActivateClass;
}

export const isScreen = (route: Route): boolean => 'component' in route || 'loadComponent' in route;

/** The tab of what is in a group. An empty affinity takes it out of the tab around it. */
export const tabWithin = (group: Route, around?: RouteTab): RouteTab | undefined =>
  'tabAffinity' in group && !group.tabAffinity ? undefined : (group.tab ?? around);

const join = (...parts: Array<string | undefined>) =>
  parts.flatMap((part) => part?.split('/').filter(Boolean) ?? []).join('/');

/**
 * The full path of a route below a prefix, and the name under which its screen is registered. The empty
 * path is not "/": the one belongs to nobody, the other is Home.
 */
export function buildPath(route: Route, prefix = ''): { id: string; path: string } {
  const own = route.path ?? route.initialPath;
  const isFallback = own === undefined && isScreen(route);
  const path = own === '' && !prefix ? '' : `/${join(prefix, isFallback ? '*' : own)}`;
  return { id: path, path };
}

export async function guardRoute({ canActivate }: Route, activated: ActivatedRoute): Promise<boolean> {
  if (!canActivate) return true;
  const isClass = typeof canActivate.prototype?.activate === 'function';
  return isClass
    ? new (canActivate as ActivateClass)(activated).activate()
    : (canActivate as Activate)(activated);
}
