/*
 * Runs the app's data source against the sandbox shop and checks that the bag survives whatever
 * happens to session, line or device. A table of ways to fill the bag is crossed with a table of
 * events, and single scenarios follow for repeated presses, gift cards, stock and expired tokens.
 * A test opens the app, spoils the stored session or sets a fault for matching requests, acts, and
 * compares the bag as short texts. The stored session and the sandbox outlive one data source, so
 * a second openApp stands for a restart. Where a fault is set matters: it must come right before
 * the step that it is meant to hit.
 */
import type { BasketDocument } from '@framework/adapters/commerce-cloud/mapping/documents';
import { readToken, sessionStorage, writeToken } from '@framework/adapters/commerce-cloud/session-storage';
import type { CommerceCart, CommerceSessionToken } from '@framework/commerce/records';
import { setItem } from '@platform/storage';
import type { Fault } from '@sandbox/faults';
import { startSandbox } from '@sandbox/in-tests';
import { setEmailPassword } from './credentials';
import type { DataSource } from './data-source';
import { Events } from './events';
import { demoShopper, startDevice } from './in-tests';

const sandbox = startSandbox();

const { openApp, signIn, signOut } = startDevice(sandbox);

// Requests without an answer are told there.
beforeEach(() => jest.spyOn(console, 'warn').mockReturnValue());

/** What the shop is asked for while something is done, such as "POST /baskets". */
async function requestsOf(act: () => Promise<unknown>) {
  // The number of requests so far marks where those of the act begin, so requests made earlier in
  // the test are left out.
  const { length } = await sandbox.requests();
  await act();
  const requests = (await sandbox.requests()).slice(length);
  // Keeps what follows the version, so that a path ending in "/v20_4/baskets" reads "/baskets". A
  // path without the version becomes undefined, which is why a test below uses path?.endsWith.
  return requests.map((request) => ({ ...request, path: request.path.split('/v20_4')[1] }));
}

/** Changes what the device has stored of the session, and gives what it was. */
async function changeSession(change: (session: CommerceSessionToken) => CommerceSessionToken) {
  // Needs a stored session, so the app must have asked for something before. Throwing here keeps a
  // test from passing because nothing was changed.
  const session = await readToken();
  if (!session) throw new Error('There is no session');
  await writeToken(change(session));
  return session;
}

/**
 * Moves only the noted expiry and leaves the token itself as it was issued. With 4 the session
 * ends 240,000 ms from now; a negative number puts the end into the past.
 */
const leaveToken = (minutes: number) =>
  changeSession((session) => ({
    ...session,
    expiresAt: new Date(Date.now() + minutes * 60 * 1000),
  }));

const endSession = () => leaveToken(-1);

/** As if the shop had told a wrong id with the token. */
const misnameShopper = () =>
  changeSession((session) => ({ ...session, token: { ...session.token, customer_id: 'somebody-else' } }));

/** From now on, a browser repeats each change by itself. */
const sendTwice = () => sandbox.fault({ match: '^(POST|PATCH|DELETE)', twice: true, times: 100 });

/** A firewall or a proxy answers in the shop's place. */
const blocked = (status: number) => ({ status, body: '<html>Blocked</html>' });

/**
 * Lines come first in the bag's order, then the codes, so comparisons also check the order. A bag
 * without promos gives its lines only, and a line with an empty product id reads "1 " with nothing
 * after the space.
 */
const contents = ({ items, promos = [] }: CommerceCart) => [
  ...items.map(({ quantity, productId }) => `${quantity} ${productId}`),
  ...promos.map(({ code }) => code),
];

/**
 * Fills the bag. The event decides when it runs, for instance before or after a sign-in, and
 * ignores its result.
 */
type Put = (app: DataSource) => Promise<unknown>;

/**
 * Each entry pairs a way to fill the bag with the exact texts that contents must give after any of
 * the events.
 */
