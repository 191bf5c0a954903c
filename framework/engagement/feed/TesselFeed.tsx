import { messageTypes } from '@framework/engagement/client/engagement-service';
import type { NavigateToPostEvent } from '@framework/engagement/records';
import type { ScreenProps } from '@framework/engagement/renderer/screen';
import { memo, type ReactElement, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { EngagementCompGhost } from './EngagementCompGhost';
import { newHandlers } from './handlers';
import type { FeedKit, ViewProps } from './kit';
import { useDynamicData } from './use-dynamic-data';
import { findTag, useFeed } from './use-feed';
import { useOwnHandlers } from './use-own-handlers';

export interface TesselFeedProps
  extends ViewProps,
    Pick<
      ScreenProps,
      | 'contentInsetAdjustmentBehavior'
      | 'feedsRef'
      | 'handleVideoModalOpen'
      | 'onPressTag'
      | 'renderEmpty'
      | 'renderTagNavigationItem'
      | 'showAllFilter'
      | 'showTagsNav'
      | 'tagContainerStyle'
      | 'tagNavigationType'
      | 'touchableActiveOpacity'
    > {
  tags?: string | readonly string[];
  /** Id or slug of the tag whose posts are shown first. */
  initialTag?: string;
  handleShowStory?: (postId: string) => void;
  /** Also loads anew whenever the shopper comes back to the app. */
  refreshAppOnForeground?: boolean;
  /** Shows one post at a time, as high as the screen. Then there are other posts. */
  isStacked?: boolean;
  /** Else the posts stand one after another, in a page that scrolls by itself. */
  scroll?: boolean;
  /** Stands there until the first posts do, in place of their outlines. */
  renderLoading?: () => ReactElement | null;
}

/** A list of posts that are chosen for their reader. */
export const TesselFeed = memo(function TesselFeed({
  kit,
  tags,
  initialTag,
  handleShowStory,
  handleDeeplink,
  handleAnalytics,
  handleError,
  refreshAppOnForeground,
  isStacked = false,
  scroll = true,
  renderLoading = () => <EngagementCompGhost style={styles.fill} />,
  ...screen
}: TesselFeedProps & { kit: FeedKit }) {
  const { EngagementComp, service, plausibleService: tracker } = kit;
  const messageType = isStacked ? messageTypes.stacked : messageTypes.scrollable;
  useOwnHandlers(kit, 'feed', { handleAnalytics, handleError });
  const feed = useFeed(kit, { tags, initialTag, messageType, refreshAppOnForeground });
  const dynamicData = useDynamicData(service);
  const json = useMemo(
    () => ({ private_type: isStacked ? 'stacked-feed' : 'feed', private_blocks: feed.posts }),
    [isStacked, feed.posts],
  );
  const showStory = ({ postId, json: story }: NavigateToPostEvent) => {
    if (feed.posts?.some(({ id }) => id === postId)) return handleShowStory?.(postId);
    // A card inside another block is no post. Its story is found for as long as the app runs.
    const id = crypto.randomUUID();
    service.setKeyedStories([{ id, story }]);
    handleShowStory?.(id);
  };
  if (!feed.posts) return renderLoading();
  return (
    <View style={(scroll || isStacked) && styles.fill}>
      <EngagementComp
        {...screen}
        json={json}
        plausibleService={tracker}
        noScrollView={!scroll}
        refreshControl={feed.refresh}
        hideEmptyMessage
        dynamicData={dynamicData}
        availableTags={feed.tags}
        initialTag={findTag(feed.tags, initialTag)?.id}
        activeTag={feed.tag}
        previousTag={feed.previousTag}
        {...newHandlers(tracker, {
          followLink: handleDeeplink,
          showStory: handleShowStory && showStory,
        })}
        handleAttributeChange={(attributes) => {
          service.userAttributes = attributes;
        }}
      />
    </View>
  );
});

const styles = StyleSheet.create({ fill: { flex: 1, justifyContent: 'center' } });
