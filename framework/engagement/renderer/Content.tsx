/*
 * Picks one kind of list for the blocks of a screen and gives it a function that draws a record.
 * The checks run one after the other and the first that fits returns, so their order decides when
 * a screen asks for several forms at once. Only the plain list at the end is tied to the scrolling
 * of the motion that the caller hands in.
 */
import { PullToRefresh } from '@framework/components/scrolling/PullToRefresh';
import { useEdition } from '@framework/engagement/blocks/edition';
import type { BlockRecord } from '@framework/engagement/records';
import { StyleSheet, View } from 'react-native';
import { type Drawing, drawRecord } from './draw-record';
import { EmptyText } from './EmptyText';
import { CardCarousel } from './forms/CardCarousel';
import { CardImageList } from './forms/CardImageList';
import { GradientList } from './forms/GradientList';
import { GreetingList } from './forms/GreetingList';
import { PlainPosts } from './forms/PlainPosts';
import { listItem } from './list-item';
import type { ScreenProps } from './screen';
import { TabbedStory } from './tabbed/TabbedStory';
import { useCloseStory } from './use-close-story';
import type { StoryMotion } from './use-story-motion';
import { type PostListProps, ViewableItemsChangedFlatList } from './ViewableItemsChangedFlatList';

interface ContentProps {
  screen: ScreenProps;
  drawing: Drawing;
  motion: StoryMotion;
}

/** The blocks of the content, in the kind of list that it asks for. */
export function Content({ screen, drawing, motion }: ContentProps) {
  const { json, plausibleService, refreshControl, renderEmpty, hideEmptyMessage, animateScroll } = screen;
  const { private_blocks: records = [], tabbedItems = [], storyGradient, fullScreenCardImage } = json;
  const edition = useEdition();
  const closeStory = useCloseStory(screen);
  // By now the record may be a completed copy, so the untouched one from the JSON goes along as
  // the source. A copy made on each render would look like new content to the failure boundary.
  const draw = (record: BlockRecord, index: number) =>
    drawRecord(record, drawing, String(index), records[index]);
  // A carousel without cards goes on to the checks below, where the message for empty content can
  // be shown.
  if (screen.renderType === 'carousel' && records.length > 0) {
    return <CardCarousel screen={screen} renderCard={draw} />;
  }

  if (tabbedItems.length > 0) {
    return (
      <TabbedStory
        items={tabbedItems}
        onEnd={screen.animate ? motion.close : closeStory}
        style={screen.animate && styles.aboveItsPlace}
      />
    );
  }

  const drawItem = (record: BlockRecord, index: number) =>
    draw(listItem(record, index, screen, edition, motion.close), index);
  // A `renderEmpty` that returns null or undefined counts as not given: the default text then
  // shows, unless it is hidden.
  const empty = renderEmpty?.() ?? (hideEmptyMessage ? undefined : <EmptyText empty={json.empty} />);
  // Without a list there is no pull to refresh, and nothing reads `ListEmptyComponent`, so the
  // empty case is handled here.
  if (screen.noScrollView) {
    if (records.length === 0) return empty;
    return <PlainPosts posts={records} plausibleService={plausibleService} renderPost={drawItem} />;
  }

  const list: PostListProps = {
    data: records,
    renderItem: ({ item, index }) => drawItem(item, index),
    ListEmptyComponent: empty,
    contentInsetAdjustmentBehavior: screen.contentInsetAdjustmentBehavior,
    refreshControl: refreshControl && (
      <PullToRefresh refreshing={screen.isLoading ?? false} onRefresh={() => refreshControl()} />
    ),
  };
  if (fullScreenCardImage) {
    return <CardImageList {...list} image={fullScreenCardImage} plausibleService={plausibleService} />;
  }
  // A pale story that is animated passes over the gradient list, because that one is not given the
  // motion's scroll handler.
  const isPale = screen.backButton && storyGradient?.enabled;
  if (isPale && !screen.animate) {
    return <GradientList {...list} storyGradient={storyGradient} />;
  }
  if (screen.welcomeHeader) {
    return <GreetingList {...list} name={screen.headerName} textStyle={json.headerTitleStyle} />;
  }
  return (
    <ViewableItemsChangedFlatList
      // The posts of another tag begin at their top.
      key={screen.activeTag}
      {...list}
      style={isPale && styles.aboveItsPlace}
      ref={screen.feedsRef ?? motion.list}
      plausibleService={plausibleService}
      onScroll={motion.onScroll}
      ListHeaderComponent={animateScroll ? <View style={styles.cardAbove} /> : undefined}
      ListFooterComponent={animateScroll ? <View style={styles.end} /> : undefined}
    />
  );
}

/**
 * The margins of -100 and 100 add up to 0, so the list moves up without taking more room in its
 * column.
 */
const styles = StyleSheet.create({
  // A story that slides over its card leaves the top of it free. These are as high as the screen.
  aboveItsPlace: { marginTop: -100, marginBottom: 100 },
  cardAbove: { height: 450 },
  end: { height: 100, backgroundColor: '#fff' },
});