const things: Record<string, { put: Put; inBag: string[] }> = {
  products: {
    put: async (app) => {
      await app.addToCart('LG402_INK_S', 2);
      // As many as there are.
      await app.addToCart('TP303_SKY_M', 3);
    },
    inBag: ['2 LG402_INK_S', '3 TP303_SKY_M'],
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
  'a gift of choice beside the same product': {
    // The piece added before the code is bought, the one after it is the gift. They must stay two
    // lines: merged, they would read "2 AC801_SGE_One_Sz".
    put: async (app) => {
      await app.addToCart('AC801_SGE_One_Sz');
      await app.applyPromo('FREEGIFT');
      await app.addToCart('AC801_SGE_One_Sz');
    },
    inBag: ['1 AC801_SGE_One_Sz', '1 AC801_SGE_One_Sz', 'FREEGIFT'],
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
    // The guest after the sign-out must start with nothing. What is found after the next sign-in
    // can then only be the customer's own bag.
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
    // Nothing is asked for after this, so it is the fetchCart of the test itself that meets the
    // ended session.
    await endSession();
    return app;
  },
  async "the end of a customer's session"(app, put) {
    await signIn(app);
    await put(app);
    await endSession();
    return app;
  },
  async 'a sign-on that names another guest'(app, put) {
    await put(app);
    await misnameShopper();
    return openApp();
  },
  async 'a sign-in that names another customer'(app, put) {
    await signIn(app);
    await put(app);
    // The app stays open here, unlike in the guest's case above, so the running data source has to
    // cope with the changed id.
    await misnameShopper();
    return app;
  },
  async 'a restart'(app, put) {
    await put(app);
    return openApp();
  },
  async 'a restart on the next day'(app, put) {
    await put(app);
    await endSession();
    return openApp();
  },
  async 'a failed refresh'(app, put) {
    await put(app);
    // With 4 minutes left a refresh is already due, though the token still holds. Both refusals
    // below hit that refresh, and the bag must be readable nonetheless.
    await leaveToken(4);
    await sandbox.fault({ match: 'POST .*/customers/auth$', status: 503, times: 2 });
    return app;
  },
  async 'lost answers'(app, put) {
    // Set before the bag is filled, as the additions themselves must lose their answers. They
    // still have to resolve, because nothing here catches a rejection.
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
    // Set after the bag is filled, so that only the requests by which the sign-in carries the bag
    // over are hit.
    await sandbox.fault({ match: 'POST .*/(baskets|items|gift_certificate_items|coupons)$', drop: 'answer' });
    await signIn(app);
    return app;
  },
  async 'changes that are sent twice'(app, put) {
    await sendTwice();
    await put(app);
    return app;
  },
  async 'a sign-in that is sent twice'(app, put) {
    await put(app);
    await sendTwice();
    await signIn(app);
    return app;
  },
  async "the end of a guest's session, of which all is sent twice"(app, put) {
    await put(app);
    await endSession();
    // Comes after the filling, so the pieces were added once. What is repeated is the way into the
    // next session, which must not double them.
    await sendTwice();
    return app;
  },
  async 'a restart in the middle of a sign-in'(app, put) {
    await put(app);
    // The sign-in must resolve although the customer's baskets could not be read, and the app that
    // is opened next must still come up with the whole bag.
    await sandbox.fault({ match: 'GET .*/baskets$', drop: 'request' });
    await signIn(app);
    return openApp();
  },
};

// Each event is run with each thing, 16 by 4, as 64 separate tests. A new entry in either table is
// therefore tried with everything in the other.
describe.each(Object.entries(events))('after %s', (_, happen) => {
  test.each(Object.entries(things))('the bag still has %s', async (_, { put, inBag }) => {
    const app = await happen(openApp(), put);
    expect(contents(await app.fetchCart())).toEqual(inBag);
  });
});

test('a basket that is gone was ordered: the next one begins with the next product', async () => {
  const app = openApp();
  const { id } = await app.addToCart('LG402_INK_S');
  // Deletes the basket past the app's own cart methods, so the app still holds its id when the
  // next product is added. The first product must not be brought back.
  await app.authRequest('delete', `/baskets/${id}`);
  expect(contents(await app.addToCart('TK205_CLY_M'))).toEqual(['1 TK205_CLY_M']);
});

const card = { amount: 50, recipient_email: 'kim@mail.example', message: 'Enjoy', c_pid: 'DIGGC_GLD_50' };

test('half a gift card, for which the line broke, becomes whole with the next press, and others stay', async () => {
  const app = openApp();
  await app.setGiftCardItem(card, 'post');
  // The slash at the end of the pattern lets the request pass that creates the certificate, and
  // stops the one that names it by its id. So a certificate comes into being without its product
  // id.
  await sandbox.fault({ match: '^(POST|PATCH) .*/gift_certificate_items/', drop: 'request', outage: true });
  await expect(app.setGiftCardItem(card, 'post')).rejects.toThrow();
  await sandbox.clearFaults();
  const later = openApp();
  // The text "1 " is that half certificate. The next press must complete it, not add a third, and
  // must leave the equal one before it alone.
  expect(contents(await later.fetchCart())).toEqual(['1 DIGGC_GLD_50', '1 ']);
  expect(contents(await later.setGiftCardItem(card, 'post'))).toEqual(['1 DIGGC_GLD_50', '1 DIGGC_GLD_50']);
});

test.each([400, 503])('a gift certificate without its greeting, for a %s, is none', async (status) => {
  const app = openApp();
  // Here the shop does answer, if with an error, so the half certificate has to be taken back at
  // once and the bag ends up empty.
  await sandbox.fault({ match: '^(POST|PATCH) .*/gift_certificate_items/', status, times: 2 });
  await expect(app.setGiftCardItem(card, 'post')).rejects.toThrow();
  expect(contents(await app.fetchCart())).toEqual([]);
});

/** Puts a gift card into the bag as the website does, which gives it no product. */
async function buyOnWebsite(app: DataSource, message: string) {
  const { c_pid, ...item } = { ...card, message };
  const path = `/baskets/${(await app.fetchCart()).id}/gift_certificate_items`;
  const { data } = await app.authRequest<BasketDocument>('post', path, { data: item });
  // Takes the last certificate of the answer for the one just added, which holds as long as new
  // ones are put at the end.
  const id = data.gift_certificate_items?.at(-1)?.gift_certificate_item_id;
  await app.authRequest('patch', `${path}/${id}`, { data: item });
}

test('gift cards of the website stay as they are beside others like them, also at a sign-in', async () => {
  const app = openApp();
  await signIn(app);
  await buyOnWebsite(app, 'For Ada');
  await signOut(app);
  await app.addToCart('LG402_INK_S');
  await buyOnWebsite(app, 'For Kim');
  await buyOnWebsite(app, 'For Noa');
  await app.setGiftCardItem(card, 'post');
  await signIn(app);
  const { items } = await app.fetchCart();
  // The four are those for Ada, Kim and Noa and the one that the app added itself. Fewer would
  // mean that one was completed, merged or dropped as if it were a repetition.
  expect(items.filter(({ productId }) => productId !== 'LG402_INK_S')).toHaveLength(4);
});

test('a guest’s equal gift cards both arrive when the line breaks between them', async () => {
  const app = openApp();
  await signIn(app);
  await app.addToCart('LG402_INK_S');
  await signOut(app);
  for (const item of [card, card]) await app.setGiftCardItem(item, 'post');
  // The shop carries out the first change, but its answer is lost and the line stays dead until
  // clearFaults. The rest of the carry-over must therefore happen at fetchCart, and find that two
  // equal cards are two wishes.
  await sandbox.fault({ match: 'PATCH .*/gift_certificate_items/', drop: 'answer', outage: true });
  await signIn(app);
  await sandbox.clearFaults();
  expect(contents(await app.fetchCart())).toEqual(['1 LG402_INK_S', '1 DIGGC_GLD_50', '1 DIGGC_GLD_50']);
});

test('who changes a line has seen the bag: what they add next is a new wish', async () => {
  const app = openApp();
  const { items } = await app.addToCart('LG402_INK_S');
  await sandbox.fault({ match: 'POST .*/items$', drop: 'answer', outage: true });
  await expect(app.addToCart('LG402_INK_S')).rejects.toThrow();
  await sandbox.clearFaults();
  // The lost press has already made the shop's quantity 2. Setting 2 settles that doubt, so the
  // next press must give 3; taken for a repetition, it would leave 2.
  await app.updateCartItemQty(items[0]?.itemId ?? '', 2);
  expect(contents(await app.addToCart('LG402_INK_S'))).toEqual(['3 LG402_INK_S']);
});

test('a press counts once for whom the line broke, and again once they have seen the bag', async () => {
  const app = openApp();
  // The shop adds the piece but the answer is lost, so the app can't tell whether the press
  // counted. The fault is cleared afterwards to let the next press through.
  const addWithoutLine = async (id: string) => {
    await sandbox.fault({ match: 'POST .*/items$', drop: 'answer', outage: true });
    await expect(app.addToCart(id)).rejects.toThrow();
    await sandbox.clearFaults();
  };
  await addWithoutLine('LG402_INK_S');
  await addWithoutLine('TK205_CLY_M');
  await app.addToCart('LG402_INK_S');
  expect(contents(await app.addToCart('TK205_CLY_M'))).toEqual(['1 LG402_INK_S', '1 TK205_CLY_M']);
  // The shop now has 2 of this product. The press that runs beside the read below repeats this
  // one, so the quantity must stay 2.
  await addWithoutLine('LG402_INK_S');
  // Who presses while the bag is being read hasn't seen it yet.
  const [, added] = await Promise.all([app.fetchCart(), app.addToCart('LG402_INK_S')]);
  expect(contents(added)).toEqual(['2 LG402_INK_S', '1 TK205_CLY_M']);
  await addWithoutLine('LG402_INK_S');
  expect(contents(await app.fetchCart())).toEqual(['3 LG402_INK_S', '1 TK205_CLY_M']);
  // The lost press before made it 3, and the read in between has shown that. This press is thus a
  // new wish and gives 4.
  expect(contents(await app.addToCart('LG402_INK_S'))).toEqual(['4 LG402_INK_S', '1 TK205_CLY_M']);
});

test('what was answered is done, also when its product can’t be read', async () => {
  const app = openApp();
  // The high number of times makes repeated tries fail as well, so the addition has to succeed
  // without any product data.
  await sandbox.fault({ match: 'GET .*/products/', status: 503, times: 99 });
  const { items } = await app.addToCart('LG402_INK_S');
  expect(items).toMatchObject([{ productId: 'LG402_INK_S', available: true }]);
  await sandbox.clearFaults();
  // Variants come with the product, so finding some shows that it is read again once the shop
  // answers, and that the bare line wasn't kept.
  expect((await app.updateCartItemQty(items[0]?.itemId ?? '', 2)).items[0]?.variants?.length).toBeGreaterThan(
    0,
  );
});

test('a line has the quantity that was chosen last', async () => {
  const app = openApp();
  const { items } = await app.addToCart('LG402_INK_S');
  const change = (quantity: number) => app.updateCartItemQty(items[0]?.itemId ?? '', quantity);
  // Both changes are under way at once. They must take effect in the order of the calls, or the
  // line could end with 2.
  await Promise.all([change(2), change(3)]);
  expect(contents(await app.fetchCart())).toEqual(['3 LG402_INK_S']);
});

test.each<Partial<Fault>>([
  { drop: 'answer' },
  { twice: true },
  { thrice: true },
  blocked(403),
  blocked(404),
])("a guest's bag is added to the customer's, and nothing twice, despite %j", async (fault) => {
  const app = openApp();
  await signIn(app);
  await app.addToCart('LG402_INK_S');
  await signOut(app);

  await app.addToCart('LG402_INK_S');
  await app.addToCart('TK205_CLY_M');
  // Hits only the additions made during the sign-in. The customer's 1 and the guest's 1 must give
  // 2: a repeated request would make it 3, a lost one leave it at 1.
  await sandbox.fault({ match: 'POST .*/items$', ...fault });
  await signIn(app);
  expect(contents(await app.fetchCart())).toEqual(['2 LG402_INK_S', '1 TK205_CLY_M']);
});

test('what has come from another device while the shopper chose stays', async () => {
  const app = openApp();
  await signIn(app);
  const { id } = await app.addToCart('LG402_INK_S');
  const onOtherDevice = { data: [{ product_id: 'LG402_INK_S', quantity: 1 }] };
  await app.authRequest('post', `/baskets/${id}/items`, onOtherDevice);
  const shown = jest.fn();
  const stopListening = Events.BAG.subscribe((cart) => shown(cart && contents(cart)));
  // A bag that was read just now isn't read again.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 2000);
  // The clock stands two seconds ahead, which makes the last read old enough for a new one.
  // Without that, the piece from the other device would go unseen.
  await app.lookAtCart();
  clock.mockRestore();
  stopListening();
  // Exactly one event, with one bag of one line: the outer lists are the calls and their
  // arguments. The subscription ended before the next addition, so that isn't counted.
  expect(shown.mock.calls).toEqual([[['2 LG402_INK_S']]]);
  expect(contents(await app.addToCart('LG402_INK_S'))).toEqual(['3 LG402_INK_S']);
});

test('a piece that another device has added minutes ago is no repetition of this one', async () => {
  const app = openApp();
  const { id } = await app.addToCart('LG402_INK_S');
  const onOtherDevice = { data: [{ product_id: 'TK205_CLY_M', quantity: 1 }] };
  await app.authRequest('post', `/baskets/${id}/items`, onOtherDevice);
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 2 * 60_000);
  const cart = await app.addToCart('TK205_CLY_M');
  clock.mockRestore();
  // The other device's piece and this one make 2. Had the app taken the piece it found for its own
  // earlier press, the line would have stayed at 1.
  expect(contents(cart)).toEqual(['1 LG402_INK_S', '2 TK205_CLY_M']);
});

