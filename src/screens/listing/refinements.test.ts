/*
 * Checks that filter pairs from a link become lists of values by attribute, with repeated names
 * merged in order.
 */
import { convertPrefToRefinements } from './refinements';

// A name without a value still gives an empty list; only a link without names gives undefined.
test.each([
  [
    { cgid: 'sale', prefn1: 'colour', prefv1: 'Black', prefn2: 'size', prefv2: 'M' },
    { c_colour: ['Black'], c_size: ['M'] },
  ],
  [
    { prefn1: 'colour', prefv1: 'Black', prefn2: 'colour', prefv2: 'White' },
    { c_colour: ['Black', 'White'] },
  ],
  [{ prefn1: 'colour' }, { c_colour: [] }],
  [{ cgid: 'sale' }, undefined],
])('%j', (query, expected) => {
  expect(convertPrefToRefinements(query)).toEqual(expected);
});
