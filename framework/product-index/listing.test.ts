import type { CommerceProductIndex, CommerceProductQuery } from '@framework/commerce/records';
import { followUpQuery, hideFacets, SORT_ITEM_KEY, splitSort } from './listing';

const facet = (id: string) => ({ id, title: id, values: [] });
const listing: CommerceProductIndex = {
  products: [],
  refinements: [facet('cgid'), facet('c_color')],
  selectedRefinements: { cgid: ['tops'], c_color: ['Black'] },
};

test('an order is told from the filters that were chosen with it', () => {
  expect(splitSort({ [SORT_ITEM_KEY]: ['price'], c_size: ['M'] })).toEqual({
    sortBy: 'price',
    refinements: { c_size: ['M'] },
  });
  expect(splitSort({ c_size: [] })).toEqual({ refinements: { c_size: [] } });
});

test.each([
  ['both', { refinementBlacklist: ['cgid'] }, ['c_color'], ['c_color']],
  ['the choice only', { selectedRefinementBlacklist: ['cgid'] }, ['cgid', 'c_color'], ['c_color']],
  ['nothing', {}, ['cgid', 'c_color'], ['cgid', 'c_color']],
])('%s can be hidden', (_, hidden, offered, chosen) => {
  const { refinements = [], selectedRefinements = {} } = hideFacets(listing, hidden);
  expect([refinements.map(({ id }) => id), Object.keys(selectedRefinements)]).toEqual([offered, chosen]);
});

test('a listing in which nothing is chosen keeps its filters', () => {
  const unfiltered = { ...listing, selectedRefinements: undefined };
  expect(hideFacets(unfiltered, { refinementBlacklist: ['cgid'] })).toBe(unfiltered);
});

const query = { categoryId: 'tops', sortBy: 'best' };
const sorted = { ...listing, selectedSortingOption: 'price' };

test.each<[string, CommerceProductIndex | undefined, CommerceProductQuery, number, CommerceProductQuery]>([
  ['nothing without a listing', undefined, { page: 2 }, 1, query],
  [
    'order and filters',
    sorted,
    { page: 2 },
    1,
    { categoryId: 'tops', sortBy: 'price', refinements: sorted.selectedRefinements, page: 2 },
  ],
  ['no more filters than the shop has itself', sorted, {}, 2, { categoryId: 'tops', sortBy: 'price' }],
  ['what the changes name', sorted, { sortBy: undefined }, 2, { categoryId: 'tops' }],
])('a next query takes over %s', (_, shown, changes, minRefinements, expected) => {
  expect(followUpQuery(query, shown, changes, minRefinements)).toEqual(expected);
});
