/*
 * Checks which title wins. "Tank" and "Tans" are both one letter away from "tan", so the first is
 * taken.
 */
import { closestMatch } from './closest-match';

test.each([
  ['a slip', 'legginsg', ['Tanks', 'Leggings', 'Legging Set'], 'Leggings'],
  ['the case does not count', 'HALO', ['Hale', 'halo'], 'halo'],
  ['of equals the first', 'tan', ['Tank', 'Tans'], 'Tank'],
  ['nothing to choose from', 'tank', [], undefined],
])('%s', (_, text, titles, expected) => {
  expect(closestMatch(text, titles)).toBe(expected);
});
