/*
 * Drives the cart thunks against a sandbox shop and reads the outcome back through the selectors.
 * Each test starts an app with a store of its own, while the sandbox and its log of requests serve
 * them all. That is why requests are counted from the length of the log before a step, not from
 * zero.
 */
import { startSandbox } from '@sandbox/in-tests';
import type { AppStoreState } from '@src/store/reducers';
import { cartSelectors, getPromoIdFromCart } from './selectors';

const sandbox = startSandbox();

/** The app after its start on a new phone. */
function startApp() {
  // The registry is emptied before the modules are required, so each app gets its own store and
  // its own map of pending delivery choices. The sandbox address is set before that too, for
  // modules that read it while they load.
  jest.resetModules();
  process.env.EXPO_PUBLIC_SANDBOX_URL = sandbox.url;
  const { configureStore } = require('@framework/app-shell/store/store-manager');
  const { reducers } = require('@src/store/reducers');
  const store = configureStore({}, reducers);
  const thunks: typeof import('./thunks') = require('./thunks');
  return { thunks, dispatch: store.dispatch, state: (): AppStoreState => store.getState() };
}

const tank = 'TK201_BLK_S';
const bra = 'SB101_BLK_S';

test('a walk through the bag', async () => {
  const { thunks, dispatch, state } = startApp();
  // Not awaited yet: the loading state has to be in the store as soon as the call returns its
  // promise.
  const adding = thunks.addToCart(dispatch, tank, 2);
  expect(cartSelectors.isLoading(state())).toBe(true);
  await adding;
  const line = cartSelectors.isInCart(tank)(state());
  expect(line).toMatchObject({ quantity: 2 });
  expect(cartSelectors.itemCount(state())).toBe(2);
  // Nobody has chosen a delivery, but the bag tells what one costs.
  expect(cartSelectors.value(state())?.shipping).toBeDefined();

  await thunks.addToCart(dispatch, bra);
  // Two tanks and one bra make 3, and cutting the tanks to 1 leaves 2. The line was read before
  // the bra was added, so its id has to outlast that change.
  await thunks.updateCartItemQty(dispatch, line?.itemId ?? '', 1);
  expect(cartSelectors.itemCount(state())).toBe(2);

  await thunks.applyPromo(dispatch, 'WELCOME15');
  expect(cartSelectors.getActivePromo(state())).toMatchObject([{ code: 'WELCOME15', valid: true }]);
  const promoId = getPromoIdFromCart(cartSelectors.value(state()), 'WELCOME15');
  await thunks.removePromo(dispatch, promoId ?? '');
  expect(cartSelectors.getActivePromo(state())).toEqual([]);

  await thunks.removeCartItemWithUpdatedItemId(dispatch, bra);
  // No line matches, so the thunk only reads the bag and resolves without removing anything.
  await thunks.removeCartItemWithUpdatedItemId(dispatch, 'not-in-the-bag');
  expect(cartSelectors.value(state())?.items).toMatchObject([{ productId: tank }]);
});

test('a change asks the shop for nothing that is known', async () => {
  const { thunks, dispatch, state } = startApp();
  const requestsOf = async (change: () => Promise<unknown>) => {
    const { length } = await sandbox.requests();
    await change();
    const requests = (await sandbox.requests()).slice(length);
    // Keeps what follows the bag's id or the version, so a path ending in /baskets/abc/items
    // becomes /items. Sorting makes the order in which requests arrive irrelevant.
    return requests
      .map(({ method, path }) => `${method} ${path.split(/\/baskets\/[^/]+|v20_4/).at(-1)}`)
      .sort();
  };
  // The first add also creates the bag and settles its delivery method, so it stays outside the
  // count.
  await thunks.addToCart(dispatch, tank);
  const another = await requestsOf(() => thunks.addToCart(dispatch, 'TK201_BLK_M'));
  expect(another).toEqual(['GET /products/(TK201_BLK_M)', 'POST /items']);
  const { itemId = '' } = cartSelectors.isInCart(tank)(state()) ?? {};
  const quantity = await requestsOf(() => thunks.updateCartItemQty(dispatch, itemId, 2));
  expect(quantity).toEqual([expect.stringContaining('PATCH /items/')]);
});

test('what is bought can be removed beside the same product as a gift', async () => {
  const { thunks, dispatch, state } = startApp();
  const cap = 'AC801_SGE_One_Sz';
  await thunks.addToCart(dispatch, tank);
  await thunks.applyPromo(dispatch, 'FREEGIFT');
  // The first one is the gift.
  await thunks.addToCart(dispatch, cap);
  await thunks.addToCart(dispatch, cap);
  // Of the three items, the search passes over the gift and takes the bought cap, which leaves the
  // tank and the free cap.
  await thunks.removeCartItemWithUpdatedItemId(dispatch, cap);
  expect(cartSelectors.promoGiftCartItems(state())).toMatchObject([{ productId: cap }]);
  expect(cartSelectors.itemCount(state())).toBe(2);
});

