/*
 * Checks where `resolveRoutes` puts published screens among the static routes, and that a bad path
 * or a failed load leaves the rest intact. The placement cases go through `placeOf`, which turns
 * the resolved list into one word; the others compare the list and the warning.
 */
import { resolveRoutes } from './resolve-routes';
import type { Route } from './route';

const shop = { id: 'SHOP', text: 'Shop' };
const cart = { id: 'CART', text: 'Bag' };
const routes: Route[] = [
  { path: 'account', children: [{ path: 'orders' }] },
  { initialPath: 'shop', tab: shop, children: [{ path: 'shop/category/:categoryId/:page' }] },
  { initialPath: 'cart', tab: cart, children: [{ path: 'cart' }] },
];

/**
 * Published screens stand in front, both in a tab's group and at the top, so looking at the first
 * place is enough. The title tells the remote route from static ones, which have none here.
 */
const placeOf = async (remote: Route) => {
  const resolved = await resolveRoutes({ routes, externalRoutes: async () => [remote] });
  const holder = resolved.find(({ children }) => children?.[0]?.title === remote.title);
  return holder?.tab?.id ?? (resolved[0]?.title === remote.title ? 'top' : 'dropped');
};

// Just the first parameter's name is ignored: "shop/category/:id/:page" and the static path both
// become "shop/category/:/:page", while ":number" in second place stays different. Without
// `exact`, it is enough that a static path starts with the remote one.
test.each([
  ['its own affinity', { path: 'anything', tabAffinity: 'CART' }, 'CART'],
  [
    'a static path with another name of the parameter',
    { path: 'shop/category/:id/:page', exact: true },
    'SHOP',
  ],
  ['no static path, by a second parameter', { path: 'shop/category/:id/:number', exact: true }, 'top'],
  ['the beginning of a static path', { path: 'shop/category' }, 'SHOP'],
  ['no tab', { path: 'account/orders', exact: true }, 'top'],
  ["the path of the app's own listing", { path: 'shop/pindex/:categoryId' }, 'dropped'],
])('a published screen with %s', async (_, remote, place) => {
  expect(await placeOf({ title: 'published', ...remote })).toBe(place);
});

test('a published screen whose path nobody can read costs only itself', async () => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  const externalRoutes = [{ path: 'offers/:id?' }, { path: 'news' }];
  // `toMatchObject` also compares the length of a list, so this fails if the unreadable route is
  // still there.
  expect(await resolveRoutes({ externalRoutes })).toMatchObject([{ path: 'news' }]);
  expect(warn).toHaveBeenCalledWith('No screen can have the path offers/:id?');
});

// A rejection may carry something other than an `Error`; then there is no message to add and the
// warning is the short one.
test.each([
  [new Error('offline'), 'Failed to load external routes with the following error offline'],
  ['offline', 'Failed to load external routes'],
])('published screens that fail to load cost only themselves', async (reason, warning) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  expect(await resolveRoutes({ routes, externalRoutes: () => Promise.reject(reason) })).toEqual(routes);
  expect(warn).toHaveBeenCalledWith(warning);
  warn.mockRestore();
});
