/*
 * Finds the story that a post opens: the one handed over, else one that the service already holds,
 * else the answer to a request, which is then handed to the service under its post. A request that
 * fails ends the loading and is told to the kit's error handler.
 */
import { toFeedRecord } from '@framework/engagement/client/posts';
import type { StoryRecord } from '@framework/engagement/records';
import { useAnswer } from '@framework/use-answer';
import { useEffect } from 'react';
import type { FeedKit } from './kit';

async function askFor(postID: string, { client, service, prepare }: FeedKit): Promise<StoryRecord> {
  // An empty id asks the service for nothing, and ends in the error below once the preparation is
  // over.
  const [post] = await Promise.all([postID ? client.fetchPost(postID) : undefined, prepare()]);
  const record = post && toFeedRecord(post.message);
  if (!record?.story) throw new Error('There is no such story');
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
  // This flag stands among the dependencies instead of the story, so a `json` that is made anew on
  // each render changes nothing there.
  const isKnown = known !== undefined;
  const { value, hasFailed } = useAnswer(
    () => (isKnown ? undefined : askFor(postID, kit)),
    [kit, postID, isKnown],
  );
  useEffect(() => {
    if (hasFailed) kit.handleError('INVALID_POST_ID');
  }, [kit, hasFailed]);
  const story = known ?? (hasFailed ? undefined : value);
  return { story, isLoading: !story && !hasFailed };
}
