import type { EngagementService } from '@framework/engagement/client/engagement-service';
import type { ErrorHandler } from '@framework/engagement/errors';
import type { ScreenProps } from '@framework/engagement/renderer/screen';
import type { Service } from '@framework/engagement/service';
import type { FeedTracker } from '@framework/engagement/tracker';
import type { ComponentType } from 'react';

/** What a host hears of what shoppers do in a feed or in a story. */
export interface FeedAnalyticsEvent {
  postID?: string;
  title?: string;
  /** "story", "dismiss-banner", or the type of a link. */
  action: string;
  url?: string;
  eventID?: string;
  bannerID?: string;
  postPosition?: number;
}

export type AnalyticsHandler = (event: FeedAnalyticsEvent) => void;

/** What the views of one feed kit share. */
export interface FeedKit {
  client: EngagementService;
  service: Service;
  EngagementComp: ComponentType<ScreenProps>;
  plausibleService: FeedTracker;
  /** Ends when content can be shown as it should be, or else without what is missing. */
  prepare: () => Promise<void>;
  /** A view may put its own in its place. */
  handleError: ErrorHandler;
  /** By the kind of content that something has happened in. A view may put its own in their place. */
  analytics: { feed?: AnalyticsHandler; story?: AnalyticsHandler };
}

/** The props that all views of a kit take. */
export interface ViewProps {
  handleDeeplink?: (url: string) => void;
  handleWebPage?: (url: string) => void;
  handleAnalytics?: AnalyticsHandler;
  handleError?: ErrorHandler;
}
