/*
 * Reports a post as seen in a scrollable feed. Without a tracker nothing happens.
 */
import type { BlockRecord } from '@framework/engagement/records';
import type { FeedTracker } from '@framework/engagement/tracker';

export const reportImpression = (post: BlockRecord, tracker?: FeedTracker): void =>
  tracker?.trackPostImpression({ ...post, postId: post.id, feedType: 'scrollable-feed' });
