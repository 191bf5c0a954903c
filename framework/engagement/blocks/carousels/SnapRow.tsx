import { pageStart, snappingList } from '@framework/components/carousel/snapping-styles';
import { HorizontalRow } from '@framework/components/scrolling/HorizontalRow';
import { edgeSpace } from '@framework/engagement/blocks/nesting/card-style';
import { useRoom } from '@framework/engagement/blocks/nesting/use-room';
import type { BlockProps } from '@framework/engagement/blocks/props';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CarouselPagination, type Pagination } from './CarouselPagination';
import { CarouselContext } from './carousel-context';
import { SlideFrame, type SlideLook } from './SlideFrame';
import type { SlideOptions } from './slide-size';
import { type Autoplay, useSnapping } from './use-snapping';

/** Of an endless row, at each of its ends. */
const COPIES = 3;

/** Where the active slide stands, as a part of the room that it leaves. */
const alignments: Record<string, number> = { start: 0, center: 0.5, end: 1 };

/** What the records of all carousels may say. */
export interface CarouselFields extends BlockProps {
  options?: SlideOptions & SlideLook & { activeSlideAlignment?: string };
  autoplay?: Autoplay;
  loop?: boolean;
  pagination?: Pagination;
}

interface SnapRowProps extends CarouselFields {
  slides: readonly ReactNode[];
  /** In points, like the gap between two of them. */
  slideWidth: number;
  gap?: number;
  /** If not all slides count. */
  totalItems?: number;
  /** Between the slides and the dots. */
  children?: ReactNode;
}

/** Slides side by side, one of which snaps into its place. */
export function SnapRow({ slides, slideWidth, gap = 0, children, ...carousel }: SnapRowProps) {
  const { totalItems = slides.length, autoplay, loop = false, containerStyle, cardContainerStyle } = carousel;
  const { activeSlideAlignment = 'start', ...look } = carousel.options ?? {};
  const slideCount = slides.length;
  const step = slideWidth + gap;
  const copies = loop && slideCount > 1 ? COPIES : 0;
  const { row, active, isGliding, onScroll } = useSnapping({ slideCount, step, copies }, autoplay);

  // Neighbours also show beside the carousel, and a browser clips what reaches beyond the row.
  const room = useRoom(carousel);
  const left = edgeSpace('Left', containerStyle) + edgeSpace('Left', cardContainerStyle);
  const right = edgeSpace('Right', containerStyle) + edgeSpace('Right', cardContainerStyle);
  const inset = (room - slideWidth) * (alignments[activeSlideAlignment] ?? 0);
  const start = left + inset;
  const end = right + (activeSlideAlignment === 'center' ? inset : 0);

  const places = Array.from({ length: slideCount + 2 * copies }, (_, place) => place - copies);
  return (
    <CarouselContext value={{ currentItem: active + 1, totalItems }}>
      <View style={containerStyle}>
        <HorizontalRow
          ref={row}
          // With a keyboard it is scrolled by the arrow keys.
          tabIndex={0}
          accessibilityLabel={carousel.accessibilityLabel}
          accessibilityRole={carousel.accessibilityRole}
          decelerationRate="fast"
          disableIntervalMomentum={Boolean(autoplay)}
          snapToInterval={step}
          scrollEnabled={!isGliding}
          scrollEventThrottle={16}
          onScroll={onScroll}
          style={[styles.row, { width: left + room + right, marginLeft: -left }, snappingList(start)]}
          contentContainerStyle={{ gap, paddingLeft: start, paddingRight: end }}
        >
          {places.map((place) => {
            const index = (place + copies * slideCount) % slideCount;
            return (
              <SlideFrame
                key={place}
                isActive={index === active}
                isCopy={place !== index}
                look={look}
                style={[pageStart, { width: slideWidth }]}
              >
                {slides[index]}
              </SlideFrame>
            );
          })}
        </HorizontalRow>
        {children}
        <CarouselPagination pagination={carousel.pagination} containerStyle={containerStyle} />
      </View>
    </CarouselContext>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'flex-start' },
});
