/*
 * Checks the way from an address to the entry that answers it. Tables of cases go through
 * `getPath`, then through `parseLocation` and back through `stringifyLocation`, and last through
 * `flattenRoutes` and `matchRoute` with one shared route table. The order of that table is part of
 * the last test, since `matchRoute` takes the first whole match.
 */
import { getPath, parseLocation, stringifyLocation } from './location';
import { flattenRoutes, matchRoute } from './match';
import type { Route } from './route';

const screen = { component: () => null };

// Double slashes are merged before the "?" or "#" alone, so an address handed over in the query
// keeps its own "//". The host is cut off for the web's schemes; after the app's scheme, the first
// word already belongs to the path.
test.each([
  ['shop/product/12', 'shop/product/12'],
  ['solvane://shop/product/12', '/shop/product/12'],
  ['/shop//product/12', '/shop/product/12'],
  ['https://store.example/shop?x=1', '/shop?x=1'],
  ['https://store.example', '/'],
  ['solvane://external?uri=https://else.example//a/b', '/external?uri=https://else.example//a/b'],
  ['/external?uri=https://else.example', '/external?uri=https://else.example'],
])('the path of %s is %s', (url, path) => {
  expect(getPath(url)).toBe(path);
});

test.each([
  ['/shop?', '/shop'],
  ['/shop#', '/shop'],
  ['/shop/?#', '/shop'],
  ['/shop?size=8#', '/shop?size=8'],
  ['/shop?#top', '/shop#top'],
  ['/shop?size=8#top', '/shop?size=8#top'],
])('the address %s is %s', (url, address) => {
  expect(stringifyLocation(parseLocation(url))).toBe(address);
});

const routes: Route[] = [
  {
    initialPath: '',
    tab: { id: 'HOME', text: 'Home' },
    children: [{ path: '/', exact: true, ...screen }],
  },
  {
    initialPath: 'shop',
    tab: { id: 'SHOP', text: 'Shop' },
    children: [
      { path: 'shop', ...screen },
      { path: 'shop/:id', ...screen },
      { path: 'shop/:id/reviews', ...screen },
      { path: 'shop/sale', exact: true, ...screen },
      { path: 'new in/:café', ...screen },
    ],
  },
  { path: '', exact: true, redirect: 'shop' },
  screen,
];

// "/shop/1/reviews/2" matches no entry whole, so the beginnings are tried, deepest pattern first:
// "/shop/:id/reviews" has four parts when split at "/" and wins over "/shop/:id" with three.
test.each([
  ['/', '/', {}],
  ['', '', {}],
  ['/shop', '/shop', {}],
  // The first entry that matches whole, though a later one is more exact.
  ['/shop/sale', '/shop/:id', { id: 'sale' }],
  ['/shop/1/reviews', '/shop/:id/reviews', { id: '1' }],
  ['/shop/1/reviews/2', '/shop/:id/reviews', { id: '1' }],
  ['/shop/a%20b', '/shop/:id', { id: 'a b' }],
  ['/shop/100%', '/shop/:id', { id: '100%' }],
  // So a link has it, and so a browser that loads the page again.
  ['/new in/a%2520b', '/new in/:café', { café: 'a%20b' }],
  ['/new%20in/a%2520b', '/new in/:café', { café: 'a%20b' }],
  ['/nowhere', '/*', {}],
])('"%s" is answered by "%s"', (path, pattern, params) => {
  expect(matchRoute(flattenRoutes(routes), path)).toMatchObject({ path: pattern, params });
});
