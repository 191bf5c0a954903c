/*
 * Checks that hidden filters vanish from the listing that is shown, and yet stay in the query that
 * asks for the next one.
 */
import { hideFilters, keepHidden } from './hidden-filters';

const listing = {
  products: [],
  refinements: ['cgid', 'color'].map((id) => ({ id, title: id, values: [] })),
  selectedRefinements: { cgid: ['tanks'], color: ['black'] },
};

// A row holds what is hidden, the filters offered and those that count as chosen. In the last row
// the empty second list takes the place of the first instead of adding to it, so `cgid` isn't
// offered but still counts.
test.each([
  [{}, ['cgid', 'color'], ['cgid', 'color']],
  [{ refinementBlacklist: ['cgid'] }, ['color'], ['color']],
  [{ selectedRefinementBlacklist: ['cgid'] }, ['cgid', 'color'], ['color']],
  [{ refinementBlacklist: ['cgid'], selectedRefinementBlacklist: [] }, ['color'], ['cgid', 'color']],
])('with %j a listing offers %j and tells %j as chosen', (hidden, offered, chosen) => {
  const { refinements = [], selectedRefinements = {} } = hideFilters(listing, hidden);
  expect(refinements.map(({ id }) => id)).toEqual(offered);
  expect(Object.keys(selectedRefinements)).toEqual(chosen);
});

test('a listing in which nothing is chosen keeps all its filters', () => {
  const { selectedRefinements: _, ...unfiltered } = listing;
  // `toBe` asks for the very same object: without a selection the listing is returned before any
  // filter is taken out, `cgid` included.
  expect(hideFilters(unfiltered, { refinementBlacklist: ['cgid'] })).toBe(unfiltered);
});

test('a filter that nobody sees stays in force', () => {
  const opened = { refinements: { brand: ['Halo'], color: ['black'] } };
  const hidden = { refinementBlacklist: ['brand'] };
  // Only `brand` is carried over from the opening query; `color` isn't hidden, so the new choice
  // replaces `black`.
  expect(keepHidden({ refinements: { color: ['rose'] } }, opened, hidden).refinements).toEqual({
    brand: ['Halo'],
    color: ['rose'],
  });
  expect(keepHidden({ refinements: undefined }, opened, hidden).refinements).toEqual({ brand: ['Halo'] });
});
