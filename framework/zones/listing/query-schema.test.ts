/*
 * Checks which fields a query takes from an address, and which values pass as a schema at all.
 */
import { parseSchema, Schema } from './query-schema';

const schema = { keyword: { _paths: [{ path: ['filter', 'words'] }, { path: ['q'] }] } };

// `filter.words` comes before `q`, so "tank" wins over "bra". A `keyword` in the address itself is
// no way that this schema knows, so the field is left out.
test.each([
  [{ q: 'bra' }, { keyword: 'bra' }],
  [{ q: 'bra', filter: { words: 'tank' } }, { keyword: 'tank' }],
  [{ keyword: 'bra' }, {}],
])('of the address %j a query has %j', (address, query) => {
  expect(parseSchema(schema, address)).toEqual(query);
});

test.each([
  [schema, true],
  [{}, true],
  [undefined, false],
  [{ keyword: ['q'] }, false],
  [{ keyword: { _paths: [{ path: 'q' }] } }, false],
])('whether %j tells where to look: %j', (value, expected) => {
  expect(Schema.guard(value)).toBe(expected);
});
