/*
 * Checks when a count may be named for the size filter: for one offered value alone, while the
 * other filters are as in force.
 */
import { resultCount } from './result-count';

const sizes = {
  id: 'c_size',
  title: 'Size',
  values: [
    { value: 'S', title: 'S', count: 30 },
    { value: 'M', title: 'M', count: 12 },
  ],
};
/**
 * The emptied c_fit of the last case is missing here, yet both sides must count as equal.
 */
const inForce = { cgid: ['tops'], c_color: ['Black'] };

test.each([
  ['one value', { ...inForce, c_size: ['M'] }, 12],
  ['several values', { ...inForce, c_size: ['S', 'M'] }, undefined],
  ['none', { ...inForce, c_size: [] }, undefined],
  ['a value that is not offered', { ...inForce, c_size: ['XL'] }, undefined],
  ['one value after a change elsewhere', { ...inForce, c_color: ['Rose'], c_size: ['M'] }, undefined],
  ['one value after a filter was opened and left', { ...inForce, c_fit: [], c_size: ['M'] }, 12],
])('of %s', (_, selection, count) => {
  expect(resultCount(sizes, selection, inForce)).toBe(count);
});
