import { numberOf } from '@framework/engagement/blocks/number-of';

export interface SlideOptions {
  /** Of the room that the carousel has. */
  itemWidthPercent?: number | string;
  /** Points between two slides, whatever the name says. */
  itemHorizontalPaddingPercent?: number | string;
}

/** In points. */
export const slideSize = (
  room: number,
  { itemWidthPercent = 100, itemHorizontalPaddingPercent = 0 }: SlideOptions = {},
): { slideWidth: number; gap: number } => ({
  slideWidth: Math.round((room * numberOf(itemWidthPercent)) / 100),
  gap: numberOf(itemHorizontalPaddingPercent),
});
