import type { StoryRecord } from '@framework/engagement/records';
import { backButtonPlace } from '@framework/engagement/renderer/BackArrow';
import type { ScreenProps } from '@framework/engagement/renderer/screen';
import { memo, type ReactNode, useMemo } from 'react';
import { StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { EngagementCompGhost } from './EngagementCompGhost';
import { newHandlers } from './handlers';
import type { FeedKit, ViewProps } from './kit';
import { useDynamicData } from './use-dynamic-data';
import { useOwnHandlers } from './use-own-handlers';
import { useStory } from './use-story';

export interface TesselStoryProps
  extends ViewProps,
    Pick<ScreenProps, 'backButton' | 'contentInsetAdjustmentBehavior'> {
  /** Of the post. A name that a link has for it serves as well. */
  postID?: string;
  /** The story itself, where it is at hand. */
  json?: StoryRecord;
  handleCloseStory?: () => void;
  /** Stands in the place of a story that can't be had. */
  renderEmpty?: () => ReactNode;
  /** Draws a story that is nothing but a page of the web. */
  renderWebPage?: (url: string) => ReactNode;
  /** Drawn in place of the arrow back. */
  renderBackButton?: () => ReactNode;
  backArrowPosition?: ViewStyle;
}

/** What a post opens. */
export const TesselStory = memo(function TesselStory({
  kit,
  postID = '',
  json,
  handleCloseStory,
  handleDeeplink,
  handleAnalytics,
  handleError,
  renderEmpty,
  renderWebPage,
  renderBackButton,
  backArrowPosition,
  ...screen
}: TesselStoryProps & { kit: FeedKit }) {
  const { EngagementComp, service } = kit;
  useOwnHandlers(kit, 'story', { handleAnalytics, handleError });
  const { story, isLoading } = useStory(kit, postID, json);
  const dynamicData = useDynamicData(service);
  const content = useMemo(
    () => ({ private_type: 'story', ...story, empty: { message: 'No Story Found' } }),
    [story],
  );
  if (isLoading) return <EngagementCompGhost style={styles.fill} />;
  if (!story && renderEmpty) return renderEmpty();
  if (story?.html && renderWebPage) return renderWebPage(story.html.link);
  return (
    <View style={styles.fill}>
      <EngagementComp
        {...screen}
        json={content}
        id={postID}
        dynamicData={dynamicData}
        backArrowPositionStyle={backArrowPosition}
        handleBackPress={handleCloseStory}
        {...newHandlers(kit.plausibleService, { followLink: handleDeeplink })}
        handleAttributeChange={(attributes) => {
          service.userAttributes = attributes;
        }}
        renderBackButton={
          renderBackButton &&
          ((goBack) => (
            <TouchableOpacity
              accessibilityRole="button"
              style={[backButtonPlace, backArrowPosition, story?.backArrowPosition]}
              onPress={() => goBack?.(postID)}
            >
              {renderBackButton()}
            </TouchableOpacity>
          ))
        }
      />
    </View>
  );
});

const styles = StyleSheet.create({ fill: { flex: 1, justifyContent: 'center' } });
