import { lateComponent } from '@framework/components/late-component';
import { loadOnce } from '@framework/load-once';
import { loadHttpLibrary } from '@framework/network/network';
import { developmentHost } from '@platform/development-host';
import type { Block } from './blocks/nesting/nested';
import type { FeedProps } from './blocks/props';
import type { EngagementServiceConfig } from './client/engagement-service';
import type { ErrorHandler } from './errors';
import { dismissBanner, viewLink, viewStory } from './events';
import type { FeedAnalyticsEvent, FeedKit } from './feed/kit';
import type { FontOptions } from './feed/prepare';
import type { StoryRecord } from './records';
import { Service } from './service';

type Text = string | null;

export interface FeedKitOptions
  extends Pick<EngagementServiceConfig, 'cacheTTLMinutes' | 'useHTTPCache'>,
    Pick<FeedProps, 'portalComponents'>,
    FontOptions {
  appId?: string;
  apiURL?: string;
  handleAnalytics?: (postId: Text, title: Text, action: Text, url: Text, eventId: Text) => void;
  handleError?: ErrorHandler;
  /** Blocks of the app's own, by the keys of those that they replace or add. */
  layoutComponents?: Record<string, Block>;

  // These serve the views that aren't given their own.
  handleCloseStory?: () => void;
  handleDeeplink?: (url: string) => void;
  handleShowStory?: (postId: string, story: StoryRecord) => void;
}

/** Hands what has happened in a post to those who count such things in its kind of content. */
function followEvents(service: Service, analytics: FeedKit['analytics']) {
  const tell = (contentType: string | undefined, event: FeedAnalyticsEvent) => {
    if (contentType === 'feed' || contentType === 'story') analytics[contentType]?.(event);
  };
  service.registerEventSubscriber(
    dismissBanner.subscribe(
      ({ id: postID, title, tag: eventID, bannerId: bannerID, value: url, contentType }) =>
        tell(contentType, { postID, title, action: 'dismiss-banner', eventID, bannerID, url }),
    ),
  );
  service.registerEventSubscriber(
    viewLink.subscribe(({ id: postID, title, type, value: url, tag: eventID, postPosition, contentType }) =>
      tell(contentType, { postID, title, action: type ?? 'deep-link', url, eventID, postPosition }),
    ),
  );
  service.registerEventSubscriber(
    viewStory.subscribe(({ id: postID, title, tag: eventID, postPosition, contentType }) =>
      tell(contentType, { postID, title, action: 'story', eventID, postPosition }),
    ),
  );
}

/**
 * Everything that an app needs to show the posts of its engagement service. All but the reader's record comes with the
 * first view: an app knows its reader long before that.
 */
export function Tessel(options: FeedKitOptions) {
  const { appId, apiURL, handleAnalytics, handleError = () => {}, handleDeeplink, handleShowStory } = options;
  const report = ({ postID, title, action, url, eventID }: FeedAnalyticsEvent) =>
    handleAnalytics?.(postID || null, title || null, action || null, url || null, eventID || null);
  const analytics: FeedKit['analytics'] = { feed: report, story: report };

  const loadViews = loadOnce(async () => {
    // The views ask for their posts at once.
    const [{ makeViews }] = await Promise.all([import('./feed/views'), loadHttpLibrary()]);
    return makeViews({
      service,
      analytics,
      handleError,
      client: {
        appId,
        baseURL: apiURL || `${developmentHost}/engagement-general/v1`,
        cacheTTL: 0,
        cacheTTLMinutes: options.cacheTTLMinutes,
        useHTTPCache: options.useHTTPCache,
      },
      screen: {
        bravixEnvironment: options.bravixEnvironment,
        portalComponents: options.portalComponents,
        components: options.layoutComponents,
        handleBackPress: options.handleCloseStory,
      },
      fonts: options,
      host: {
        followLink: handleDeeplink,
        showStory: handleShowStory && (({ postId, json }) => handleShowStory(postId, json)),
      },
    });
  });
  const service = new Service(async (userId) => {
    const { client } = await loadViews();
    await client.getProfile(userId, true);
  });
  followEvents(service, analytics);
  if (!appId) handleError('NO_APP_ID');
  return {
    TesselService: service,
    TesselFeed: lateComponent(async () => (await loadViews()).TesselFeed),
    TesselStacked: lateComponent(async () => (await loadViews()).TesselStacked),
    TesselStory: lateComponent(async () => (await loadViews()).TesselStory),
    /** Counts a purchase that began with a post. */
    trackConversion: async (purchase: object, revenue?: unknown): Promise<void> =>
      (await loadViews()).trackConversion(purchase, revenue),
  };
}
