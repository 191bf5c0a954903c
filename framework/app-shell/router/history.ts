import { attempt } from '@framework/attempt';
import { Emitter, type Unsubscribe } from '@platform/emitter';
import { isOwnUrl, openUrl } from '@platform/links';
import type { ComponentLayout, Options, Props } from '@platform/navigation';
import * as navigation from '@platform/navigation';
import { type Location, parseLocation, parseQuery, publicPart, stringifyLocation } from './location';
import { flattenRoutes, matchRoute, type RouteEntry, type RouteMatch } from './match';
import { type ActivatedRoute, guardRoute, type Route } from './route';

/** The id and the options of the root that holds the tabs. */
export let ROOT_STACK = 'ROOT';
export let ROOT_STACK_OPTIONS: Options = {};

export const setRootStackId = (id = 'ROOT') => {
  ROOT_STACK = id;
};

export const setRootStackOptions = (options: Options = {}) => {
  ROOT_STACK_OPTIONS = options;
};

/** A screen that renders nothing, for a tab whose first path no route answers. */
export const NOOP_SCREEN = 'noop';

interface Resolver {
  resolve: (route: ActivatedRoute) => void;
  remove: (gone: { key: string }) => void;
}

type Action = 'PUSH' | 'POP' | 'REPLACE';
type Show = (screen: ComponentLayout, location: Location) => void;

const MAX_REDIRECTS = 10;

const tabPath = ({ initialPath = '' }: Route) => parseLocation(`/${initialPath}`).pathname;

const isRootOf = (tab: Route, pathname: string) => tabPath(tab).toLowerCase() === pathname.toLowerCase();

const emptyId = ({ tab }: Route) => `${NOOP_SCREEN} ${tab?.id}`;

/** At once if it is known, or a screen's bar would flicker. */
function titleOf({ title }: Route, activated: ActivatedRoute) {
  try {
    return typeof title === 'function' ? title(activated) : title;
  } catch (error) {
    return Promise.reject(error);
  }
}

/** Opens paths of the route table as screens. The router makes the one instance. */
export class History {
  action: Action = 'REPLACE';
  location: Location = { pathname: '', search: '', hash: '' };

  /** What can be opened. */
  entries: readonly RouteEntry[];
  private readonly tabs: Array<Route & Required<Pick<Route, 'tab'>>>;
  private readonly resolvers = new Map<string, Resolver>();
  private readonly shown = new Map<string, { screen: string; location: Location }>();
  private readonly moved = new Emitter<Location>();
  private readonly loadingChanged = new Emitter<boolean>();
  private readonly start: Promise<void>;
  private hasStarted = false;
  private current?: string;
  private nextAction: Action = 'POP';

  constructor(routes: readonly Route[], { markStable }: { markStable: () => void }) {
    this.entries = flattenRoutes(routes);
    this.tabs = routes.flatMap((route) => (route.tab ? { ...route, tab: route.tab } : []));
    navigation.screenRemoved.subscribe(this.forget);
    navigation.changed.subscribe(this.follow);
    // Whoever makes the history still has to register the screens and to provide what they need.
    this.start = new Promise((resolve) => setTimeout(resolve, 0)).then(() => {
      this.hasStarted = true;
      this.showRoot();
      markStable();
    });
  }

  get length(): number {
    return this.shown.size;
  }

  /** The path of a first screen leads back to it; any other path, or one with data, is a new screen. */
  open = (url: string, data?: Props) =>
    this.go(url, data, (screen, { pathname }) => {
      const tab = data ? undefined : this.tabs.find((one) => isRootOf(one, pathname));
      if (tab) this.selectTab(tab.tab.id, true);
      else if (!data && this.isFirst(pathname)) void this.popToRoot();
      else this.show('PUSH', () => navigation.push(undefined, screen));
    });

