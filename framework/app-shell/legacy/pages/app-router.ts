import type { LegacyAppConfig } from '@framework/app-shell/legacy/config';
import { matchPattern } from '@framework/app-shell/router/match';
import { isRecord } from '@framework/is-record';
import { TLNetwork } from '@framework/network';
import type { ComponentLayout, Layout, Options, Props } from '@platform/navigation';
import {
  isPageFor,
  type PageRoute,
  type PublishedPage,
  toPageRoute,
  withUsablePaths,
} from './published-pages';

/** Where a path of the app's own leads to: a tab or a screen. */
export interface AppRoute {
  screen?: string;
  /** The first tab can't be told from none. */
  tabIndex?: number;
  /** A value that names a parameter of the path stands for what the path says there. */
  passProps?: Props;
}

interface PageNavigator {
  push: (layout: Layout) => Promise<unknown>;
  mergeOptions: (options: Options) => void;
}

type Routes<Route> = Record<string, Route>;
type Params = Record<string, string>;

const titled = (text: string): Options => ({ topBar: { title: { text } } });

const pageScreen = ({ title = '', content }: PageRoute): ComponentLayout => ({
  name: 'CMS',
  options: titled(title),
  passProps: { defaultLayout: content },
});

async function open(navigator: PageNavigator, component: ComponentLayout, complaint: string): Promise<void> {
  try {
    await navigator.push({ component });
  } catch (error) {
    console.warn(complaint, error);
  }
}

/** Leads links to the pages that are published for an app, and to those of its own. */
export class AppRouter {
  readonly appRoutes: Routes<AppRoute>;
  pageRoutes: Routes<PageRoute> = {};
  routerConfig: Routes<AppRoute | PageRoute> = {};
  readonly appId: string;
  readonly cmsToken?: string;
  readonly networkClient: TLNetwork;

  constructor({ env = {}, routerConfig = {} }: Pick<LegacyAppConfig, 'env' | 'routerConfig'>) {
    const { engagement, cmsToken } = env;
    if (!engagement) throw new Error('The environment of the app names no "engagement" service');
    this.appRoutes = withUsablePaths(routerConfig);
    this.appId = engagement.appId;
    this.cmsToken = cmsToken;
    const headers = { 'Content-Type': 'application/json' };
    this.networkClient = new TLNetwork({ baseURL: engagement.baseURL, headers });
  }

  async loadRoutes(): Promise<void> {
    this.pageRoutes = await this.fetchPageRoutes();
    this.routerConfig = { ...this.appRoutes, ...this.pageRoutes };
  }

  async fetchPageRoutes(): Promise<Routes<PageRoute>> {
    const filter = { where: { appId: this.appId, deleted: 0, active: 1 }, order: 'title' };
    const { data: pages } = await this.networkClient.get<PublishedPage[]>(
      `PublishedPages?filter=${encodeURIComponent(JSON.stringify(filter))}`,
      { headers: { Authorization: `Bearer ${this.cmsToken}` } },
    );
    const routes = pages.flatMap((page) => (page.path ? [[page.path, toPageRoute(page)] as const] : []));
    return withUsablePaths(Object.fromEntries(routes));
  }

  getConfig() {
    return { user: { ...this.pageRoutes }, app: { ...this.appRoutes } };
  }

  /** A published page takes the place of the app's own, but for a path with parameters. */
  getWebRouterConfig(): Routes<AppRoute | PageRoute> {
    const pages = Object.entries(this.pageRoutes).filter(
      ([path]) => !(path.includes(':') && path in this.appRoutes),
    );
    return { ...this.appRoutes, ...Object.fromEntries(pages) };
  }

  /** Opens what a link leads to. */
  async url(navigator: PageNavigator, href: string): Promise<void> {
    if (!href) return console.warn('appRouter.url() must be called with an href');
    const page = this.findPage(href);
    if (page) return open(navigator, pageScreen(page), 'CMS Navigator PUSH error:');
    const { tabIndex, screen, passProps = {}, params } = this.findAppRoute(href) ?? {};
    if (tabIndex) return navigator.mergeOptions({ bottomTabs: { currentTabIndex: tabIndex } });
    if (!screen) return open(navigator, this.notFound(), 'CMS Navigator PUSH error:');
    const component = { name: screen, passProps: this.findPropKeys(passProps, params) };
    return open(navigator, component, 'ProductIndex PUSH error:');
  }

  /** Puts what the path says in the place of the props that name a parameter. */
  findPropKeys(props: Props, params?: Params): Props {
    if (!params) return props;
    for (const [name, value] of Object.entries(props)) {
      if (isRecord(value)) this.findPropKeys(value, params);
      else if (Object.hasOwn(params, value) && params[value]) props[name] = params[value];
    }
    return props;
  }

  private findPage(href: string): PageRoute | undefined {
    const found = Object.entries(this.pageRoutes).find(([path, page]) => {
      const match = matchPattern(path, true, href);
      return match && isPageFor(page, match.params);
    });
    return found?.[1];
  }

  /** A copy, so that no link changes the props of the next. */
  private findAppRoute(href: string): (AppRoute & { params?: Params }) | undefined {
    for (const [path, route] of Object.entries(this.appRoutes)) {
      const match = matchPattern(path, true, href);
      if (!match) continue;
      const hasParams = Object.keys(match.params).length > 0;
      return hasParams
        ? { ...JSON.parse(JSON.stringify(route)), params: match.params }
        : { ...route, passProps: { ...route.passProps } };
    }
    return undefined;
  }

  private notFound(): ComponentLayout {
    const page = this.pageRoutes['/404'];
    return page ? pageScreen(page) : { name: 'NotFound', options: titled('404 Not Found') };
  }
}