test('of a product that is running out, a sign-in brings as many as there are', async () => {
  const app = openApp();
  await signIn(app);
  await app.addToCart('TP303_SKY_M');
  await signOut(app);

  await app.addToCart('TP303_SKY_M', 3);
  await app.addToCart('TK205_CLY_M');
  await signIn(app);
  // The customer's 1 and the guest's 3 would be 4, but there are only 3. The shortage must not
  // keep the product after it from arriving.
  expect(contents(await app.fetchCart())).toEqual(['3 TP303_SKY_M', '1 TK205_CLY_M']);
});

test('a sign-in stands when the bag is refused', async () => {
  const app = openApp();
  await app.addToCart('LG402_INK_S');
  await sandbox.fault({ match: 'GET .*/baskets$', status: 403 });
  await signIn(app);
  expect((await app.fetchAccount()).firstName).toBe('Ada');
});

test.each([
  [6, []],
  [4, ['refresh']],
])('with %i minutes left, a token is exchanged by %j', async (minutes, types) => {
  const app = openApp();
  // Makes sure that a session is stored, since leaveToken throws without one.
  await app.sessionManager.get();
  await leaveToken(minutes);
  const requests = await requestsOf(() => app.sessionManager.get());
  expect(requests.flatMap(({ path, body }) => (path === '/customers/auth' ? body : []))).toEqual(
    types.map((type) => ({ type })),
  );
});

