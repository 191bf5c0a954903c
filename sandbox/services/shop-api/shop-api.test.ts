/*
 * Drives the sandbox as apps and browsers do and checks sessions, tokens, baskets, coupons,
 * prices, addresses and orders. `openApp` stands for one client, which sends the last token and
 * cookie it was given with its next request, so a test first calls `signIn` and then `fill`. Two
 * clients opened in one test share the shop but not their tokens. Memory and settings belong to
 * the whole process and are put back before each test.
 */
import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';
import type { SavedAddress } from '../../buying/account.ts';
import { createSandbox } from '../../sandbox.ts';
import { resetSettings, settings } from '../../settings.ts';
import type { basketDocument } from './basket-document.ts';
import { resetMemory } from './memory.ts';
import type { Order } from './order.ts';

/**
 * Taken from the function that builds the answer, so a field renamed there shows up here when
 * types are checked.
 */
type Basket = ReturnType<typeof basketDocument>;

interface Refusal {
  fault: { type: string; arguments?: { basketIds?: string } };
}

const sandbox = createSandbox();

// Tests that expect a certain order number, such as SV00001235, need a memory with no orders but
// those of the demo.
beforeEach(() => {
  resetMemory();
  resetSettings();
});

/** An app that keeps its last token and, as a browser does, its cookie. */
function openApp() {
  const kept = { authorization: '', cookie: '' };
  // The caller's headers are spread last, so `signIn` can put Basic credentials in the place of
  // the kept token for one request.
  const send = async (method: string, path: string, body?: unknown, headers = {}) => {
    const response = await sandbox.request(`/s/SVAU/dw/shop/v20_4${path}`, {
      method,
      body: body === undefined ? undefined : JSON.stringify(body),
      headers: { 'x-dw-client-id': 'test', ...kept, ...headers },
    });
    // An answer without these headers leaves the kept values alone. Of the cookie only the part
    // before the first `;` is kept, its name and value, as that is all a browser sends back.
    kept.authorization = response.headers.get('authorization') ?? kept.authorization;
    kept.cookie = response.headers.get('set-cookie')?.split(';')[0] ?? kept.cookie;
    return response;
  };
  // Doesn't look at the status, so a refusal comes back as a body with its `fault`.
  const ask = async <Answer>(...request: Parameters<typeof send>): Promise<Answer> =>
    (await send(...request)).json();
  // Returns the customer id only; `send` has kept the token on the way.
  const signIn = async (type: string, credentials = '') => {
    const headers = credentials ? { authorization: `Basic ${btoa(credentials)}` } : {};
    return (await ask<{ customer_id: string }>('POST', '/customers/auth', { type }, headers)).customer_id;
  };
  /** Opens a basket with these products. */
  const fill = async (...products: string[]) => {
    const { basket_id } = await ask<Basket>('POST', '/baskets');
    // Without products this is an empty list, so `fill()` gives an open basket with nothing in it.
    const items = products.map((product_id) => ({ product_id }));
    return ask<Basket>('POST', `/baskets/${basket_id}/items`, items);
  };
  return { kept, send, ask, signIn, fill };
}

/**
 * Writes a line as '2 LG402_SGE_S', so that a whole basket can be compared at a glance.
 */
const contents = ({ product_items = [] }: Partial<Basket>) =>
  product_items.map(({ product_id, quantity }) => `${quantity} ${product_id}`);

test('a browser is known by its cookie until its customer signs out', async () => {
  const { send, signIn } = openApp();
  // No cookie has been kept yet, so there is no session to sign in by.
  assert.equal((await send('POST', '/customers/auth', { type: 'session' })).status, 401);
  const guest = await signIn('guest');
  const { headers } = await send('POST', '/sessions', {});
  assert.match(headers.get('set-cookie') ?? '', /HttpOnly/);
  assert.equal(await signIn('session'), guest);
  // Signing out ends the session and the token, so the two requests after it are both refused.
  assert.equal((await send('DELETE', '/customers/auth')).status, 204);
  assert.equal((await send('POST', '/customers/auth', { type: 'session' })).status, 401);
  assert.equal((await send('GET', `/customers/${guest}/baskets`)).status, 401);
});

test('a token lasts as long as the settings say, and can be renewed until then', async () => {
  const { kept, ask, send, signIn } = openApp();
  settings.tokenMinutes = 9;
  const guest = await signIn('guest');
  // The middle part of the token holds its claims as JSON. 9 minutes are 540 seconds, and the 5
  // allow for the time that passes in between.
  const { exp } = JSON.parse(atob(kept.authorization.split('.')[1] ?? ''));
  assert.ok(Math.abs(exp - Date.now() / 1000 - 540) < 5);
  assert.equal(await signIn('refresh'), guest);
  // From now on a new token has run out when it is issued. This refresh still succeeds, because it
  // is sent with the earlier token of 9 minutes; it is the token it brings back that the next two
  // requests fail with.
  settings.tokenMinutes = -1;
  assert.equal(await signIn('refresh'), guest);
  const { fault } = await ask<Refusal>('GET', `/customers/${guest}/baskets`);
  assert.equal(fault.type, 'ExpiredTokenException');
  assert.equal((await send('POST', '/customers/auth', { type: 'refresh' })).status, 401);
});

