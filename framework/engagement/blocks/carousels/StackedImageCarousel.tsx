import { useAppWindow } from '@platform/app-window';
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
  const window = useAppWindow();
  const size = slideSize(carousel, window.width);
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
