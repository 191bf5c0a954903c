/*
 * Checks the pure rules for marking filter values and orders. The marks are read back with
 * createSelectedRefinements and findSelectedSort, so each test covers writing and reading
 * together.
 */
import type { CommerceSelectedRefinements } from '@framework/commerce/records';
import type { DomainRefinement } from './records';
import { createSelectedRefinements, findSelectedSort, setSort, toggleRefinement } from './refinements';

/**
 * The selected values come first: color with red selected and blue and green beside it gives three
 * values, of which red is marked.
 */
const toRefinement = (id: string, selected: string[], ...others: string[]): DomainRefinement => ({
  id,
  title: id,
  values: [...selected, ...others].map((value) => ({
    value,
    title: value,
    isSelected: selected.includes(value),
  })),
});

/**
 * Covers a filter without marks, one with a mark, one without values and one whose values are
 * null.
 */
const refinements = [
  toRefinement('size', [], 'S', 'M'),
  toRefinement('color', ['red'], 'blue', 'green'),
  { id: 'price', title: 'price' },
  // As some services write it.
  JSON.parse('{ "id": "fit", "title": "fit", "values": null }'),
];

// Each row has a title, the choice, the mark to set and the selection expected afterwards.
test.each<[string, CommerceSelectedRefinements, boolean | undefined, CommerceSelectedRefinements]>([
  ['a value beside another', { color: ['blue'] }, true, { color: ['red', 'blue'] }],
  [
    'of several values the first',
    { size: ['M', 'S'], color: ['blue'] },
    true,
    { size: ['M'], color: ['red'] },
  ],
  ['a value off', { color: ['red'] }, false, {}],
  ['a value without a mark', { color: ['red'] }, undefined, {}],
])('marking %s', (_, choice, isSelected, selected) => {
  expect(createSelectedRefinements(toggleRefinement(refinements, choice, isSelected))).toEqual(selected);
  // The list passed in keeps its own marks, so toggling must copy.
  expect(createSelectedRefinements(refinements)).toEqual({ color: ['red'] });
});

test.each<[string, CommerceSelectedRefinements]>([
  ['of no filter', { cut: ['red'] }],
  ['that the filter hasn’t', { size: ['red'] }],
  ['of a filter without values', { price: ['10'] }],
  ['of a filter that has none', { fit: ['slim'] }],
  ['that isn’t told', {}],
])('a value %s changes nothing', (_, choice) => {
  // Compares by identity: the very same list comes back.
  expect(toggleRefinement(refinements, choice, true)).toBe(refinements);
});

test('one order at most is chosen', () => {
  const options = ['new', 'price'].map((id) => ({ id, title: id }));
  const byPrice = setSort('price', setSort('new', options));
  expect(findSelectedSort(byPrice)).toBe('price');
  // No option has the id 'gone', so the mark on 'price' is cleared and none takes its place.
  expect(findSelectedSort(setSort('gone', byPrice))).toBeUndefined();
});
