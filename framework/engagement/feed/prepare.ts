import { DownloadManager } from '@framework/downloads/download-manager';
import { endpoints } from '@framework/downloads/endpoints';
import { type BuilderFont, loadFonts } from '@framework/downloads/load-fonts';
import { readClosedBanners } from '@framework/engagement/blocks/notices/closed-banners';
import { builderNetwork } from '@framework/engagement/builder-network';
import type { GlobalAppSettingsService } from '@framework/engagement/client/global-app-settings';
import { loadOnce } from '@framework/load-once';

export interface FontOptions {
  bravixEnvironment?: string;
  /** The property of the builder whose fonts serve when the app's settings name none. */
  bravixAppId?: string;
}

/** In milliseconds. */
const PATIENCE = 3000;

/**
 * Fetches what content is shown with: the app's settings and its fonts. What can't be had keeps nothing from showing, and
 * what is slow keeps only the first content, for this long.
 */
export function newPreparation(
  settings: GlobalAppSettingsService,
  { bravixEnvironment, bravixAppId }: FontOptions,
): () => Promise<void> {
  const downloads = new DownloadManager(builderNetwork(bravixEnvironment));
  const prepare = loadOnce(async () => {
    await settings.getGlobalAppSettings();
    const propertyId = settings.globalAppSettingGetter('bravixPropertyId') || bravixAppId;
    if (!propertyId) return;
    const fonts = endpoints.fonts({ appId: String(propertyId) });
    await loadFonts(await downloads.queueDownload<BuilderFont[]>(fonts));
  });
  const attempt = () =>
    prepare().catch((error) => console.warn('The feed goes without its settings or fonts', error));
  const haveWaited = loadOnce(() => new Promise<void>((resolve) => setTimeout(resolve, PATIENCE)));
  return async () => {
    // A banner reads by itself, and later, what can't be read now.
    await Promise.allSettled([readClosedBanners(), Promise.race([attempt(), haveWaited()])]);
  };
}
