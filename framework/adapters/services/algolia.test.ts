/*
 * Checks the search that AlgoliaMixin lays over a shop, by default one of Commerce Cloud, with the
 * sandbox as both index and shop. A test opens a shop, may prepare the index's reply with answer,
 * and can read back with asked what has reached the index. The cases follow a search from the
 * words and page requested, through the ids in the hits, to the products that the shop itself
 * gives for them.
 */
import { CommerceCloudDataSource } from '@framework/adapters/commerce-cloud';
import type { CommerceDataSource, Constructor } from '@framework/commerce';
import { startSandbox } from '@sandbox/in-tests';
import { AlgoliaMixin } from './algolia';
import { indexesAt } from './in-tests';

const sandbox = startSandbox();

/**
 * Whatever isn't base or middleware replaces a setting of the index. The middleware goes to the
 * shop's constructor instead.
 */
function open({
  base = CommerceCloudDataSource as Constructor<CommerceDataSource>,
  middleware = {},
  ...own
} = {}) {
  const Source = AlgoliaMixin(base, { ...indexesAt(sandbox), ...own });
  return new Source({ endpoint: `${sandbox.url}/s/SVAU/dw/shop/v20_4`, clientId: 'test', middleware });
}

/** What the index is asked for. */
const asked = async () => {
  const requests = (await sandbox.requests()).filter(({ service }) => service === 'algolia');
  return requests.map(({ body }) => Object(body).requests[0]);
};

/**
 * The index counts pages from 0, so its page 2 is page 3 to the app.
 */
const answer = (hits: object[]) =>
  sandbox.fault({
    match: 'POST /algolia/',
    status: 200,
    body: { results: [{ hits, nbHits: 41, page: 2, hitsPerPage: 3 }] },
  });

test('the products of a page are the shop’s own, in the order of the index', async () => {
  const shop = open();
  const first = await shop.search('leggings', { limit: 4 });
  expect(first).toMatchObject({ keyword: 'leggings', page: 1, limit: 4, products: { length: 4 } });
  // The mixin takes only ids from the hits, so a price shows that the product was read from the
  // shop.
  expect(first.products[0]?.price?.currencyCode).toBe('AUD');
  const second = await shop.search('leggings', { limit: 4, page: 2 });
  expect(second).toMatchObject({ page: 2, total: first.total });
  const all = await shop.search('leggings', { limit: 8 });
  const idsOf = ({ products }: typeof all) => products.map(({ id }) => id);
  // Two pages of 4 joined equal one page of 8, so no product is skipped, repeated or moved between
  // pages.
  expect(idsOf(all)).toEqual([...idsOf(first), ...idsOf(second)]);
});

// Only null or undefined gives way to the keyword of the query, so '' is sent as it is. Page 3
// becomes 2, while page 0 counts as none. What is undefined vanishes from the JSON, which leaves
// the last row with the index name alone.
test.each([
  ['tops', undefined, { query: 'tops' }],
  ['', { keyword: 'tops', page: 0 }, { query: '' }],
  [undefined, { keyword: 'tops', page: 3, limit: 5 }, { query: 'tops', page: 2, hitsPerPage: 5 }],
  [undefined, undefined, {}],
])('the search for %j with %j asks for %j', async (keyword, query, expected) => {
  await open().search(keyword, query);
  expect(await asked()).toEqual([{ indexName: 'products', ...expected }]);
});

test('a hit without the name of a product counts, but shows none', async () => {
  // A number and a missing id are no texts and are dropped before the shop is asked. The total
  // stays 41, as it is the index's count and not that of the products shown.
  await answer([{ id: 7 }, {}, { id: 'LG402_SGE' }]);
  const search = (raw: { nbHits: number }, found: object) => ({ ...found, title: `${raw.nbHits} hits` });
  expect(await open({ middleware: { search } }).search('leggings')).toMatchObject({
    title: '41 hits',
    total: 41,
    page: 3,
    limit: 3,
    products: [{ id: 'LG402_SGE' }],
  });
});

test('a shop that gives one product at a time leaves out the one that fails', async () => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  // Without fetchProducts the mixin asks for each id by itself. The failure of 'gone' is caught
  // and warned about once, and the others keep the order of the hits, b before a.
  class Shop {
    middleware = {};
    async fetchProduct(id: string) {
      if (id === 'gone') throw new Error('No such product');
      return { id };
    }
  }
  await answer([{ sku: 'b' }, { sku: 'gone' }, { sku: 'a' }]);
  const productIdAttribute = ({ sku }: { sku?: unknown }) => sku;
  const shop = open({ base: Shop as never, productIdAttribute } as object);
  expect((await shop.search('tops')).products).toEqual([{ id: 'b' }, { id: 'a' }]);
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});

test('what others look for is suggested, if there is an index of that', async () => {
  expect(await open().searchSuggestion('legg')).toMatchObject({
    query: 'legg',
    querySuggestions: { queries: [{ value: 'tights & leggings', rank: expect.any(Number) }] },
  });
  // A suggestion without a text becomes '' and keeps its popularity as rank.
  await answer([{ popularity: 3 }]);
  expect(await open().searchSuggestion('t')).toMatchObject({
    querySuggestions: { queries: [{ value: '', rank: 3 }] },
  });
  const without = open({ querySuggestionsIndexName: '' } as object);
  expect(await without.searchSuggestion('t')).toEqual({ query: 't', querySuggestions: { queries: [] } });
  // The shop without a suggestion index has sent nothing, so only the two earlier calls are
  // counted.
  expect(await asked()).toHaveLength(2);
});
