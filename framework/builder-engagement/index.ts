export { EngagementCompGhost } from '@framework/engagement/feed/EngagementCompGhost';
export { TLEngagement, TLEngagement as default } from './tl-engagement';
