import { toFeedRecord } from '@framework/engagement/client/posts';
import type { StoryRecord } from '@framework/engagement/records';
import { useEffect, useEffectEvent, useState } from 'react';
import type { FeedKit } from './kit';

async function askFor(postID: string, { client, service }: FeedKit): Promise<StoryRecord | undefined> {
  const post = postID ? await client.fetchPost(postID) : undefined;
  if (!post) return undefined;
  const record = toFeedRecord(post.message);
  service.setKeyedStories([record]);
  return record.story;
}

interface ShownStory {
  story?: StoryRecord;
  isLoading: boolean;
}

/** The story of a post. Only one that no feed has shown is asked for. */
export function useStory(kit: FeedKit, postID: string, json?: StoryRecord): ShownStory {
  const known = json ?? kit.service.findKeyedStory(postID);
  const [loaded, setLoaded] = useState<{ story?: StoryRecord }>();
  const keep = useEffectEvent((story?: StoryRecord) => {
    setLoaded({ story });
    if (!story) kit.handleError('INVALID_POST_ID');
  });
  const isKnown = known !== undefined;
  useEffect(() => {
    if (isKnown) return;
    let isCurrent = true;
    void Promise.all([askFor(postID, kit), kit.prepare()]).then(([story]) => {
      if (isCurrent) keep(story);
    });
    return () => {
      isCurrent = false;
    };
  }, [kit, postID, isKnown]);
  return { story: known ?? loaded?.story, isLoading: !known && !loaded };
}
