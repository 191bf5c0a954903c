/*
 * Shows blocks of any kind as slides of a `SnapRow`, optionally shaped alike and followed by a
 * text slide that leads on. The size is worked out first, since both the height of that text and
 * the width of the slides depend on it.
 */
import { useRoom } from '@framework/engagement/blocks/nesting/use-room';
import type { VideoModalSource } from '@framework/engagement/blocks/pictures/use-picture-press';
import type { BlockRecord } from '@framework/engagement/records';
import { memo } from 'react';
import { CarouselBlockItem } from './CarouselBlockItem';
import { type CarouselFields, SnapRow } from './SnapRow';
import { slideSize } from './slide-size';
import { shapeAlike, type ViewMore, viewMoreSlide } from './slides';

interface ImageCarouselV2Props extends CarouselFields {
  items?: BlockRecord[];
  /** A text behind them, which doesn't count. */
  viewMore?: ViewMore;
  /** All pictures have the shape of the first. */
  fixedRatio?: boolean;
  /** Plays the film that a slide stands for. */
  openModal?: (video: VideoModalSource) => void;
}

/** Slides of any blocks. */
export const ImageCarouselV2 = memo(function ImageCarouselV2({
  items = [],
  viewMore,
  fixedRatio = false,
  openModal,
  ...carousel
}: ImageCarouselV2Props) {
  const size = slideSize(useRoom(carousel), carousel.options);
  const slides = fixedRatio ? shapeAlike(items) : items;
  // A list of one or none, so that it can be spread behind the others. Three blocks and this text
  // make four slides, but `totalItems` stays at three, and so does the number of dots.
  const last = viewMoreSlide(viewMore, items, size.slideWidth);
  return (
    <SnapRow
      {...carousel}
      {...size}
      totalItems={items.length}
      slides={[...slides, ...last].map((item, index) => (
        <CarouselBlockItem
          key={String(index)}
          item={item}
          slideWidth={size.slideWidth}
          openModal={openModal}
        />
      ))}
    />
  );
});