test('customers see nothing but their own', async () => {
  const [owner, other] = [openApp(), openApp()];
  const ownerId = await owner.signIn('guest');
  const { basket_id } = await owner.fill('SB101_BLK_S');
  await other.signIn('credentials', 'ada@solvane.example:Solvane!23');
  // Another customer's id in the path gives 403, whereas another's basket or order gives 404, as
  // if it didn't exist.
  assert.equal((await other.send('GET', `/customers/${ownerId}/baskets`)).status, 403);
  assert.equal((await other.send('GET', `/baskets/${basket_id}`)).status, 404);
  assert.equal((await owner.send('GET', '/orders/SV00001234')).status, 404);
  assert.equal((await other.send('GET', '/orders/SV00001234')).status, 200);
});

test("a guest's basket can be taken over once, without its coupons", async () => {
  const [before, after] = [openApp(), openApp()];
  const customer_id = await before.signIn('guest');
  const { basket_id } = await before.fill('SB101_BLK_S', 'TP309_OAT_M');
  // The coupon is there to show that the copy comes without it.
  await before.send('POST', `/baskets/${basket_id}/coupons`, { code: 'WELCOME15' });
  await after.signIn('guest');

  // The id of the basket alone isn't enough: the customer id must belong to it.
  const unknown = await after.send('POST', '/baskets/reference', { basket_id, customer_id: 'someone' });
  assert.equal(unknown.status, 404);
  const copy = await after.ask<Basket>('POST', '/baskets/reference', { basket_id, customer_id });
  assert.notEqual(copy.basket_id, basket_id);
  assert.deepEqual(contents(copy), ['1 SB101_BLK_S', '1 TP309_OAT_M']);
  assert.equal(copy.coupon_items, undefined);
  // Only a copy changes hands, so the first guest still has the original.
  assert.equal((await before.send('GET', `/baskets/${basket_id}`)).status, 200);

  // The second attempt is refused, and the fault names the basket that this customer has by now,
  // so that an app can go on with it.
  const { fault } = await after.ask<Refusal>('POST', '/baskets/reference', { basket_id, customer_id });
  assert.equal(fault.arguments?.basketIds, copy.basket_id);
});

test('a basket can be made of a whole document, and its items added to another', async () => {
  const guest = openApp();
  await guest.signIn('guest');
  const { basket_id } = await guest.fill('LG402_SGE_S', 'PHYGC_GLD_50');
  await guest.send('POST', `/baskets/${basket_id}/gift_certificate_items`, {
    c_pid: 'DIGGC_GLD_20',
    amount: 20,
  });
  const document = await guest.ask<Basket>('POST', `/baskets/${basket_id}/coupons`, { code: 'WELCOME15' });
  // The socks are a gift that comes with these leggings.
  const bought = ['1 LG402_SGE_S', '1 PHYGC_GLD_50', '1 AC802_BLK_One_Sz'];
  assert.deepEqual(contents(document), bought);

  const ada = openApp();
  await ada.signIn('credentials', 'ada@solvane.example:Solvane!23');
  // The answer to one customer serves unchanged as the body for another. The socks are in it as a
  // gift line, which `fillBasket` skips, so there is one pair afterwards and not two.
  const basket = await ada.ask<Basket>('POST', '/baskets', document);
  assert.deepEqual(contents(basket), bought);
  assert.equal(basket.product_total, document.product_total);
  assert.equal(basket.gift_certificate_items[0]?.amount, 20);

  const path = `/baskets/${basket.basket_id}/items`;
  // Bought products join the lines that are there, 1 + 1 = 2 of each, while the gift stays at one
  // although it was sent too.
  const merged = await ada.ask<Basket>('POST', path, document.product_items);
  assert.deepEqual(contents(merged), ['2 LG402_SGE_S', '2 PHYGC_GLD_50', '1 AC802_BLK_One_Sz']);
  // One item that can't be had refuses them all.
  const refused = await ada.send('POST', path, [
    { product_id: 'SB101_BLK_S' },
    { product_id: 'SB102_BLK_S' },
  ]);
  // SB101_BLK_S alone could be added, but with SB102_BLK_S beside it the basket must stay as it
  // was.
  assert.equal(refused.status, 400);
  assert.deepEqual(contents(await ada.ask('GET', `/baskets/${basket.basket_id}`)), contents(merged));
});