test('gift cards have a limit', async () => {
  const { thunks, dispatch, state } = startApp();
  const card = {
    c_pid: 'DIGGC_GLD_50',
    amount: 50,
    recipient_email: 'ann@example.com',
    recipient_name: 'Ann',
  };
  await thunks.addGiftCardItem(dispatch, card);
  expect(cartSelectors.hasGiftCertificateItem(state())).toBe(true);
  // Quantities count, not lines: 1 + 2 = 3 is below the limit of 4, and one more reaches it. Four
  // cards at 50 make the 200 below.
  await thunks.addToCart(dispatch, 'PHYGC_GLD_50', 2);
  expect(cartSelectors.giftCertificateItemLimit(state())).toBe(false);
  await thunks.addToCart(dispatch, 'PHYGC_GLD_50', 1);
  expect(cartSelectors.giftCertificateItemLimit(state())).toBe(true);
  expect(cartSelectors.value(state())?.subTotalBeforePromo?.value.toNumber()).toBe(200);
});

test('a failure reaches the caller and the store', async () => {
  const { thunks, dispatch, state } = startApp();
  await thunks.addToCart(dispatch, tank);
  await expect(thunks.applyPromo(dispatch, 'UNKNOWN')).rejects.toThrow();
  // The refused code leaves an error, but the last bag stays in the slice beside it.
  expect(cartSelectors.itemCount(state())).toBe(1);
  await sandbox.fault({ match: '^POST .*/items', status: 500 });
  await expect(thunks.addToCart(dispatch, bra)).rejects.toThrow();
  expect(cartSelectors.data(state())).toMatchObject({ loading: false, error: expect.anything() });
  await thunks.fetchCart(dispatch);
  // What the shop has answered is done, also when the bag can't be read after it.
  await sandbox.fault({ match: '^GET .*/baskets', status: 500 });
  // The read inside this thunk meets the fault and its error is swallowed, so the removal still
  // resolves. The next read shows the empty bag.
  await thunks.removeCartItems(dispatch, [cartSelectors.isInCart(tank)(state())?.itemId ?? '']);
  await thunks.fetchCart(dispatch);
  expect(cartSelectors.itemCount(state())).toBe(0);
});

test('a bag that is read twice at a time gets its delivery method once', async () => {
  const { thunks, dispatch, state } = startApp();
  const log = jest.spyOn(console, 'log').mockImplementation();
  // Without an offer there is no method id to try, so the add ends with a bag that still lacks
  // one. Both reads below then find it so and share one pending choice.
  await sandbox.fault({ match: 'shipping_methods', status: 500 });
  await thunks.addToCart(dispatch, tank);
  log.mockRestore();
  const { length } = await sandbox.requests();
  await Promise.all([thunks.fetchCart(dispatch), thunks.fetchCart(dispatch, { noNewRequest: true })]);
  const requests = (await sandbox.requests()).slice(length);
  // The singular ending leaves out the requests for the list of methods.
  expect(requests.filter(({ path }) => path.endsWith('/shipping_method'))).toHaveLength(1);
  expect(cartSelectors.value(state())?.shipping).toBeDefined();
});

test('a bag without a delivery method is still a bag', async () => {
  const { thunks, dispatch, state } = startApp();
  const log = jest.spyOn(console, 'log').mockImplementation();
  await sandbox.fault({ match: 'shipping_methods', status: 500 });
  await thunks.addToCart(dispatch, tank);
  expect(cartSelectors.itemCount(state())).toBe(1);
  // Only the failed offer is logged: no method is tried after it, and the closing read of the bag
  // succeeds.
  expect(log).toHaveBeenCalledTimes(1);
  log.mockRestore();
});

test('a slow answer does not bring back the bag as it was before a change', async () => {
  const { thunks, dispatch, state } = startApp();
  const log = jest.spyOn(console, 'log').mockImplementation();
  // The delay leaves time for the other add to change the bag. Once the offer has failed, the bag
  // is read again, because the one in hand may hold a single line.
  await sandbox.fault({ match: 'shipping_methods', status: 500, delay: 500 });
  await Promise.all([thunks.addToCart(dispatch, tank), thunks.addToCart(dispatch, bra)]);
  expect(cartSelectors.itemCount(state())).toBe(2);
  log.mockRestore();
});
