/*
 * Draws one post with a film or a picture behind its blocks, and decides what a press on it does.
 * Its own pause is kept here and shared with the film, which can change it too. The pause of the
 * whole feed comes from the context, and the film stands still if either of the two is set.
 */
import { fillingPicture } from '@framework/components/filling-picture';
import { CardContext, EngagementContext } from '@framework/engagement/blocks/contexts';
import { PressArea } from '@framework/engagement/blocks/press/PressArea';
import { useCard } from '@framework/engagement/blocks/press/use-card';
import type { Drawing } from '@framework/engagement/renderer/draw-record';
import { use, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { ContentPageContainers } from './ContentPageContainers';
import type { ContentPageRecord } from './content-page';
import { FeedContext } from './feed-context';
import { PageFilm } from './PageFilm';

interface ContentPageProps {
  page: ContentPageRecord;
  /** In view. */
  isActive: boolean;
  drawing: Drawing;
}

/** A post that fills the screen. A press follows its action; on a film without one it pauses the film. */
export function ContentPage({ page, isActive, drawing }: ContentPageProps) {
  const { backgroundContainer: background = {} } = page.containers ?? {};
  const { src, type, settings: { autoPlay = true, resizeMode = 'cover' } = {} } = background.media ?? {};
  const isFilm = type === 'video';
  const { isPaused: isFeedPaused = false } = use(FeedContext);
  const [isPaused, setPaused] = useState(!autoPlay);
  // The state of the feed at the last render, kept to notice a change while rendering. Storing the
  // new one makes the condition false in the render that follows at once. Without that it would
  // loop.
  const [wasFeedPaused, setFeedPaused] = useState(isFeedPaused);
  if (wasFeedPaused !== isFeedPaused) {
    setFeedPaused(isFeedPaused);
    // The film goes on after a hold, whatever was pressed meanwhile.
    if (!isFeedPaused) setPaused(false);
  }
  const { cardPosition } = use(EngagementContext);
  // A page without a position of its own takes that of the card from the surrounding context.
  const { id, name, story, actions, position = cardPosition } = page;
  const card = useCard({ id, name, story, actions, position, discoverPath: '/' });

  // Stays undefined without a type of action, and so does the handler made from it. That is what
  // turns a press on a film into a pause below.
  const open = actions?.type ? card.press : undefined;
  const follow =
    open &&
    (() => {
      // Only a truthy result of the press pauses the film. Otherwise it plays on.
      if (open()) setPaused(true);
    });
  // Made before the branches, as the same blocks go into either kind of press area.
  const containers = <ContentPageContainers page={page} drawing={drawing} />;
  return (
    <CardContext value={card.value}>
      <View style={[styles.page, { backgroundColor: background.style?.backgroundColor }]}>
        {isFilm ? (
          <PageFilm
            {...background}
            isActive={isActive}
            isPaused={isPaused || isFeedPaused}
            setPaused={setPaused}
          />
        ) : (
          <Image
            source={{ uri: src }}
            resizeMode={resizeMode === 'none' ? 'cover' : resizeMode}
            style={styles.picture}
          />
        )}
        {isFilm && !follow ? (
          // With a keyboard or a screen reader the film is paused at its progress bar.
          <Pressable
            accessible={false}
            tabIndex={-1}
            style={styles.page}
            onPress={() => setPaused(!isPaused)}
          >
            {containers}
          </Pressable>
        ) : (
          <PressArea holdsBlocks style={styles.page} onPress={follow}>
            {containers}
          </PressArea>
        )}
      </View>
    </CardContext>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  picture: fillingPicture,
});