test('a gift card of any amount needs one, and keeps its greeting', async () => {
  const { send, ask, signIn, fill } = openApp();
  await signIn('guest');
  const { basket_id } = await fill();
  const path = `/baskets/${basket_id}/items`;
  const card = { product_id: 'PHYGC_GLD_OTHER', gift_message: 'Enjoy' };
  // The card has no fixed amount, so without `c_denomination` it is refused.
  assert.equal((await send('POST', path, [card])).status, 400);
  const { product_items } = await ask<Basket>('POST', path, [{ ...card, c_denomination: 35 }]);
  // Spreading the real line into the expected one makes all other fields equal, so only the
  // product, the greeting and the price of 35 are compared.
  assert.deepEqual(product_items[0], { ...product_items[0], ...card, price: 35 });
});

// A row holds the code as typed, its status, the discount on the order and the number of gifts to
// choose from. `undefined` stands for an order without any discount.
for (const [code, status, discount, gifts] of [
  ['welcome15', 'applied', -15, 0],
  ['BIGBAG40', 'no_applicable_promotion', undefined, 0],
  ['FREEGIFT', 'applied', undefined, 3],
] as const) {
  test(`the coupon ${code} is ${status}`, async () => {
    const { ask, signIn, fill } = openApp();
    await signIn('guest');
    const { basket_id } = await fill('SB101_BLK_S');
    const basket = await ask<Partial<Basket>>('POST', `/baskets/${basket_id}/coupons`, { code });
    const [coupon] = basket.coupon_items ?? [];
    // Codes come back in capitals however they were typed. `valid` is true even for BIGBAG40,
    // which finds nothing to apply to: knowing a code and having a use for it are two things.
    assert.deepEqual([coupon?.code, coupon?.valid, coupon?.status_code], [code.toUpperCase(), true, status]);
    assert.equal(basket.order_price_adjustments?.[0]?.price, discount);
    assert.equal(basket.bonus_discount_line_items?.[0]?.bonus_products.length ?? 0, gifts);
  });
}

// Each row has a gift that the coupon offers and a similar product that it doesn't.
for (const [code, gift, other] of [
  ['FREEGIFT', 'TK201_LIL_M', 'TK201_LIL_S'],
  ['ONEGIFT', 'TK201_LIL_S', 'TK201_BLK_S'],
]) {
  test(`a gift chosen for ${code} costs nothing and goes with its coupon`, async () => {
    const { ask, send, signIn, fill } = openApp();
    await signIn('guest');
    const { basket_id } = await fill('SB101_BLK_S');
    const path = `/baskets/${basket_id}`;
    // A code that the shop doesn't know is refused outright, unlike one that merely doesn't apply.
    assert.equal((await send('POST', `${path}/coupons`, { code: 'NOPE' })).status, 400);
    const { bonus_discount_line_items: offers, coupon_items } = await ask<Basket>('POST', `${path}/coupons`, {
      code,
    });
    // The id of the offer makes the item a chosen gift instead of a purchase.
    const choice = (id?: string) => [{ product_id: id, bonus_discount_line_item_id: offers[0]?.id }];
    assert.equal((await send('POST', `${path}/items`, choice(other))).status, 400);
    const { product_items, product_total } = await ask<Basket>('POST', `${path}/items`, choice(gift));
    assert.equal(product_items[1]?.price_after_order_discount, 0);
    // This is the price of the one bought product; the gift adds nothing to it.
    assert.equal(product_total, 69.99);
    // The offer is used up by the first choice, so the same one again is refused.
    assert.equal((await send('POST', `${path}/items`, choice(gift))).status, 400);
    // Without its coupon the gift has no ground to stay, so only the bought line is left.
    const left = await ask<Basket>('DELETE', `${path}/coupons/${coupon_items[0]?.coupon_item_id}`);
    assert.deepEqual(contents(left), ['1 SB101_BLK_S']);
  });
}