  /**
   * In the tab whose group the path belongs to, so that the way back ends on that tab's first screen. Before the tabs
   * are there, it becomes the one that they start with.
   */
  openInTab = (url: string, data?: Props) => {
    const tab = matchRoute(this.entries, parseLocation(url).pathname)?.tab;
    if (tab) this.selectTab(tab.id);
    return this.open(url, data);
  };

  push = (url: string, data?: Props) =>
    this.go(url, data, (screen) => this.show('PUSH', () => navigation.push(undefined, screen)));

  /** The first screen of a tab stays below the new one: nothing else leads there. */
  replace = (url: string, data?: Props) =>
    this.go(url, data, (screen) => {
      const left = navigation.currentScreen();
      const isLeaving = left !== undefined && (this.tabs.length === 0 || navigation.canGoBack(left));
      this.show(isLeaving ? 'REPLACE' : 'PUSH', () => navigation.push(undefined, screen));
      if (isLeaving) void navigation.pop(left);
    });

  /** The target is the id of a screen or stack, or names a tab by its id or its first path. */
  pushTo = (url: string, target: string, data?: Props) =>
    this.go(url, data, (screen, { pathname }) => {
      const name = target.toLowerCase();
      const tab = this.tabs.find((one) =>
        [one.tab.id, one.initialPath].some((id) => id?.toLowerCase() === name),
      );
      const isAtRoot = tab && isRootOf(tab, pathname);
      if (tab) this.selectTab(tab.tab.id, isAtRoot);
      if (isAtRoot) return;
      const stack = tab?.tab.id ?? (navigation.isShown(target) ? target : undefined);
      this.show('PUSH', () => navigation.push(stack, screen));
    });

  pop = () => navigation.pop();
  goBack = this.pop;
  popToRoot = () => navigation.popToRoot();
  popTo = (componentId: string) => navigation.popTo(componentId);

  updateTitle = (text: string): void => {
    const screen = navigation.currentScreen();
    if (screen) navigation.mergeOptions(screen, { topBar: { title: { text } } });
  };

  listen = (listener: (location: Location) => void): Unsubscribe => this.moved.subscribe(listener);

  observeLoading = (listener: (isLoading: boolean) => void): Unsubscribe =>
    this.loadingChanged.subscribe(listener);

  registerResolver = (screen: string, resolve: Resolver['resolve'], remove: Resolver['remove']): void => {
    this.resolvers.set(screen, { resolve, remove });
  };

  stringifyLocation = stringifyLocation;

  /**
   * Runs to its end at once unless the app is still starting or a guard has to be asked. What isn't the app's own opens
   * outside of it.
   */
  private async go(url: string, data: Props | undefined, show: Show): Promise<void> {
    if (!isOwnUrl(url) || this.isBeside(url)) return openUrl(url);
    if (!this.hasStarted) await this.start;
    const { location, match } = this.find(url, data);
    if (!match) return;
    const activated = this.activate(match, location);
    if (match.route.canActivate && !(await this.isAllowed(match.route, activated))) return;
    show(this.layout(match, activated, location), location);
  }

  /** In a browser, the shop's own web pages may lie at the app's address, where no route of the app answers. */
  private isBeside = (url: string) =>
    /^https?:/i.test(url) && matchRoute(this.entries, parseLocation(url).pathname)?.route.path === undefined;

  /** What answers a path in the end. Redirects stay within the app, with or without a "/" in front. */
  private find(url: string, data?: Props, redirects = 0): { location: Location; match?: RouteMatch } {
    const location = parseLocation(url, data);
    const match = matchRoute(this.entries, location.pathname);
    if (match?.route.redirect === undefined) return { location, match };
    if (redirects === MAX_REDIRECTS) throw new Error(`${url} redirects without end`);
    return this.find(`/${match.route.redirect}`, data, redirects + 1);
  }

  /** Whether the first screen of an app without tabs has this path. */
  private isFirst(pathname: string) {
    return [...this.shown].some(
      ([id, { location }]) => location.pathname === pathname && !navigation.canGoBack(id),
    );
  }

