/*
 * Checks each ending that `toPlural` treats differently, and that an empty noun stays empty.
 */
import { toPlural } from './plural';

test.each([
  ['Tank', 'Tanks'],
  ['Sports Bra', 'Sports Bras'],
  ['Leggings', 'Leggings'],
  ['Dress', 'Dresses'],
  ['Accessory', 'Accessories'],
  ['Scarf', 'Scarves'],
  ['', ''],
])('several of "%s" are "%s"', (noun, plural) => {
  expect(toPlural(noun)).toBe(plural);
});
