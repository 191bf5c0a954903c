import type { EngagementTag, FeedRecord } from '@framework/engagement/records';
import { onAppStateChange } from '@platform/app-state';
import { type RefObject, startTransition, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FeedKit } from './kit';
import { type LoadedFeed, loadFeed, loadStoredFeed } from './load-feed';

/** Without an answer for so many milliseconds, the service counts as away. */
const PATIENCE = 5000;

interface FeedOptions {
  tags?: string | readonly string[];
  /** Id or slug of the tag whose posts are shown first. */
  initialTag?: string;
  messageType: number;
  refreshAppOnForeground?: boolean;
}

interface ShownFeed {
  /** The id of the tag that the posts were asked for by. */
  tag?: string;
  /** Nothing until the first load has ended. */
  posts?: FeedRecord[];
  tags: EngagementTag[];
}

export interface Feed extends ShownFeed {
  /** The id of the tag that was chosen last. */
  previousTag: RefObject<string>;
  /** Asks the service anew, under a tag if one is given. */
  refresh: (tagId?: string) => void;
}

export const findTag = (tags: EngagementTag[], name?: string) =>
  tags.find(({ id, slug }) => name !== undefined && (id === name || slug === name));

/** The posts of a feed, which follow what is known of their reader. */
export function useFeed(kit: FeedKit, options: FeedOptions): Feed {
  const { tags, initialTag, messageType, refreshAppOnForeground } = options;
  const [shown, show] = useState<ShownFeed>({ tags: [] });
  const previousTag = useRef('');
  const latest = useRef(0);

  /** When the reader began to wait for posts. */
  const waitsSince = useRef<number>(undefined);

  const present = (loaded: LoadedFeed, filter: string, isForced: boolean) => {
    kit.service.setKeyedStories(loaded.posts);
    // Whoever pulls a feed down sees all of its tags, unless it has had none until then.
    const isFirst = !filter && !(isForced && shown.tags.length > 0);
    const first = isFirst ? findTag(loaded.tags, initialTag)?.id : undefined;
    startTransition(() =>
      show((before) => ({
        tag: filter || first,
        // The content of a post may tell its tags anew, whatever it takes for some.
        posts: first ? loaded.posts.filter((post) => [post.tags].flat().includes(first)) : loaded.posts,
        tags: filter ? before.tags : loaded.tags,
      })),
    );
    if (loaded.posts.length === 0) kit.handleError('EMPTY_FEED');
    if (!loaded.isSorted) kit.handleError('FETCH_FEED_ERROR');
  };
  const showNone = () => show((before) => ({ ...before, posts: before.posts ?? [] }));
  const fail = (error: unknown) => {
    console.warn('The feed could not be loaded', error);
    kit.handleError('FETCH_FEED_ERROR');
    showNone();
  };

  const load = async (tagId?: string, isForced = false) => {
    latest.current += 1;
    const own = latest.current;
    // Questions that are shown together each tell of their answer. One request is enough for all.
    await Promise.resolve();
    if (own !== latest.current) return;
    const filter = tagId || previousTag.current;
    const request = { tags: filter || tags, messageType, isForced };
    const preparation = kit.prepare();
    const take = async (loading: Promise<LoadedFeed>, giveUp: (error: unknown) => void) => {
      const [result] = await Promise.allSettled([loading, preparation]);
      // What was asked for later is what the reader wants to see.
      if (own !== latest.current) return;
      waitsSince.current = undefined;
      try {
        if (result.status === 'rejected') throw result.reason;
        present(result.value, filter, isForced);
      } catch (error) {
        giveUp(error);
      }
    };

    waitsSince.current ??= Date.now();
    const patience = setTimeout(
      // Without stored posts nothing has failed yet: those of the service may still come.
      () => void take(loadStoredFeed(kit.client, request), showNone),
      waitsSince.current + PATIENCE - Date.now(),
    );
    await take(loadFeed(kit.client, kit.service, request), fail);
    clearTimeout(patience);
    // Stored posts that are still being read come too late.
    if (own === latest.current) latest.current += 1;
  };

  const loadAgain = useEffectEvent(() => void load());
  useEffect(() => {
    loadAgain();
    return kit.service.attributesChanged.subscribe(() => loadAgain());
  }, [kit]);
  useEffect(() => {
    if (!refreshAppOnForeground) return;
    return onAppStateChange((state) => {
      if (state === 'active') loadAgain();
    });
  }, [refreshAppOnForeground]);
  return { ...shown, previousTag, refresh: (tagId) => void load(tagId, true) };
}
