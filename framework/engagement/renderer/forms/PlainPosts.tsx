import type { BlockRecord } from '@framework/engagement/records';
import { reportImpression } from '@framework/engagement/renderer/report-impression';
import type { FeedTracker } from '@framework/engagement/tracker';
import { type ReactElement, useEffect } from 'react';

interface PlainPostsProps {
  posts: BlockRecord[];
  plausibleService?: FeedTracker;
  renderPost: (post: BlockRecord, index: number) => ReactElement | null;
}

/** Posts in a page that scrolls by itself. They count as seen when they are drawn. */
export function PlainPosts({ posts, plausibleService: tracker, renderPost }: PlainPostsProps) {
  useEffect(() => {
    for (const post of posts) reportImpression(post, tracker);
  }, [posts, tracker]);
  return posts.map(renderPost);
}
