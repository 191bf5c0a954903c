import type { EngagementService, FeedContent } from '@framework/engagement/client/engagement-service';
import { inOrder, toFeedRecord } from '@framework/engagement/client/posts';
import type { EngagementTag, FeedRecord } from '@framework/engagement/records';
import type { Service } from '@framework/engagement/service';
import { withoutNulls } from '@framework/null-as-absent';

export interface FeedRequest {
  tags?: string | readonly string[];
  messageType: number;
  /** Whatever is stored. */
  isForced?: boolean;
}

export interface LoadedFeed {
  posts: FeedRecord[];
  tags: EngagementTag[];
  /** Else the posts stand in the last order that was known, or in the one in which they came. */
  isSorted: boolean;
}

interface Ordering {
  order: unknown;
  isSorted: boolean;
}

function arrange({ posts, tags }: FeedContent, { order, isSorted }: Ordering): LoadedFeed {
  if (!isSorted && posts.length === 0) throw new Error('Neither the service nor the device has posts');
  return { isSorted, posts: inOrder(posts, order).map(({ message }) => toFeedRecord(message)), tags };
}

/** The posts that are for this reader, in the order of their editors. Fails when none can be had. */
export async function loadFeed(
  client: EngagementService,
  service: Service,
  { tags, messageType, isForced }: FeedRequest,
): Promise<LoadedFeed> {
  // Needs nothing of the other two requests, and is there when they are.
  const ordering = client.fetchOrder(messageType).then(
    (order) => ({ order, isSorted: true }),
    (error) => {
      console.warn('The order of the feed could not be loaded', error);
      return { order: client.lastOrder(messageType), isSorted: false };
    },
  );
  await client.getProfile();
  const attributes = JSON.stringify(withoutNulls(service.userAttributes));
  const content = await client.fetchContent({ attributes, ...(tags && { tags }) }, messageType, isForced);
  return arrange(content, await ordering);
}

/** The posts of an earlier time, for a reader who has waited for the service long enough. Fails when there are none. */
export const loadStoredFeed = async (
  client: EngagementService,
  { tags, messageType }: FeedRequest,
): Promise<LoadedFeed> =>
  arrange(await client.readContent({ tags }, messageType), {
    order: client.lastOrder(messageType),
    isSorted: false,
  });
