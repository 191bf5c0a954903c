/*
 * Groups the records in pairs and gives each pair a slide of a `SnapRow`. Slides are counted, not
 * records: five records make three slides and three dots.
 */
import { useRoom } from '@framework/engagement/blocks/nesting/use-room';
import { memo } from 'react';
import { type CarouselFields, SnapRow } from './SnapRow';
import { StackedCarouselItem, type StackedRecord } from './StackedCarouselItem';
import { slideSize } from './slide-size';
import { inPairs } from './slides';

interface StackedImageCarouselProps extends CarouselFields {
  items?: StackedRecord[];
}

/** Slides of two blocks each. */
export const StackedImageCarousel = memo(function StackedImageCarousel({
  items = [],
  ...carousel
}: StackedImageCarouselProps) {
  // Goes to the row and to each slide, so the gap beside the slides is also the gap between two
  // stacked blocks.
  const size = slideSize(useRoom(carousel), carousel.options);
  return (
    <SnapRow
      {...carousel}
      {...size}
      slides={inPairs(items).map((pair, index) => (
        <StackedCarouselItem key={String(index)} item={pair} {...size} />
      ))}
    />
  );
});
