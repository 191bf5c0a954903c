/*
 * Checks that tiles and gaps fill the room exactly, whichever way the width is rounded: 112 + 112
 * + 111 and two gaps of 10 make 355.
 */
import { tileWidths } from './tile-widths';

test.each([
  [355, 3, 10, { width: 112, last: 111 }],
  [355, 3, 0, { width: 118, last: 119 }],
  [343, 2, 0, { width: 172, last: 171 }],
  [343, 1, 10, { width: 343, last: 343 }],
])(
  'where there is room for %i, %i tiles with %i between them are as wide as %j',
  (room, columns, gap, widths) => {
    expect(tileWidths(room, columns, gap)).toEqual(widths);
  },
);
