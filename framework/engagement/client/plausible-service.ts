import type { FeedTracker } from '@framework/engagement/tracker';
import { TLNetwork } from '@framework/network';
import { developmentHost } from '@platform/development-host';
import { getDeviceInfo } from '@platform/device';
import type { GlobalAppSettingsService } from './global-app-settings';
import { prepPlausiblePayload } from './plausible-payload';

const eventsHost = process.env.EXPO_PUBLIC_FEED_EVENTS_URL ?? developmentHost;

/** Devices are told apart by what a browser on them would say. */
function userAgentOf({ osName, osVersion, appName, appVersion } = getDeviceInfo()): string {
  const system = /^i(Pad)?OS$/i.test(osName) ? 'iPhone; CPU iPhone OS' : 'Linux; Android';
  return `Mozilla/5.0 (${system} ${osVersion.replace('.', '_')}) ${appName}/${appVersion}`;
}

/** Counts what shoppers do in the feed, apart from what the app itself counts. */
export class PlausibleService implements FeedTracker {
  private readonly network = new TLNetwork({
    baseURL: eventsHost,
    headers: { 'User-Agent': userAgentOf() },
  });
  /** On a developer's machine nobody is counted. */
  private readonly isLocalEnvironment = getDeviceInfo().appName === 'localhost';
  /** Ids of the posts that have been seen in this run of the app. */
  private readonly pagesLoggedCurrentSession = new Set<string>();

  constructor(
    private readonly appId: string | undefined,
    private readonly globalAppSettingsService: GlobalAppSettingsService,
  ) {}

  trackPostImpression = (post: object): void => this.trackOnce('postImpression', post);

  trackPageView = (page: object): void => this.trackOnce('pageview', page);

  trackDeepLinkEvent = (event: object): void => this.trackOfApp('deepLink', event);

  trackClickEvent = (click: object): void => this.trackOfApp('onClick', click);

  trackStoryEvent = (event: object): void => this.trackOfApp('showStory', { ...event, feedType: 'story' });

  trackConversion = (payload: object, revenue?: unknown): void => this.trackEvent('sales', payload, revenue);

  /** Each post counts once, in whichever feed it is. What names no post counts each time. */
  private trackOnce(name: string, payload: { postId?: string }) {
    const { postId } = payload;
    if (postId && this.pagesLoggedCurrentSession.has(postId)) return;
    if (postId) this.pagesLoggedCurrentSession.add(postId);
    this.trackEvent(name, payload);
  }

  private trackOfApp(name: string, payload: object) {
    if (this.appId) this.trackEvent(name, payload);
  }

  private trackEvent(name: string, payload: object, revenue?: unknown) {
    const isOff =
      this.globalAppSettingsService.globalAppSettingGetter('isPlausibleAnalyticsEnabled') === false;
    if (isOff || this.isLocalEnvironment) return;
    const { url, ...props } = prepPlausiblePayload(payload);
    const event = { domain: this.appId, name, props: JSON.stringify(props), url, revenue };
    // A shopper has no use for hearing that they weren't counted.
    this.network.post('/api/event', event).catch(() => {});
  }
}