  private async isAllowed(route: Route, activated: ActivatedRoute) {
    this.loadingChanged.emit(true);
    try {
      return await guardRoute(route, activated);
    } finally {
      this.loadingChanged.emit(false);
    }
  }

  private activate({ path, params, route }: RouteMatch, location: Location): ActivatedRoute {
    return {
      id: crypto.randomUUID(),
      path,
      url: location.pathname,
      params,
      query: parseQuery(location.search),
      data: { ...route.data, ...location.state },
      loading: false,
    };
  }

  /** Hands the activated route over before the screen can ask for it. */
  private layout(match: RouteMatch, activated: ActivatedRoute, location: Location): ComponentLayout {
    const { id } = activated;
    const { topBarStyle, statusBarStyle, privateData } = match.route;
    this.resolvers.get(match.id)?.resolve(activated);
    this.shown.set(id, { screen: match.id, location });
    const text = titleOf(match.route, activated);
    if (text instanceof Promise)
      void attempt(async () => navigation.mergeOptions(id, { topBar: { title: { text: await text } } }));
    const titleStyle = { ...topBarStyle?.title, text: typeof text === 'string' ? text : undefined };
    return {
      name: match.id,
      id,
      options: { topBar: { ...topBarStyle, title: titleStyle }, statusBar: statusBarStyle },
      address: {
        url: stringifyLocation(location),
        data: publicPart(location.state, privateData),
        reopen: () => void this.push(stringifyLocation(location), location.state),
      },
    };
  }

  showRoot(): void {
    const root = { id: ROOT_STACK, options: ROOT_STACK_OPTIONS };
    if (this.tabs.length === 0) {
      void this.go('', undefined, (component) =>
        this.show('REPLACE', () => navigation.setRoot({ stack: { ...root, children: [{ component }] } })),
      );
      return;
    }
    const children = this.tabs.map((group) => ({
      stack: {
        id: group.tab.id,
        children: [{ component: this.firstScreen(group) ?? { name: NOOP_SCREEN, id: emptyId(group) } }],
      },
    }));
    this.show('REPLACE', () => navigation.setRoot({ bottomTabs: { ...root, children } }));
  }

  /** Shows the first screens of tabs that no route had answered before. */
  fillTabs(): void {
    for (const group of this.tabs) {
      const empty = emptyId(group);
      const component = navigation.isShown(empty) && this.firstScreen(group);
      if (component) this.show('REPLACE', () => navigation.replaceScreen(empty, component));
    }
  }

  private firstScreen(group: Route): ComponentLayout | undefined {
    const own = this.entries.filter((entry) => entry.tab?.id === group.tab?.id);
    const match = matchRoute(own, tabPath(group));
    const location = parseLocation(tabPath(group));
    return match && this.layout(match, this.activate(match, location), location);
  }

  private selectTab(id: string, atRoot = false) {
    const currentTabIndex = this.tabs.findIndex(({ tab }) => tab.id === id);
    this.show('PUSH', () => navigation.mergeOptions(ROOT_STACK, { bottomTabs: { currentTabIndex } }));
    if (atRoot) void navigation.popToRoot(id);
  }

  private show(action: Action, run: () => unknown) {
    this.nextAction = action;
    run();
    this.nextAction = 'POP';
  }

  private forget = ({ componentId }: { componentId: string }) => {
    const screen = this.shown.get(componentId)?.screen;
    this.shown.delete(componentId);
    if (screen !== undefined) this.resolvers.get(screen)?.remove({ key: componentId });
  };

  /** Whatever brought another screen into view, the location follows it. */
  private follow = () => {
    const id = navigation.currentScreen();
    const location = id && this.shown.get(id)?.location;
    if (!location || id === this.current) return;
    this.current = id;
    this.location = location;
    this.action = this.nextAction;
    this.moved.emit(location);
  };
}
