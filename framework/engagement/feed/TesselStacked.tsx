/*
 * Shows a TesselFeed in its stacked form. The pause flag and the scroll ref go down through
 * FeedContext, past the feed, to what draws the posts.
 */
import { FeedContext } from '@framework/engagement/renderer/stacked/feed-context';
import { memo, type Ref } from 'react';
import type { ScrollViewInstance } from 'react-native';
import type { FeedKit } from './kit';
import { TesselFeed, type TesselFeedProps } from './TesselFeed';

/**
 * What is picked here reaches TesselFeed unchanged; the two fields declared below are taken out
 * first.
 */
interface TesselStackedProps
  extends Pick<
    TesselFeedProps,
    | 'handleAnalytics'
    | 'handleDeeplink'
    | 'handleError'
    | 'handleShowStory'
    | 'handleWebPage'
    | 'initialTag'
    | 'renderTagNavigationItem'
    | 'scroll'
    | 'showTagsNav'
    | 'tagContainerStyle'
    | 'tagNavigationType'
    | 'tags'
  > {
  kit: FeedKit;
  /** Turns the posts from outside. */
  feedsRef?: Ref<ScrollViewInstance>;
  /** No film plays meanwhile. */
  videoPaused?: boolean;
}

/** Posts that fill the screen, one below the other. */
export const TesselStacked = memo(function TesselStacked({
  videoPaused = false,
  feedsRef,
  ...feed
}: TesselStackedProps) {
  // isStacked comes after the spread, so nothing in feed can override it.
  return (
    <FeedContext value={{ isPaused: videoPaused, feedsRef }}>
      <TesselFeed {...feed} isStacked />
    </FeedContext>
  );
});
