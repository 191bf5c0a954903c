import { FeedContext } from '@framework/engagement/renderer/stacked/feed-context';
import { memo } from 'react';
import type { FeedKit } from './kit';
import { TesselFeed, type TesselFeedProps } from './TesselFeed';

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
    | 'showTagsNav'
    | 'tagContainerStyle'
    | 'tagNavigationType'
    | 'tags'
  > {
  kit: FeedKit;
  /** No film plays meanwhile. */
  videoPaused?: boolean;
}

/** Posts that fill the screen, one below the other. */
export const TesselStacked = memo(function TesselStacked({
  videoPaused = false,
  ...feed
}: TesselStackedProps) {
  return (
    <FeedContext value={{ isPaused: videoPaused }}>
      <TesselFeed {...feed} isStacked />
    </FeedContext>
  );
});
