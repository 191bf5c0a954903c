export { useAnalyticsEvent } from './blocks/use-analytics-event';
export { TesselError } from './errors';
export { EngagementCompGhost } from './feed/EngagementCompGhost';
export { initEngagement } from './init-engagement';
export { type FeedKitOptions, Tessel, Tessel as default } from './tessel';