test.each([
  ['is renewed before it ends', 4, false],
  ['that has ended in a sleep is left to the next request', -1, true],
])('while nothing is asked for, a session %s', async (_, minutes, isLeft) => {
  const app = openApp();
  await app.addToCart('LG402_INK_S');
  await leaveToken(minutes);
  const before = await readToken();
  const clock = jest.spyOn(globalThis, 'setTimeout');
  if (before) app.setupTokenRefresh(before);
  // Takes the callback that setupTokenRefresh gave to the timer, so that it can be run at once
  // instead of waited for. It must be read before mockRestore, which clears the recorded calls.
  const [ring] = clock.mock.lastCall ?? [];
  clock.mockRestore();
  await ring?.();
  const { token } = (await app.sessionManager.getCurrent()) ?? {};
  // The same authorization as before means that the timer left the session alone. That is expected
  // for the ended one, while the one with 4 minutes left must have a new token.
  expect(token?.authorization === before?.token.authorization).toBe(isLeft);
});

test('requests that find an ended session share one way out of it', async () => {
  const app = openApp();
  const { id, items } = await app.addToCart('LG402_INK_S');
  const { token } = await endSession();
  const requests = await requestsOf(async () => {
    // The screens still name the old basket and the old line.
    const changes = [app.fetchApproachingDiscounts(id), app.updateCartItemQty(items[0]?.itemId ?? '', 3)];
    await Promise.all(changes);
  });
  const sent = (path: string) => requests.filter((request) => request.path === path).map(({ body }) => body);
  // Two requests met the ended session, yet there is one sign-on and one reference to the old
  // basket, under the old customer's id. Two of either could leave two baskets.
  expect(sent('/customers/auth')).toEqual([{ type: 'guest' }]);
  expect(sent('/baskets/reference')).toEqual([{ basket_id: id, customer_id: token.customer_id }]);
  const cart = await app.fetchCart();
  expect(contents(cart)).toEqual(['3 LG402_INK_S']);
  // The caller gave the old basket's id, but the request must go out with the id of the basket
  // that replaced it.
  expect(sent(`/baskets/${cart.id}/approaching_discounts`)).toHaveLength(1);
});

