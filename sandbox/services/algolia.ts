/*
 * Answers batches of search queries in the form of Algolia's API. A request passes the checks of
 * its path, its credentials and its index names before any query runs; then each query calls the
 * function that `indexes` holds for its name and cuts one page from what it returns. Suggestions
 * are counted and sorted once, when the module loads, while products are searched anew for each
 * query.
 */
import { Hono } from 'hono';
import type { Service } from '../service.ts';
import { categoryIds, categoryOf } from '../shop/categories.ts';
import { listing } from '../shop/listing.ts';
import { areIn, search } from '../shop/search.ts';

interface Query {
  indexName: string;
  query?: string;
  page?: number;
  hitsPerPage?: number;
}

/** What other shoppers look for, the most popular first. */
const suggestions = categoryIds
  .filter((id) => categoryOf(id).parent && !categoryOf(id).isHidden)
  .map((id) => ({
    objectID: id,
    query: categoryOf(id).name.toLowerCase(),
    popularity: listing.filter(({ categories }) => categories.has(id)).length,
  }))
  .sort((one, other) => other.popularity - one.popularity);

const indexes = new Map<string, (query: string) => object[]>([
  [
    'products',
    (keyword) =>
      search({ site: 'SVUS', keyword, refinements: new Map() })
        .hits.filter(({ isSet }) => !isSet)
        .map(({ id, name }) => ({ objectID: id, id, name })),
  ],
  ['suggestions', (text) => suggestions.filter(({ query }) => !text || areIn(query.split(/\W+/), text))],
]);

const app = new Hono().post('/algolia/1/indexes/*', async (c) => {
  // The route's wildcard also matches other paths below `indexes`, so the end of the path is
  // checked here, where the star is a literal one.
  if (!c.req.path.endsWith('/*/queries')) return c.notFound();
  const given = (name: string) => c.req.query(name) ?? c.req.header(name);
  if (!given('x-algolia-application-id') || !given('x-algolia-api-key')) {
    return c.json({ message: 'Invalid Application-ID or API key', status: 403 }, 403);
  }
  const { requests } = await c.req.json<{ requests: Query[] }>();
  // One unknown index refuses the whole batch, the valid queries with it.
  const unknown = requests.find(({ indexName }) => !indexes.has(indexName));
  if (unknown) return c.json({ message: `Index ${unknown.indexName} does not exist`, status: 404 }, 404);
  return c.json({
    results: requests.map(({ indexName, query = '', page = 0, hitsPerPage = 20 }) => {
      const found = indexes.get(indexName)?.(query) ?? [];
      // Pages count from 0: with 45 hits and 20 per page, page 2 starts at 40, holds 5 hits and is
      // the last of 3.
      const start = page * hitsPerPage;
      return {
        index: indexName,
        query,
        page,
        hitsPerPage,
        nbHits: found.length,
        nbPages: Math.ceil(found.length / hitsPerPage),
        hits: found.slice(start, start + hitsPerPage),
      };
    }),
  });
});

/** The hosted search: an index of the products, and one of what shoppers look for. */
export const algolia: Service = { name: 'algolia', paths: ['/algolia'], app };
