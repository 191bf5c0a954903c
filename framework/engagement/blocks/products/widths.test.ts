/*
 * Checks the arithmetic that turns percentages of the window into slide sizes, and the height of a
 * product tile.
 */
import { type ProductSlideOptions, productSlide, tileHeight } from './widths';

// First row: 40% of 375 is 150 and 2% is 7.5, rounded to 8, so the slide is 150 + 2 * 8 = 166.
test.each<
  [
    ProductSlideOptions | undefined,
    windowWidth: number,
    boxSpace: number,
    slideWidth: number,
    padding: number,
  ]
>([
  [{ itemWidthPercent: 40, itemHorizontalPaddingPercent: 2 }, 375, 0, 166, 8],
  [{ itemWidthPercent: '80', itemHorizontalPaddingPercent: '5' }, 390, 0, 352, 20],
  [{ itemWidthPercent: 80 }, 390, 32, 280, 0],
  [undefined, 390, 0, 390, 0],
])('with %j, in a window of %i and a box that takes %i, products are %i wide', (options, ...sizes) => {
  const [windowWidth, boxSpace, slideWidth, padding] = sizes;
  expect(productSlide(options, windowWidth, boxSpace)).toEqual({ slideWidth, padding });
});

// 174 / 0.75 is 232 for the picture, plus 65 for the text.
test('a tile has room for its picture and two lines of text', () => {
  expect(tileHeight(174)).toBe(297);
});
