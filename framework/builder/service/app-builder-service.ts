import {
  formatApiComponentsAsLayoutBuilderObject,
  type LayoutBuilderObject,
  type ScreenComponent,
} from '@framework/builder/layout/layout-object';
import type { BuilderTheme } from '@framework/builder/layout/theme';
import { checkScript } from '@framework/builder/scripts/signature';
import { cachedUrl, type DownloadKind } from '@framework/downloads/cached-url';
import type { DownloadManager } from '@framework/downloads/download-manager';
import { type BuilderProperty, endpoints } from '@framework/downloads/endpoints';
import { type BuilderFont, loadFonts } from '@framework/downloads/load-fonts';
import { Injector } from '@framework/injector';
import { Platform } from 'react-native';
import type { Integration } from './integration';
import { type PublishedScreen, type ScreenEntry, toPublishedScreen } from './published-screen';

/** Tells the service what this app has on board. */
const tokenList = () =>
  Injector.keys()
    .map(({ uniqueKey }) => `${uniqueKey}/0.0.0`)
    .join(',');

/** What a screen is set to in the builder, such as its name in analytics. */
export interface ScreenValue {
  name: string;
  value: unknown;
}

/** Reads what the hosted builder keeps for an app. */
export class AppBuilderService {
  constructor(
    readonly downloads: DownloadManager,
    readonly property: BuilderProperty,
  ) {}

  /** The start of the app waits for it, but not longer than the patience lasts. */
  loadRoutes = async (patience?: number): Promise<PublishedScreen[]> => {
    const url = endpoints.publishedScreens(this.property);
    return (await this.get<ScreenEntry[]>(url, 'routes', { timeout: patience })).map(toPublishedScreen);
  };

  /** Asks each time: editors publish while the app runs. */
  loadScreen = async (screenId: number, theme?: BuilderTheme | null): Promise<LayoutBuilderObject> => {
    const url = endpoints.screen(this.property, screenId);
    const components = await this.get<ScreenComponent[]>(url, 'screens', { isFresh: true });
    return formatApiComponentsAsLayoutBuilderObject(components, theme);
  };

  /** None when they can't be had. */
  loadScreenConfigValues = (screenId: number): Promise<ScreenValue[]> =>
    this.downloads
      .queueDownload<ScreenValue[]>(endpoints.screenValues(screenId), { isFresh: true })
      .catch((error) => {
        console.error('Failing Silently', error);
        return [];
      });

  getCustomTheme = (): Promise<BuilderTheme | null> =>
    this.get<BuilderTheme>(endpoints.theme(this.property), 'theme').catch(() => null);

  loadBreakpoints = (): Promise<Array<{ min_width: number }>> =>
    this.get<Array<{ min_width: number }>>(endpoints.breakpoints(this.property), 'breakpoints').catch(
      () => [],
    );

  loadFonts = async (): Promise<void> => {
    const fonts = await this.get<BuilderFont[]>(endpoints.fonts(this.property), 'fonts');
    await loadFonts(fonts.map(({ name, link }) => ({ name, link: cachedUrl(link, 'fonts') })));
  };

  loadIntegrations = (): Promise<Integration[]> =>
    this.downloads.queueDownload(endpoints.integrations(this.property), { headers: this.headers });

  /** The script that draws a type of component. Some types have none. */
  getComponentBundle = async (typeId: number): Promise<string | undefined> => {
    const url = cachedUrl(endpoints.component(typeId, Platform.OS), 'components');
    const { link } = await this.downloads.queueDownload<{ link?: string }>(url);
    return link === undefined ? undefined : this.loadScript(link);
  };

  /** Scripts that run once, before any screen is drawn. Each is asked for when the one before it has run. */
  async *getFrameworkBundles(): AsyncGenerator<string> {
    const url = endpoints.frameworks(this.property, Platform.OS);
    for (const { link } of await this.get<Array<{ link: string }>>(url, 'components')) {
      yield await this.loadScript(link);
    }
  }

  /** Only what the retailer has signed arrives. */
  loadScript = async (link: string): Promise<string> => {
    const url = cachedUrl(link, 'components');
    const script = await this.downloads.queueDownload<string>(url, { isolatedNetwork: true, isFresh: true });
    await checkScript(script, link);
    return script;
  };

  private get<Body>(url: string, kind: DownloadKind, options?: { isFresh?: boolean; timeout?: number }) {
    return this.downloads.queueDownload<Body>(cachedUrl(url, kind), { headers: this.headers, ...options });
  }

  private get headers() {
    return { 'hv-tokens': tokenList() };
  }
}