describe.each([{ status: 503 }, blocked(401), blocked(404)])(
  'when the way on from an ended session is answered with %j',
  (fault) => {
    // Each row names the request by which that shopper gets on from an ended session, and how the
    // shopper begins. A guest needs no step for that.
    test.each([
      ['a guest', 'baskets/reference', async () => {}],
      ['a customer', 'customers/auth', signIn],
    ])('%s keeps it until the shop answers', async (_, path, begin) => {
      const app = openApp();
      await begin(app);
      await app.addToCart('LG402_INK_S');
      const { token } = await endSession();
      await sandbox.fault({ match: `POST .*/${path}$`, ...fault });
      // The failure must reach the caller with its status, not as an empty bag. The next fetch
      // then tries the same way again and finds the product.
      await expect(app.fetchCart()).rejects.toThrow(String(fault.status));
      expect(contents(await app.fetchCart())).toEqual(['1 LG402_INK_S']);
      // A customer must still be one: a passing error of the sign-on is no reason to go on as a
      // guest.
      expect((await readToken())?.token.auth_type).toBe(token.auth_type);
    });
  },
);

test.each([
  [
    'has changed',
    () => setEmailPassword(demoShopper.email, 'an0ther'),
    [['Login Failed: AxiosError: Request failed with status code 401']],
  ],
  ['the device has lost', () => sessionStorage.remove('password-ecommerce'), []],
])('a customer whose password %s goes on as a guest, which is told', async (_, spoil, logged) => {
  const signedOut = jest.fn();
  const stopListening = Events.SIGNED_OUT.subscribe(signedOut);
  // A spy that an earlier row left in place keeps its calls, so mockClear drops them. Otherwise
  // the row that expects no message could count the one before it.
  const log = jest.spyOn(console, 'log').mockClear().mockReturnValue();
  const app = openApp();
  await signIn(app);
  await spoil();
  await endSession();
  await app.fetchCart();
  expect((await readToken())?.token.auth_type).toBe('guest');
  stopListening();
  expect(signedOut).toHaveBeenCalledTimes(1);
  expect(log.mock.calls).toEqual(logged);
});