test('the prices of a basket add up to the cent', async () => {
  const { ask, signIn, fill } = openApp();
  await signIn('guest');
  const { basket_id } = await fill('SB101_BLK_S', 'LG402_BLK_S', 'TK201_WHT_M', 'TK202_BLK_S');
  const path = `/baskets/${basket_id}`;
  await ask('POST', `${path}/coupons`, { code: 'WELCOME15' });
  // The request goes out as a POST, and this header has it handled as a PUT.
  const override = { 'x-dw-http-method-override': 'PUT' };
  const method = { id: 'express' };
  const basket = await ask<Basket>('POST', `${path}/shipments/me/shipping_method`, method, override);
  // Rounds each amount to whole cents before adding, 69.99 to 6999, since sums of decimal
  // fractions in floating point aren't exact.
  const inCents = (amounts: number[]) => amounts.reduce((sum, amount) => sum + Math.round(amount * 100), 0);
  const { product_items, product_total, shipping_total = 0, order_total = 0 } = basket;
  // These reductions belong to single lines, and the last line has none. The discount of the
  // coupon is on the order, so it isn't among them.
  assert.deepEqual(
    product_items.map(({ price_adjustments = [] }) => price_adjustments[0]?.price),
    [-14, -20, -12.5, undefined],
  );
  // With the order discount shared out among the lines, rounding must not lose or add a cent in
  // the sum.
  assert.equal(
    inCents(product_items.map((item) => item.price_after_order_discount)),
    inCents([product_total]),
  );
  assert.equal(inCents([product_total, shipping_total]), inCents([order_total]));
  assert.equal(shipping_total, 14.95);
});

test('an address can have any name, and one is preferred', async () => {
  const { ask, send, signIn } = openApp();
  const path = `/customers/${await signIn('credentials', 'ada@solvane.example:Solvane!23')}/addresses`;
  await send('POST', path, { address_id: 'Mum/Dad #1 100%', city: 'Cairns', preferred: true });
  // Encoded, the slash becomes %2F and the name stays one segment of the path. A bare `#` would
  // begin a fragment, which isn't sent at all.
  const address = `${path}/${encodeURIComponent('Mum/Dad #1 100%')}`;
  // Another address has this name already, so the renaming is refused.
  assert.equal((await send('PATCH', address, { address_id: 'Home' })).status, 400);
  await send('PATCH', address, { address_id: 'Parents' });
  const { data } = await ask<{ data: SavedAddress[] }>('GET', path);
  const names = data.map(({ address_id, preferred }) => [address_id, preferred]);
  // The new address came with `preferred: true`, so no other may have the mark; renaming changes
  // neither the mark nor its place in the list.
  assert.deepEqual(names, [
    ['Home', false],
    ['Work', false],
    ['Parents', true],
  ]);
});

test('the checkout page turns the basket of the browser into an order', async () => {
  const { kept, ask, send, signIn, fill } = openApp();
  const guest = await signIn('guest');
  await fill('SB101_BLK_S');
  // Binds the cookie to the guest. The storefront requests below carry the cookie and no token, so
  // without this step they couldn't find the basket.
  await send('POST', '/sessions');
  const storefront = '/on/demandware.store/Sites-SVAU-Site/en_AU';
  const { cookie } = kept;
  const page = await (await sandbox.request(`${storefront}/Checkout-Begin`, { headers: { cookie } })).text();
  assert.match(page, /Halo Racerback Sports Bra/);
  const body = new URLSearchParams({ email: 'a@b.example', method: 'standard', card: '4111111111111111' });
  const done = await sandbox.request(`${storefront}/Checkout-PlaceOrder`, {
    method: 'POST',
    headers: { cookie },
    body,
  });
  // The last of the demo orders is SV00001234, so this is the next number.
  assert.equal(done.headers.get('location'), 'Order-Confirm?ID=SV00001235');
  const { data } = await ask<{ data: Order[] }>('GET', `/customers/${guest}/orders`);
  // 69.99 for the bra and 9.95 for standard shipping make 79.94.
  assert.deepEqual([data[0]?.order_no, data[0]?.order_total], ['SV00001235', 79.94]);
  // Placing the order has closed the basket, so none is open now.
  assert.equal((await ask<{ total: number }>('GET', `/customers/${guest}/baskets`)).total, 0);
});

test('a line may sell out while it lies in the basket, and can only become less then', async () => {
  const { send, ask, signIn, fill } = openApp();
  await signIn('guest');
  const { basket_id, product_items } = await fill('TK201_BLK_S', 'TK201_BLK_S');
  // The stock runs out only after the basket is filled, as nothing could be added later.
  settings.stock = { TK201_BLK_S: 0 };
  const { inventory } = await ask<{ inventory: object }>('GET', '/products/TK201_BLK_S');
  assert.deepEqual(inventory, { ...inventory, stock_level: 0, orderable: false });
  const line = `/baskets/${basket_id}/items/${product_items[0]?.item_id}`;
  // The array is filled one request after another. The line holds 2, so 3 is refused and 1 is
  // accepted even with no stock; deleting comes last because the changes need the line.
  const answers = [
    await send('POST', `/baskets/${basket_id}/items`, [{ product_id: 'TK201_BLK_S' }]),
    await send('PATCH', line, { quantity: 3 }),
    await send('PATCH', line, { quantity: 1 }),
    await send('DELETE', line),
  ];
  assert.deepEqual(
    answers.map(({ status }) => status),
    [400, 400, 200, 200],
  );
});
