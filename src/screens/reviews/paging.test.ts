/*
 * Checks both sides of the border at 25 remaining reviews, where one step takes all the rest.
 */
import { namedStep, nextStep } from './paging';

test.each([
  [50, 20, 20],
  [26, 20, 20],
  [25, 25, 20],
  [24, 24, 0],
  [1, 1, 0],
])('of %d remaining reviews the next step brings %d, and its button names %d', (remaining, count, named) => {
  expect([nextStep(remaining), namedStep(remaining)]).toEqual([count, named]);
});
