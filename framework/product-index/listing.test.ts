/*
 * Checks how an order is parted from the filters chosen with it, and how the next query is built
 * in three layers: the query that opened the listing, then what the listing reports as in force,
 * then the changes, each laid over the one before.
 */
import type { CommerceProductIndex, CommerceProductQuery } from '@framework/commerce/records';
import { followUpQuery, SORT_ITEM_KEY, splitSort } from './listing';

test('an order is told from the filters that were chosen with it', () => {
  expect(splitSort({ [SORT_ITEM_KEY]: ['price'], c_size: ['M'] })).toEqual({
    sortBy: 'price',
    refinements: { c_size: ['M'] },
  });
  // `toEqual` passes over undefined properties, so the `sortBy: undefined` that comes back matches
  // an object without it.
  expect(splitSort({ c_size: [] })).toEqual({ refinements: { c_size: [] } });
});

const query = { categoryId: 'tops', sortBy: 'best', refinements: { c_size: ['M'] } };
const listing: CommerceProductIndex = { products: [] };
const refined = { selectedSortingOption: 'price', selectedRefinements: { c_color: ['Black'] } };

// An empty selection still replaces the filters of the query, while an absent one leaves them. In
// the last row a `sortBy` that is named but undefined clears the order `price`.
test.each<[string, CommerceProductIndex, CommerceProductQuery, CommerceProductQuery]>([
  ['what the listing was opened with', listing, { page: 2 }, { ...query, page: 2 }],
  [
    'the order and the filters in force',
    { ...listing, ...refined },
    { page: 2 },
    { categoryId: 'tops', sortBy: 'price', refinements: { c_color: ['Black'] }, page: 2 },
  ],
  [
    'no filter that was taken back',
    { ...listing, selectedRefinements: {} },
    {},
    { categoryId: 'tops', sortBy: 'best', refinements: {} },
  ],
  [
    'what the changes name',
    { ...listing, ...refined },
    { sortBy: undefined, refinements: {} },
    { categoryId: 'tops', refinements: {} },
  ],
])('a next query takes over %s', (_, shown, changes, expected) => {
  expect(followUpQuery(query, shown, changes)).toEqual(expected);
});
