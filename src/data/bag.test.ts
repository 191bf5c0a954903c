import { readToken, writeToken } from '@framework/adapters/commerce-cloud/session-storage';
import type { CommerceCart } from '@framework/commerce/records';
import { TLNetwork } from '@framework/network';
import { startSandbox } from '../../sandbox/in-tests';
import { commerceCloudMiddleware } from './commerce-middleware';
import { removeEmailPassword, setEmailPassword } from './credentials';
import { DataSource } from './data-source';

const sandbox = startSandbox();

/** The cookies of a browser, in which no page can read or clear those of the shop. */
let cookie = '';

beforeEach(async () => {
  cookie = '';
  await removeEmailPassword();
});

/** Opens the app. Opened again, it has only what the device has stored. */
const openApp = () =>
  new DataSource({
    storeCurrencyCode: 'AUD',
    middleware: commerceCloudMiddleware,
    networkClient: new TLNetwork({
      baseURL: `${sandbox.url}/s/SVAU/dw/shop/v20_4`,
      headers: { 'x-dw-client-id': 'test' },
      requestIntercept: (request) => {
        request.headers.set('Cookie', cookie);
        return request;
      },
      responseIntercept: (response) => {
        cookie = response.headers['set-cookie']?.[0]?.split(';')[0] ?? cookie;
        return response;
      },
    }),
  });

const demoShopper = { email: 'ada@solvane.example', password: 'Solvane!23' };

async function signIn(app: DataSource, { email, password } = demoShopper) {
  await app.login(email, password, { shouldMergeCart: true });
  await setEmailPassword(email, password);
}

async function signOut(app: DataSource) {
  await app.sessionManager.options.destroyToken();
  await removeEmailPassword();
}

async function expireToken() {
  const session = await readToken();
  if (session) await writeToken({ ...session, expiresAt: new Date(Date.now() - 1000) });
}

const contents = ({ items, promos = [] }: CommerceCart) => [
  ...items.map(({ quantity, productId }) => `${quantity} ${productId}`),
  ...promos.map(({ code }) => code),
];

type Put = (app: DataSource) => Promise<unknown>;

const things: Record<string, { put: Put; inBag: string[] }> = {
  products: {
    put: async (app) => {
      await app.addToCart('LG402_INK_S', 2);
      await app.addToCart('TK205_CLY_M');
    },
    inBag: ['2 LG402_INK_S', '1 TK205_CLY_M'],
  },
  'a gift certificate': {
    put: (app) =>
      app.setGiftCardItem({ c_pid: 'DIGGC_GLD_50', amount: 50, recipient_email: 'kim@mail.example' }, 'post'),
    inBag: ['1 DIGGC_GLD_50'],
  },
  'a coupon': {
    put: async (app) => {
      await app.addToCart('LG402_INK_S');
      await app.applyPromo('WELCOME15');
    },
    inBag: ['1 LG402_INK_S', 'WELCOME15'],
  },
};

/** Each lets the shopper fill the bag, and gives the app that they use in the end. */
const events: Record<string, (app: DataSource, put: Put) => Promise<DataSource>> = {
  async 'a sign-in'(app, put) {
    await put(app);
    await signIn(app);
    return app;
  },
  async 'a sign-out and another sign-in'(app, put) {
    await signIn(app);
    await put(app);
    await signOut(app);
    expect(contents(await app.fetchCart())).toEqual([]);
    await signIn(app);
    return app;
  },
  async 'a registration'(app, put) {
    await put(app);
    const account = { email: 'kim@mail.example', password: 'Secret!1', firstName: 'Kim', lastName: 'Lee' };
    await app.createAccount(account);
    await signIn(app, account);
    return app;
  },
  async "the end of a guest's session"(app, put) {
    await put(app);
    await expireToken();
    return app;
  },
  async "the end of a customer's session"(app, put) {
    await signIn(app);
    await put(app);
    await expireToken();
    return app;
  },
  async 'a restart'(app, put) {
    await put(app);
    return openApp();
  },
  async 'a restart on the next day'(app, put) {
    await put(app);
    await expireToken();
    return openApp();
  },
  async 'lost answers'(app, put) {
    await sandbox.fault({
      match: 'POST .*/(items|gift_certificate_items|coupons)$',
      drop: 'answer',
      times: 2,
    });
    await put(app);
    return app;
  },
  async 'a sign-in without answers'(app, put) {
    await put(app);
    await sandbox.fault({ match: 'POST .*/(baskets|items|gift_certificate_items|coupons)$', drop: 'answer' });
    await signIn(app);
    return app;
  },
};

describe.each(Object.entries(events))('after %s', (_, happen) => {
  test.each(Object.entries(things))('the bag still has %s', async (_, { put, inBag }) => {
    const app = await happen(openApp(), put);
    expect(contents(await app.fetchCart())).toEqual(inBag);
  });
});