test('a session that the shop ends before its time is replaced', async () => {
  const app = openApp();
  await app.addToCart('LG402_INK_S');
  // The stored expiry still lies ahead, so only this answer tells the app that the session is
  // over. The addition must be repeated in the next session, beside the product already there.
  await sandbox.fault({ match: 'POST .*/items$', status: 401 });
  expect(contents(await app.addToCart('TK205_CLY_M'))).toEqual(['1 LG402_INK_S', '1 TK205_CLY_M']);
});

test('a bag that the shop keeps back in the next session too is asked for again later', async () => {
  const app = openApp();
  await app.addToCart('LG402_INK_S');
  // Two refusals: one for the present session and one for the session that replaces it. After the
  // second the app must give up and not go on exchanging sessions.
  await sandbox.fault({ match: 'GET .*/baskets$', status: 403, times: 2 });
  const requests = await requestsOf(() => expect(app.fetchCart()).rejects.toThrow('403'));
  expect(requests.filter(({ path }) => path?.endsWith('/baskets'))).toHaveLength(2);
  expect(contents(await app.fetchCart())).toEqual(['1 LG402_INK_S']);
});

test.each([
  ['session', () => sessionStorage.set('session-manager-token', '{}')],
  ['list of coupons', () => setItem('ecommerce-template/au/couponCodes', 'WELCOME15')],
  ['carry-over', () => sessionStorage.set('carry-over', '{"guest":{}}')],
])('a stored %s of the wrong shape counts as absent', async (_, spoil) => {
  await openApp().addToCart('LG402_INK_S');
  await endSession();
  // Done after the session has ended and before another app is opened, so that the new one has to
  // start from the spoiled value.
  await spoil();
  expect(contents(await openApp().addToCart('TK205_CLY_M'))).toEqual(['1 LG402_INK_S', '1 TK205_CLY_M']);
});

