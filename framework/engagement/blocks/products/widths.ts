import { numberOf } from '@framework/engagement/blocks/number-of';

/** A part of the window, in whole points. */
const wp = (percent: number | string, windowWidth: number) =>
  Math.round((numberOf(percent) * windowWidth) / 100);

/** Points below each picture, for the name and the price. */
export const TEXT_HEIGHT = 65;

/** Pictures are three wide and four high. */
export const tileHeight = (itemWidth: number) => itemWidth / 0.75 + TEXT_HEIGHT;

export interface ProductSlideOptions {
  itemWidthPercent?: number | string;
  /** At each side of a tile. */
  itemHorizontalPaddingPercent?: number | string;
}

/** Both are parts of the window here, from which the box around the carousel takes its room. */
export function productSlide(
  { itemWidthPercent = 100, itemHorizontalPaddingPercent = 0 }: ProductSlideOptions = {},
  windowWidth: number,
  boxSpace: number,
) {
  const padding = wp(itemHorizontalPaddingPercent, windowWidth);
  return { padding, slideWidth: wp(itemWidthPercent, windowWidth) + 2 * padding - boxSpace };
}
