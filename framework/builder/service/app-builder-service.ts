import { APP_CONFIG_TOKEN } from '@framework/app-shell';
import { BUILDER_PROPERTY_TOKEN } from '@framework/builder/tokens';
import { cachedUrl, type DownloadKind } from '@framework/downloads/cached-url';
import { DownloadManager, type DownloadOptions } from '@framework/downloads/download-manager';
import { type BuilderProperty, endpoints } from '@framework/downloads/endpoints';
import { type BuilderFont, loadFonts } from '@framework/downloads/load-fonts';
import { Injector } from '@framework/injector';
import { mapEach } from '@framework/map-each';
import { TLNetwork } from '@framework/network';
import { Platform } from 'react-native';
import type { BuilderTheme, Integration, ScreenComponent, ScreenValue } from './documents';
import { tokenHeaders } from './token-headers';

/** Reads what the hosted builder keeps for an app. */
export class AppBuilderService {
  constructor(
    readonly downloads: DownloadManager,
    readonly property: BuilderProperty,
    /** What the service is told with each request. */
    private readonly headers: () => Record<string, string> = tokenHeaders,
  ) {}

  /** Asks each time: editors publish while the app runs. */
  loadScreen = (screenId: number | string): Promise<ScreenComponent[]> =>
    this.get(endpoints.screen(this.property, screenId), 'screens', { isFresh: true });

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

  loadBreakpoints = (): Promise<Array<{ min_width?: number }>> =>
    this.get<Array<{ min_width?: number }>>(endpoints.breakpoints(this.property), 'breakpoints').catch(
      () => [],
    );

  loadFonts = async (): Promise<void> => {
    const fonts = await this.get<BuilderFont[]>(endpoints.fonts(this.property), 'fonts');
    await loadFonts(fonts.map(({ name, link }) => ({ name, link: cachedUrl(link, 'fonts') })));
  };

  loadIntegrations = (): Promise<Integration[]> =>
    this.downloads.queueDownload(endpoints.integrations(this.property), {
      headers: this.headers(),
      isList: true,
    });

  /** Where the script lies that draws a type of component. Some types have none. */
  getComponentLink = async (typeId: number): Promise<string | undefined> => {
    const url = cachedUrl(endpoints.component(typeId, Platform.OS), 'components');
    return (await this.downloads.queueDownload<{ link?: string }>(url)).link;
  };

  /** Where the scripts lie that run once, before any screen is drawn. */
  getFrameworkLinks = async (): Promise<string[]> => {
    const url = endpoints.frameworks(this.property, Platform.OS);
    const frameworks = await this.get<Array<{ link?: string }>>(url, 'components', { isList: true });
    return mapEach(frameworks, ({ link }) => link).filter((link) => typeof link === 'string');
  };

  private get<Body>(url: string, kind: DownloadKind, options?: DownloadOptions) {
    return this.downloads.queueDownload<Body>(cachedUrl(url, kind), { headers: this.headers(), ...options });
  }
}

let ofApp: AppBuilderService | undefined;

/** The one for the app that runs. */
export function getAppBuilder(): AppBuilderService {
  ofApp ??= new AppBuilderService(
    new DownloadManager(new TLNetwork(Injector.require(APP_CONFIG_TOKEN).remote)),
    Injector.require(BUILDER_PROPERTY_TOKEN),
  );
  return ofApp;
}
