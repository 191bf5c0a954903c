/*
 * Draws the records as nested blocks and hands them to `SnapRow` as its slides. One size, worked
 * out from the carousel's room, sets both the row's steps and the width that the blocks are told.
 */
import { drawNested, useSlot } from '@framework/engagement/blocks/nesting/nested';
import { useRoom } from '@framework/engagement/blocks/nesting/use-room';
import type { BlockRecord } from '@framework/engagement/records';
import { withoutUndefined } from '@framework/without-undefined';
import { memo } from 'react';
import { type CarouselFields, SnapRow } from './SnapRow';
import { slideSize } from './slide-size';

interface CustomCarouselProps extends CarouselFields {
  items?: BlockRecord[];
}

/** Slides of few kinds of blocks. */
export const CustomCarouselBlock = memo(function CustomCarouselBlock({
  items = [],
  ...carousel
}: CustomCarouselProps) {
  const { id, name, options } = carousel;
  const size = slideSize(useRoom(carousel), options);
  const slot = useSlot('CustomCarousel');
  // Each item is spread over these, so its own `id`, `name` or `parentWidth` wins and the
  // carousel's fill the gaps.
  const shared = withoutUndefined({ id, name, parentWidth: size.slideWidth });
  return (
    <SnapRow {...carousel} {...size} slides={items.map((item) => drawNested({ ...shared, ...item }, slot))} />
  );
});
