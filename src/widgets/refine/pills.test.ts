/*
 * Checks both directions between a selection and its pills: which pills and texts a selection
 * yields, and what is left of it when one pill is taken away.
 */
import { pillsOf, withoutPill } from './pills';

/**
 * Black occurs in two filters, so a pill must be matched by its id as well as its value.
 */
const selection = { cgid: ['leggings'], c_colour: ['Black', 'Rose'], c_size: ['Black'] };
const filter = (id: string, ...values: string[]) => ({
  id,
  title: id,
  values: values.map((value) => ({ value, title: `The ${value}` })),
});

// The last case brings its own refinements; the others use the default size filter, which lacks L,
// so L shows its bare value.
test.each([
  ['a filter that is offered', { c_size: ['M', 'L'] }, ['The M', 'L']],
  ['a filter that only a link knows', { c_colour: ['Black'] }, ['Black']],
  ['a filter without a value', { c_size: [''], c_colour: [] }, []],
  ['the category of the listing', { cgid: ['leggings'] }, []],
  ['a category that can be chosen', { cgid: ['tops'] }, ['The tops'], [filter('cgid', 'tops')]],
])('the pills of %s', (_, selectedRefinements, labels, refinements = [filter('c_size', 'S', 'M')]) => {
  const pills = pillsOf({ selectedRefinements, refinements });
  expect(pills.map(({ label, value }) => label ?? value)).toEqual(labels);
});

test.each([
  [
    { id: 'c_colour', value: 'Rose' },
    { ...selection, c_colour: ['Black'] },
  ],
  [
    { id: 'c_size', value: 'Black' },
    { cgid: ['leggings'], c_colour: ['Black', 'Rose'] },
  ],
])('without %j the rest stays, the category too', (pill, expected) => {
  expect(withoutPill(selection, pill)).toEqual(expected);
});
