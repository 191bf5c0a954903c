import { Subscription } from '@framework/streams';
import { getInitialUrl, onUrl } from '@platform/links';
import { reloadedData } from '@platform/navigation';
import { getItem } from '@platform/storage';
import { BackHandler } from 'react-native';
import { DEV_KEEP_SCREEN, LAST_SCREEN_KEY } from './router/last-screen';
import { TLAppBase } from './tl-app-base';

/** The app as it runs on phones and in browsers. */
export class TLAppBeta extends TLAppBase {
  /** Resolves once it is arranged which screen the app starts on; that screen opens a moment later. */
  async startApplication(): Promise<void> {
    // An address that can't be opened leaves the shopper where they are.
    this.addSubscription(new Subscription(onUrl((url) => void this.openUrl(url).catch(() => {}))));
    const { getInitialURL = getInitialUrl } = this.config;
    const link = await getInitialURL();
    const url = link ?? (await this.keptLocation());
    if (url === undefined) this.markStable();
    else this.openUrl(url, link ? reloadedData : undefined).then(this.markStable, () => {});
  }

  stopApplication(): void {
    this.subscriptions.unsubscribe();
    this.config.onDestroy?.();
    BackHandler.exitApp();
  }

  /** A second app of the same configuration that starts at another location. */
  fork(location: string, onDestroyed: () => void): Promise<TLAppBeta> {
    const { config } = this;
    return TLAppBeta.bootstrap({
      ...config,
      router: { ...config.router, location },
      onDestroy() {
        config.onDestroy?.();
        onDestroyed();
      },
    });
  }

  getServerDom(): never {
    throw new Error('getServerDom() is only valid for server');
  }

  getApplication(): never {
    throw new Error('getApplication() is only valid for server');
  }

  /** Where the app was left, when the developer asked it to start there again. */
  private async keptLocation(): Promise<string | undefined> {
    try {
      if ((await getItem(DEV_KEEP_SCREEN)) !== 'true') return undefined;
      const kept: unknown = JSON.parse((await getItem(LAST_SCREEN_KEY)) ?? '');
      // Apps of the older shell keep something else there.
      return kept && typeof kept === 'string' ? kept : undefined;
    } catch {
      // Nothing was kept, or nothing that can be read.
      return undefined;
    }
  }
}
