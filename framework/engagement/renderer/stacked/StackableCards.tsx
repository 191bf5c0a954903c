/*
 * Shows posts as the pages of a vertical pager, each as high as the scroll view. The scroll offset
 * gives the active page, which decides what is drawn, which film may play and which impression is
 * reported. Pages further away keep an empty view of full height, so that offsets and page numbers
 * stay in step.
 */
import { FailureBoundary } from '@framework/app-shell/modals/FailureBoundary';
import { keysOf } from '@framework/engagement/keys-of';
import { feedTypeOf } from '@framework/engagement/records';
import type { Drawing } from '@framework/engagement/renderer/draw-record';
import type { ScreenProps } from '@framework/engagement/renderer/screen';
import { useAppWindow } from '@platform/app-window';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ContentPage } from './ContentPage';
import type { ContentPageRecord } from './content-page';
import { FeedContext } from './feed-context';

interface StackableCardsProps {
  screen: ScreenProps;
  drawing: Drawing;
}

/** Posts that fill the screen, one below the other. Only the one in view and its neighbours are drawn. */
export function StackableCards({ screen, drawing }: StackableCardsProps) {
  const { json, plausibleService: tracker } = screen;
  const pages: ContentPageRecord[] = json.private_blocks ?? [];
  const keys = keysOf(pages);
  const { feedsRef } = use(FeedContext);
  const window = useAppWindow();
  // The height of the window serves until the layout is known, which may leave less room.
  const [height, setHeight] = useState(window.height);
  const [activePage, setActivePage] = useState(0);

  // Reads the current pages and tracker without making the effect depend on them. A page is thus
  // reported when it becomes active, and not again because the content was rendered anew. In an
  // empty feed there is no page at 0 and nothing is reported.
  const report = useEffectEvent((index: number) => {
    const page = pages[index];
    if (page) tracker?.trackPostImpression({ ...page, feedType: feedTypeOf(json) });
  });
  useEffect(() => report(activePage), [activePage]);

  // At a height of 800 an offset of 1100 gives 1.375, which is page 1, and 1200 gives 1.5, which
  // is page 2, so the change comes halfway. With page 1 active, pages 0 to 2 are drawn.
  return (
    <ScrollView
      ref={feedsRef}
      testID="pager-view"
      pagingEnabled
      // With a keyboard it is scrolled by the arrow keys.
      tabIndex={0}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      onScroll={({ nativeEvent }) => setActivePage(Math.round(nativeEvent.contentOffset.y / height))}
      style={styles.fill}
    >
      {pages.map((page, index) => (
        <View key={keys[index]} style={{ height }}>
          {Math.abs(index - activePage) <= 1 && (
            <FailureBoundary subject={page}>
              <ContentPage page={page} isActive={index === activePage} drawing={drawing} />
            </FailureBoundary>
          )}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
