/*
 * Checks the side of an icon: padding of 100 at both ends leaves 600, a third is 200, and 30 per
 * cent of that is 60.
 */
import { calculatePercentage } from './icon-size';

test.each([
  [30, undefined, 80],
  ['30', { paddingTop: 100, paddingBottom: 100 }, 60],
  [30, { paddingTop: 100 }, 80],
  [undefined, undefined, 0],
])('on a screen 800 high, an icon of %j per cent in a page with %j is %j wide', (width, padding, side) => {
  expect(calculatePercentage(width, 800, padding)).toBeCloseTo(side);
});
