/*
 * Registers a component for the screens of a route table and leads addresses to them through a
 * `History`. `TLRouter.register` loads the routes and the frame, and the constructor then builds
 * the history, makes it known through the injector and walks the table. When a screen is opened,
 * the resolver given to the history stores its `ActivatedRoute` in `activated`, and the registered
 * component reads it from there by its component id. Addresses from outside come in through
 * `open`.
 */
import { MODAL_CONTEXT_TOKEN, ModalContext } from '@framework/app-shell/modals';
import { loadFrame } from '@framework/app-shell/web-shell/load-frame';
import type { WebShellSource } from '@framework/app-shell/web-shell/parts';
import { Injector } from '@framework/injector';
import type { TLNetwork } from '@framework/network';
import { canOpenUrl } from '@platform/links';
import { type Props, registerComponent, setFrame } from '@platform/navigation';
import * as storage from '@platform/storage';
import { Fragment } from 'react';
import {
  BUTTON_CONTEXT_TOKEN,
  ButtonContext,
  NAVIGATOR_TOKEN,
  NavigatorProvider,
  provideRouteContexts,
} from './contexts';
import { History, NOOP_SCREEN } from './history';
import { DEV_KEEP_SCREEN, LAST_SCREEN_KEY } from './last-screen';
import { getPath } from './location';
import { RouteScreen, type ScreenSettings } from './RouteScreen';
import { type ExternalRoutes, resolveRoutes } from './resolve-routes';
import { type ActivatedRoute, buildPath, isScreen, type Route, type RouteTab, tabWithin } from './route';

export interface RouterOptions extends ScreenSettings {
  routes?: Route[];
  externalRoutes?: ExternalRoutes;
  api?: TLNetwork;
  /** What stands around the screens in a browser. */
  shell?: WebShellSource;
  location?: string;
  basename?: string;
}

// Runs when the module loads, so the name has a component, one that draws nothing, before a router
// is built.
registerComponent(NOOP_SCREEN, () => () => null);

/** Makes the history and the route contexts known to the app. */
export class TLRouterBase {
  /**
   * Must stay above `stable`. Fields are set in the order they are written, and the promise runs
   * its function at once, replacing this empty one. The other way round, the empty one would win
   * and `isStable` would never resolve.
   */
  protected markStable: () => void = () => {};
  private readonly stable = new Promise<true>((resolve) => {
    this.markStable = () => resolve(true);
  });

  constructor(
    public routes: Route[],
    readonly history: History,
  ) {
    provideRouteContexts();
    Injector.provide({ provide: MODAL_CONTEXT_TOKEN, useValue: ModalContext });
    Injector.provide({ provide: BUTTON_CONTEXT_TOKEN, useValue: ButtonContext });
    Injector.provide({ provide: NAVIGATOR_TOKEN, useValue: history });
  }

  /** Resolves once the first screens are there. */
  isStable = (): Promise<true> => this.stable;
}

/** Turns the route table into screens, and addresses into opened ones. */
export class TLRouter extends TLRouterBase {
  /**
   * Keyed by component id, so two open screens of the same route keep separate data. The callbacks
   * in `registerScreen` add and remove the entries.
   */
  readonly activated = new Map<string, ActivatedRoute>();

  constructor(
    routes: Route[],
    readonly options: RouterOptions,
  ) {
    // `this` doesn't exist until `super` returns, so the history gets a function that looks up
    // `markStable` when called; it must not call it while being built. The routes are registered
    // afterwards because `registerScreen` needs `activated` and `options`, which are also set
    // after `super`.
    super(routes, new History(routes, { markStable: () => this.markStable() }));
    this.registerRoutes(routes);
    this.trackCurrentPage();
  }

  static register = async (options: RouterOptions): Promise<TLRouter> => {
    const [routes, frame] = await Promise.all([resolveRoutes(options), loadFrame(options)]);
    // Set before the router exists, so the frame is in place when the history and the screens are
    // made.
    setFrame(frame);
    return new TLRouter(routes, options);
  };

  /** Opens a path from outside the app, or a URL that the device knows. */
  open = async (url: string, data?: Props): Promise<void> => {
    // A plain path such as "shop/12" skips the question to the device. A URL the device can't open
    // is dropped without an error.
    const hasScheme = /^[a-z][a-z\d+.-]*:/i.test(url);
    if (hasScheme && !(await canOpenUrl(url))) return;
    const path = getPath(url);
    await this.history.openInTab(path.startsWith('/') ? path : `/${path}`, data);
  };

  registerRoutes(routes: readonly Route[], prefix = '', tab?: RouteTab): void {
    // Belongs to one list and not to the whole table: "shop" and "/shop" side by side share the id
    // "/shop" and the first wins, but a nested list starts with an empty set.
    const registered = new Set<string>();
    for (const route of routes) {
      const { id, path } = buildPath(route, prefix);
      // Remote screens come first and so take the place of static ones with the same path.
      if (registered.has(id)) continue;
      if (isScreen(route)) {
        this.registerScreen(route, id, tab);
        registered.add(id);
      } else if (route.redirect === undefined && route.children) {
        // Redirects have no component and are passed over. Below a group "account", "orders"
        // becomes "/account/orders", while the children of a tab start again from the root.
        this.registerRoutes(route.children, route.tab ? '' : path, tabWithin(route, tab));
      }
    }
  }

  /** In development the last screen can be kept, to start there again. */
  trackCurrentPage(): void {
    this.history.listen(async (location) => {
      try {
        // Read at every change of location, so switching the option takes effect without a
        // restart. The value is text, and anything but "true" means off.
        if ((await storage.getItem(DEV_KEEP_SCREEN)) !== 'true') return;
        await storage.setItem(LAST_SCREEN_KEY, JSON.stringify(this.history.stringifyLocation(location)));
      } catch (error) {
        console.error('Cannot get lastScreen from AsyncStorage', error);
      }
    });
  }

  private registerScreen(route: Route, id: string, tab?: RouteTab) {
    const { activated, history, options } = this;
    history.registerResolver(
      id,
      (opened) => activated.set(opened.id, opened),
      ({ key }) => activated.delete(key),
    );
    const Wrap = options.screenWrap ?? Fragment;
    // Made once per route, outside any render, so React sees the same component type each time and
    // keeps the screen's state. Screens of one route differ by `componentId`, with which the data
    // is looked up while drawing.
    const Root = ({ componentId }: { componentId: string }) => (
      <Wrap>
        <NavigatorProvider value={history}>
          <RouteScreen
            route={route}
            componentId={componentId}
            history={history}
            settings={options}
            activated={activated.get(componentId)}
          />
        </NavigatorProvider>
      </Wrap>
    );
    registerComponent(id, () => Root, { bottomTab: tab });
  }
}
