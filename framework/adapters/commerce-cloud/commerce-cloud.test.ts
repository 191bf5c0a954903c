import { TLNetwork } from '@framework/network';
import { startSandbox } from '@sandbox/in-tests';
import { CommerceCloudDataSource, type DemandwareConfig } from '.';

const sandbox = startSandbox();

const openShop = (config?: DemandwareConfig, headers?: object) =>
  new CommerceCloudDataSource({
    networkClient: new TLNetwork({
      baseURL: `${sandbox.url}/s/SVAU/dw/shop/v20_4`,
      headers: { 'x-dw-client-id': 'test', ...headers },
    }),
    ...config,
  });

test('a long list of products comes in two answers, the last one first', async () => {
  const shop = openShop();
  const { products } = await shop.fetchProductIndex({ categoryId: 'clothing', limit: 25 });
  const ids = products.map(({ id }) => id);
  expect(ids).toHaveLength(25);
  const found = await shop.fetchProducts(ids);
  expect(found.map(({ id }) => id)).toEqual([ids.at(-1), ...ids.slice(0, -1)]);
});

test('a product that can’t be read is missing alone, and null says nothing', async () => {
  jest.spyOn(console, 'warn').mockReturnValue();
  const tank = { id: 'TK1', name: null, price: 59, product_promotions: [null], image_groups: null };
  await sandbox.fault({
    match: 'GET .*/products/',
    status: 200,
    body: { data: [tank, null, { id: 'TK2', price: '' }] },
  });
  const products = await openShop().fetchProducts(['TK1', 'TK2']);
  expect(products).toMatchObject([{ id: 'TK1', title: '', promotions: [], images: [] }]);
});

test('the whole menu is fetched unless one category is asked for', async () => {
  const shop = openShop();
  expect((await shop.fetchCategory()).id).toBe('root');
  expect((await shop.fetchCategory('clothing', { levels: 1 })).id).toBe('clothing');
  expect((await sandbox.requests()).map(({ path, query }) => [path.split('/').at(-1), query])).toEqual([
    ['root', { levels: '2' }],
    ['clothing', { levels: '1' }],
  ]);
});

test('a hook that spoils a listing makes it fail', async () => {
  const shop = openShop({ middleware: { fetchProductIndex: () => ({ products: [undefined] }) } });
  await expect(shop.search('tank')).rejects.toThrow('Data is malformed');
});

test('a guest has no account, and the shop is not asked for one', async () => {
  const shop = openShop();
  await shop.sessionManager.get();
  const { length } = await sandbox.requests();
  await expect(shop.fetchAccount()).rejects.toBe('Unauthorized');
  expect(await sandbox.requests()).toHaveLength(length);
});

test('a session that only the cookies still know is asked for once', async () => {
  const lost = openShop();
  const { token } = await lost.sessionManager.get();
  const { headers } = await lost.authRequest('post', '/sessions');
  await lost.sessionManager.delete();
  const shop = openShop({}, { Cookie: headers['x-set-cookie'] });
  const found = await shop.sessionManager.get();
  expect(found.token.customer_id).toBe(token.customer_id);
  expect((await shop.sessionManager.get()).token).toEqual(found.token);
});

test.each([
  ['without the storefront’s', 'theme=dark', 0],
  ['with the storefront’s', 'theme=dark; dwanonymous_7=abc', 1],
])('an app that reads its cookies, %s, knows whether to ask for their session', async (_, cookies, count) => {
  const shop = openShop();
  await shop.sessionManager.delete();
  shop.sessionManager.getCookies = async () => cookies;
  const before = (await sandbox.requests()).length;
  expect(await shop.sessionManager.getCurrent()).toBeUndefined();
  expect((await sandbox.requests()).length - before).toBe(count);
  // Nor does a sign-out need one, when the token has ended before.
  await sandbox.fault({ match: 'DELETE .*/customers/auth$', status: 401 });
  await shop.logout();
});

test('signing out also ends the session of the cookies when the token had ended before', async () => {
  const { headers } = await openShop().authRequest('post', '/sessions');
  const shop = openShop({}, { Cookie: headers['x-set-cookie'] });
  await sandbox.fault({ match: 'DELETE .*/customers/auth$', status: 401 });
  await shop.logout();
  await expect(shop.sessionCookiesToToken()).rejects.toThrow('401');
});

test('a guest whose session has ended goes on in a new one, a customer has to sign in again', async () => {
  const shop = openShop();
  const end = () => shop.authRequest('delete', '/customers/auth');
  await shop.addToCart('LG402_INK_S');
  await end();
  for (const app of [shop, openShop()]) {
    await app.addToCart('TK205_CLY_M');
    expect((await app.fetchCart()).items).toMatchObject([{ productId: 'TK205_CLY_M' }]);
    await end();
  }
  await shop.login('ada@solvane.example', 'Solvane!23');
  await end();
  await expect(shop.fetchAccount()).rejects.toThrow('401');
  clearTimeout(shop.refreshTokenTimer);
});

test("a sign-in that is not told to merge puts the guest's bag in the place of the customer's", async () => {
  const shop = openShop();
  const signIn = () => shop.login('ada@solvane.example', 'Solvane!23');
  await signIn();
  await shop.addToCart('LG402_INK_S');
  await shop.logout();
  await shop.addToCart('TK205_CLY_M');
  await signIn();
  expect((await shop.fetchCart()).items.map(({ productId }) => productId)).toEqual(['TK205_CLY_M']);
  clearTimeout(shop.refreshTokenTimer);
});
