/*
 * Checks how percentages become points, from numbers and from strings.
 */
import { type SlideOptions, slideSize } from './slide-size';

// 343 × 80 / 100 is 274.4, rounded to 274. The gap passes through as points, and without options a
// slide fills the room.
test.each<[room: number, options: SlideOptions | undefined, slideWidth: number, gap: number]>([
  [343, { itemWidthPercent: 80, itemHorizontalPaddingPercent: 10 }, 274, 10],
  [358, { itemWidthPercent: '50', itemHorizontalPaddingPercent: '8' }, 179, 8],
  [390, undefined, 390, 0],
])(
  'where there is room for %i, slides with %j are %i wide, and %i apart',
  (room, options, slideWidth, gap) => {
    expect(slideSize(room, options)).toEqual({ slideWidth, gap });
  },
);
