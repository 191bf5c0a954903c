/*
 * Runs link parameters through the conversion to a listing query, with "tops" as the path's
 * category and no search, and compares the results.
 */
import { toListingQuery } from './listing-query';

test.each([
  [{}, { categoryId: 'tops', fromSearch: false }],
  [
    { categoryId: 'shorts', keyword: 'bike', sortBy: 'price', page: '2', limit: '48' },
    { categoryId: 'shorts', fromSearch: false, keyword: 'bike', sortBy: 'price', page: 2, limit: 48 },
  ],
  [{ fromSearch: 'true' }, { categoryId: 'tops', fromSearch: true }],
  [{ id: 'TK1,TK2' }, { categoryId: 'tops', fromSearch: false, productIds: ['TK1', 'TK2'] }],
  [
    { prefn1: 'colour', prefv1: 'Black' },
    { categoryId: 'tops', fromSearch: false, refinements: { c_colour: ['Black'] } },
  ],
  [
    { id: '', fromSearch: 'yes', page: '-1', limit: 'all', productIds: 'a,b', refinements: 'c_color' },
    { categoryId: 'tops', fromSearch: false },
  ],
])('of a link with %j the listing takes what is of the right kind', (link, expected) => {
  // toEqual treats a key that is undefined as absent, so the expected queries can leave out
  // whatever the link didn't validly give.
  expect(toListingQuery('tops', false, link)).toEqual(expected);
});