test('a bag that is being read is read once, and after a failure again', async () => {
  const app = openApp();
  const reads = await requestsOf(async () => {
    await Promise.all([app.fetchCart(), app.fetchCart({ noNewRequest: true })]);
  });
  expect(reads.filter(({ method }) => method === 'GET')).toHaveLength(1);
  await sandbox.fault({ match: 'GET .*/baskets$', drop: 'request' });
  await expect(app.fetchCart()).rejects.toThrow();
  // Even with noNewRequest the bag is read here, because the failed read must not be kept. If it
  // were, this call would reject as well.
  expect(contents(await app.fetchCart({ noNewRequest: true }))).toEqual([]);
});

test('a gift of choice is free, and another one like it can be bought and removed again', async () => {
  const paid = ({ items }: CommerceCart) =>
    items.map(({ priceAfterOrderDiscount }) => priceAfterOrderDiscount?.value.toNumber());
  const app = openApp();
  await app.addToCart('LG402_INK_S');
  await app.applyPromo('FREEGIFT');
  // Of the two pieces one becomes the gift and one is paid for, which gives separate lines at 0
  // and 34.99.
  const cart = await app.addToCart('AC801_SGE_One_Sz', 2);
  expect(paid(cart)).toEqual([expect.any(Number), 0, 34.99]);
  // In the next session the gift comes last.
  await endSession();
  // The id is that of the paid line in the old session. The removal must find the same line in the
  // new basket, where the order differs; going by position would remove the gift and leave 34.99.
  const { itemId = '' } = cart.items.at(-1) ?? {};
  expect(paid(await app.removeCartItem(itemId))).toEqual([expect.any(Number), 0]);
});
