import { inspect } from 'node:util';
import { readToken, writeToken } from '@framework/adapters/commerce-cloud/session-storage';
import type { CommerceCustomerAddress, CommerceSessionToken } from '@framework/commerce/records';
import { startSandbox } from '@sandbox/in-tests';
import { DataSource } from './data-source';
import { demoShopper, startDevice } from './in-tests';

const sandbox = startSandbox();
const { openApp, signIn } = startDevice(sandbox);

async function openForCustomer() {
  const app = openApp();
  await signIn(app);
  return app;
}

test('an address is changed and deleted by its name, whatever the name contains', async () => {
  const app = await openForCustomer();
  const { customerId } = await app.fetchAccount();
  const [home] = await app.fetchSavedAddresses();
  const address = { ...home, preferred: false } as CommerceCustomerAddress;
  await app.addSavedAddress({ ...address, id: 'Home/Work#1' });
  await app.editSavedAddress({ ...address, oldId: 'Home/Work#1', id: 'Home?', address2: '' }, customerId);
  const changed = (await app.fetchSavedAddresses()).map(({ id, address2 }) => [id, address2]);
  expect(changed).toEqual([
    ['Home', 'Unit 3'],
    ['Work', 'Level 9'],
    ['Home?', ''],
  ]);
  expect(await app.deleteSavedAddress('Home?')).toBe(true);
  expect(await app.fetchSavedAddresses()).toHaveLength(2);
});

test('orders are found by their number, each with its products', async () => {
  const app = await openForCustomer();
  expect(Object.keys(await app.fetchOrders())).toEqual(['SV00001234', 'SV00001187']);
  const order = await app.fetchOrder('SV00001187');
  expect(order?.productItems[0]?.product?.id).toBe('TP309_OAT_M');

  const log = jest.spyOn(console, 'log').mockReturnValue();
  expect(await app.fetchOrder('SV/1')).toBeUndefined();
  expect(log).toHaveBeenCalledTimes(1);
});

test('a customer sees each of 14 addresses and 25 orders, though the shop tells them in pages', async () => {
  const app = await openForCustomer();
  const [home] = await app.fetchSavedAddresses();
  for (let id = 3; id <= 14; id += 1) {
    await app.addSavedAddress({ ...home, id: String(id), preferred: false } as CommerceCustomerAddress);
  }
  for (let order = 3; order <= 25; order += 1) {
    const { id } = await app.addToCart('LG402_INK_S');
    await app.submitOrder(id);
  }
  const names = (await app.fetchSavedAddresses()).map(({ id }) => id);
  expect(names).toEqual(['Home', 'Work', ...Array.from({ length: 12 }, (_, index) => String(index + 3))]);
  expect(Object.keys(await app.fetchOrders())).toHaveLength(25);
});

test('a customer without a wishlist gets one, whoever asks for it at the same time or twice', async () => {
  const app = openApp();
  await signIn(app, { ...demoShopper, email: 'new@solvane.example' });
  await sandbox.fault({ match: 'POST .*/product_lists$', twice: true });
  const [{ id, items }, other] = await Promise.all([app.fetchWishlistData(), app.fetchWishlistData()]);
  expect(other.id).toBe(id);
  expect(items).toEqual([]);
  await app.addItemToProductList(id, { product_id: 'TK205_CLY_M', type: 'product' });
  const [item] = (await app.fetchWishlistData()).items;
  expect(item?.product?.title).toBeTruthy();
});

test('a listing that was opened from a search looks for its phrase', async () => {
  const { keyword, products } = await openApp().fetchProductIndex({ fromSearch: true, categoryId: 'TK205' });
  expect(keyword).toBe('TK205');
  expect(products[0]?.id).toMatch(/^TK205/);
});

test('stores are searched around a place, in kilometres unless told otherwise', async () => {
  const app = openApp();
  expect(await app.getStores()).toEqual([]);
  await app.getStores({ postal_code: '4000', max_distance: 30, latitude: -27.47, longitude: 153.02 });
  expect((await sandbox.requests()).at(-1)?.query).toEqual({
    client_id: expect.any(String),
    max_distance: '30',
    distance_unit: 'km',
    postal_code: '4000',
    latitude: '-27.47',
    longitude: '153.02',
    country_code: 'us',
  });
});

test('the storefront opens with the cookie of the shopper', async () => {
  expect(await openApp().getSessionCookies()).toMatch(/^dwsid=/);
});

test.each([
  ['goes on', 1],
  ['has ended', -1],
])(
  'a shop of another host shows products and learns nothing of a customer whose session %s',
  async (_, hours) => {
    await openForCustomer();
    const expiresAt = new Date(Date.now() + hours * 60 * 60 * 1000);
    await writeToken({ ...(await readToken()), expiresAt } as CommerceSessionToken);
    const before = await readToken();
    const { length } = await sandbox.requests();
    const other = new DataSource({ endpoint: `${sandbox.url}/s/SVAU/dw/shop/v20_4`, clientId: 'test' });
    const account = { email: 'kim@mail.example', firstName: 'Kim', lastName: 'Lee', password: 'h1dden' };
    const refused = [
      () => other.fetchProductLists(),
      () => other.fetchCart(),
      () => other.login(account.email, account.password),
      () => other.createAccount(account),
      () => other.logout(),
    ];
    for (const act of refused) await expect(act()).rejects.toBe('Unauthorized');
    expect(await other.fetchProduct('TK205_CLY_M')).toMatchObject({ id: 'TK205_CLY_M' });
    const asked = (await sandbox.requests()).slice(length);
    expect(asked.map(({ method, path }) => [method, path.split('v20_4')[1]])).toEqual([
      ['GET', '/products/TK205_CLY_M'],
    ]);
    expect(await readToken()).toEqual(before);
  },
);

test('no failure that is handed on or logged tells a password or a token', async () => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  const log = jest.spyOn(console, 'log').mockReturnValue();
  const app = await openForCustomer();
  const { customerId } = await app.fetchAccount();
  const account = { email: 'kim@mail.example', firstName: 'Kim', lastName: 'Lee' };
  await sandbox.fault({ match: 'POST .*/customers$', status: 202 });
  const failures = await Promise.all([
    app.deleteAccount(customerId, 'h1dden').catch((failure: unknown) => failure),
    app.login(account.email, 'h1dden').catch((failure: unknown) => failure),
    app.register(account, 'h1dden').catch((failure: unknown) => failure),
    app.editAccountDetails('someone else', {}),
  ]);
  const told = inspect([failures, warn.mock.calls, log.mock.calls], { depth: 12, showHidden: true });
  expect(told).toContain('status');
  expect(told).not.toMatch(/h1dden|Bearer|Basic|Solvane!23/);
});
