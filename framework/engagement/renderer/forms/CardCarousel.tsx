/*
 * Shows the cards of a screen in a carousel and lays a page counter and a title over them. Turning
 * to another card emits an event and updates the page, which feeds both the counter and the timing
 * of autoplay. The cards in turn receive the means to fade what lies over them and to stop the row
 * from scrolling.
 */
import { MultiCarousel } from '@framework/components/carousel/MultiCarousel';
import { useTransition } from '@framework/components/layers/use-transition';
import { swipeCard } from '@framework/engagement/events';
import type { BlockRecord } from '@framework/engagement/records';
import type { ScreenProps } from '@framework/engagement/renderer/screen';
import { withoutUndefined } from '@framework/without-undefined';
import { type ReactElement, useState } from 'react';
import { Animated, StyleSheet, Text } from 'react-native';

interface CardCarouselProps {
  screen: ScreenProps;
  /** Draws a card with what it needs to hide the rest of the screen. */
  renderCard: (card: BlockRecord, index: number) => ReactElement | null;
}

/** Cards that fill the screen, one beside the other, with their number and a title over them. */
export function CardCarousel({ screen, renderCard }: CardCarouselProps) {
  // The delay is the time on the first card, the interval that on the others: 1000 and then 3000
  // ms by default.
  const { json, autoplay = false, autoplayDelay = 1000, autoplayInterval = 3000, navBarTitle } = screen;
  const cards = json.private_blocks ?? [];
  // Counts from 1, as it is shown, while the indexes of the carousel count from 0.
  const [page, setPage] = useState(1);
  const [canScroll, setScrollEnabled] = useState(true);
  const counter = useTransition({ opacity: 1 });
  const title = useTransition({ opacity: 1, translateY: 0 });
  // Spread into the record of each card, where they replace fields of the same names. Since the
  // cards share them, a card that fades the counter fades it for the whole screen.
  const handles = { AnimatedPageCounter: counter, AnimatedNavTitle: title, setScrollEnabled };
  // Turning to index 2 emits position 3 and shows page 3. An index without a card still emits its
  // position, but no title or id.
  const turnTo = (index: number) => {
    const { name, id } = cards[index] ?? {};
    swipeCard.emit(withoutUndefined({ title: name, id, position: index + 1 }));
    setPage(index + 1);
  };
  return (
    <>
      <MultiCarousel
        data={cards}
        itemsPerPage={1}
        renderItem={({ item, index }) => renderCard({ ...item, ...handles, position: index + 1 }, index)}
        autoplay={autoplay}
        autoplayTimeoutDuration={page === 1 ? autoplayDelay : autoplayInterval}
        scrollEnabled={canScroll}
        onSlideChange={({ nextIndex }) => turnTo(nextIndex)}
        hidePageIndicator
        style={styles.fill}
        contentContainerStyle={styles.cards}
      />
      {cards.length > 0 && (
        <Animated.View style={[styles.counter, json.pageCounterStyle, counter.style]}>
          <Text style={[styles.number, json.pageNumberStyle]}>{`${page} / ${cards.length}`}</Text>
        </Animated.View>
      )}
      {navBarTitle && (
        <Animated.Text style={[styles.title, json.navBarTitleStyle, title.style]}>
          {navBarTitle}
        </Animated.Text>
      )}
    </>
  );
}

/**
 * Counter and title are placed absolutely, so they take no height from the cards, which are at
 * least as high as the carousel.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  cards: { minHeight: '100%' },
  counter: { position: 'absolute', top: 70, left: 20 },
  number: { color: '#fff', fontWeight: '500' },
  title: { position: 'absolute', top: 60, width: '100%', textAlign: 'center', color: '#000', fontSize: 14 },
});
