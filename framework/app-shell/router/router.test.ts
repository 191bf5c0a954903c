/*
 * Drives a whole `TLRouter` with small route tables: build it, wait for `isStable`, move through
 * its `history`, then look at the location or at the id of the current screen. The location tells
 * which address is shown, while the id tells whether the same screen instance is still there.
 * Several cases end with `pop`, because what appears then shows what lay below. The later ones
 * extend a running router through `addRoutes`.
 */
import { canGoBack, currentScreen } from '@platform/navigation';
import { staticOptions } from '@platform/navigation/registry';
import { Linking } from 'react-native';
import { addRoutes } from './add-routes';
import type { Route } from './route';
import { TLRouter } from './router';

const shop = { id: 'SHOP', text: 'Shop' };
const screen = { component: () => null };

// The sale group stands inside the shop tab, but its empty `tabAffinity` makes `tabWithin` return
// no tab for its children. The path is "/sale/shoes" and not "/shop/sale/shoes", as a tab group
// passes no prefix on.
test('a screen has the tab of the group around it, and none in a group whose affinity is empty', async () => {
  const sale: Route = { path: 'sale', tabAffinity: '', children: [{ path: 'shoes', ...screen }] };
  const routes = [{ initialPath: 'shop', tab: shop, children: [{ path: 'shop', ...screen }, sale] }];
  await new TLRouter(routes, {}).isStable();
  expect(staticOptions('/shop')).toEqual({ bottomTab: shop });
  expect(staticOptions('/sale/shoes')).toEqual({ bottomTab: undefined });
});

// The first `replace` puts "/sale" above the tab's first screen, and the second puts "/shoes" in
// the place of "/sale". One `pop` therefore leads straight to "/shop". The outside addresses go to
// the device unchanged and must not move the location.
test('a tab keeps its first screen below what replaces it, and stays as it is when an address leads outside', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  const children = ['shop', 'sale', 'shoes'].map((path) => ({ path, ...screen }));
  const router = new TLRouter([{ initialPath: 'shop', tab: shop, children }], {});
  const { history } = router;
  await router.isStable();
  await history.replace('/sale');
  await history.replace('/shoes');
  const outside = ['https://run-clubs.example/bondi', 'tel:+61255500100'];
  for (const url of outside) await history.open(url);
  expect(openURL.mock.calls.flat()).toEqual(outside);
  expect(history.location.pathname).toBe('/shoes');
  await history.pop();
  expect(history.location.pathname).toBe('/shop');
});

test('a whole address of the app’s own host opens outside where no screen has it', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  // Lets a phone take such addresses for its own, as a browser does.
  process.env.EXPO_PUBLIC_APP_SCHEME = 'https';
  // `isStable` is an arrow function held in a property, so it still finds its router when taken
  // off it like this.
  const { history, isStable } = new TLRouter(
    [{ path: '', exact: true, ...screen }, { path: 'bag', ...screen }, screen],
    {},
  );
  await isStable();
  for (const path of ['/bag', '/terms.html#returns']) await history.open(`https://shop.example${path}`);
  // The table has an entry for unknown paths, yet the whole address goes outside, with its
  // "#returns". The same path without scheme and host is taken by that entry further down.
  expect(openURL.mock.lastCall).toEqual(['https://shop.example/terms.html#returns']);
  expect(history.location.pathname).toBe('/bag');
  await history.open('/terms.html');
  expect(history.location.pathname).toBe('/terms.html');
});

// With no tab there is no first screen to protect: "/home" really takes the place of "/sign-in",
// and `pop` on it changes nothing.
test('without tabs, the first screen can be replaced, and the way back ends on the new one', async () => {
  const screens = ['sign-in', 'home', 'bag'].map((path) => ({ path, ...screen }));
  const { history, isStable } = new TLRouter([{ path: '', redirect: '/sign-in' }, ...screens], {});
  await isStable();
  const leave = async () => {
    await history.pop();
    return history.location.pathname;
  };
  await history.replace('/home');
  expect(await leave()).toBe('/home');
  for (const path of ['/bag', '/home']) await history.open(path);
  // Had the second "/home" been laid on top of "/bag", the way back would show "/bag" here.
  expect(await leave()).toBe('/home');
  await history.open('/sign-in');
  expect(history.location.pathname).toBe('/sign-in');
});

// `pop` tells the two outcomes apart. If "/bag" were not recognised as the tab's first screen, it
// would lie above "/shoes", and the way back would end there.
test('a tab is known by its first path, also with a "/" in front', async () => {
  const children = ['/bag', 'shoes'].map((path) => ({ path, ...screen }));
  const { history, isStable } = new TLRouter([{ initialPath: '/bag', tab: shop, children }], {});
  await isStable();
  for (const path of ['/shoes', '/bag']) await history.open(path);
  await history.pop();
  expect(history.location.pathname).toBe('/bag');
});

test('a screen that is added later takes the place of the one for unknown paths, and of no other', async () => {
  const children = ['shop', 'shoes'].map((path) => ({ path, exact: true, ...screen }));
  const router = new TLRouter([{ initialPath: 'shop', tab: shop, children }, screen], {});
  const { history } = router;
  await router.isStable();
  await history.open('/shoes');
  const shoes = currentScreen();
  // ":anything" would fit "/shoes" as well, but that address already has a screen of its own,
  // which must stay. "/winter/coats" has two parts, so the exact pattern doesn't take it and it
  // falls to the entry without a path.
  await addRoutes(router, [{ path: ':anything', exact: true, ...screen }]);
  expect(currentScreen()).toBe(shoes);
  await history.open('/winter/coats');
  const unknown = currentScreen();
  await addRoutes(router, [{ path: 'winter/coats', ...screen }]);
  expect(history.location.pathname).toBe('/winter/coats');
  // The address stays the same while the screen behind it changes. The `pop` that follows shows
  // that the new screen took the old one's place and wasn't put above it.
  expect(currentScreen()).not.toBe(unknown);
  await history.pop();
  expect(currentScreen()).toBe(shoes);
});

// The late screen must slip in beneath "/shoes" without disturbing it. That nothing can be gone
// back to from "/winter" shows that it became the bottom of the tab.
test('a tab without a screen gets its first one later, below what has been opened there', async () => {
  const tabs = [{ initialPath: 'winter', tab: shop, children: [] }];
  const router = new TLRouter([...tabs, { path: 'shoes', ...screen }], {});
  const { history } = router;
  await router.isStable();
  await history.open('/shoes');
  const shoes = currentScreen();
  await addRoutes(router, [{ path: 'winter', ...screen }]);
  expect(currentScreen()).toBe(shoes);
  await history.pop();
  expect(history.location.pathname).toBe('/winter');
  expect(canGoBack(currentScreen() ?? '')).toBe(false);
});

// Here nothing has been opened on top, so the added screen is shown at once, with nothing left
// below it to go back to.
test('a tab that shows nothing yet has one screen afterwards', async () => {
  const router = new TLRouter([{ initialPath: 'winter', tab: shop, children: [] }], {});
  await router.isStable();
  await addRoutes(router, [{ path: 'winter', ...screen }]);
  expect(router.history.location.pathname).toBe('/winter');
  expect(canGoBack(currentScreen() ?? '')).toBe(false);
});
