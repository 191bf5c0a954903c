/*
 * Takes a bag through its life against a sandbox shop: filling it, giving it addresses, codes and
 * a payment, and ordering it. The results are checked together with the requests behind them,
 * since much of the cart code is about when a bag is read, made or left alone. Some tests put a
 * hook in place of the middleware halfway, either to hold reads back or to look at the raw cart.
 */
import type { CommerceProduct } from '@framework/commerce/records';
import { startSandbox } from '@sandbox/in-tests';
import Decimal from 'decimal.js';
import { CommercetoolsDataSource } from '.';
import { projectAt } from './in-tests';

const sandbox = startSandbox();

// Failures are provoked on purpose below, and their messages would clutter the output.
beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
});

/**
 * There is no country code here, so the address goes to the shop with US as its country.
 */
const sam = {
  firstName: 'Sam',
  lastName: 'Rivers',
  address1: '1 Ocean Avenue',
  address2: 'Unit 5',
  city: 'Santa Monica',
  stateCode: 'CA',
  postalCode: '90401',
};

/**
 * The product comes from a real search, so its ids and prices are the sandbox's own and the tests
 * needn't repeat them.
 */
async function openShop() {
  const shop = new CommercetoolsDataSource(projectAt(sandbox));
  const { products } = await shop.search('bottle');
  return { shop, bottle: products[0] as CommerceProduct };
}

/** What the shop was asked, without its tokens and its catalogue. */
const steps = async () =>
  (await sandbox.requests()).flatMap(({ method, path }) =>
    path.includes('/me') ? `${method} ${path.replace(/.*\/me/, '').replace(/[0-9a-f]{26}/, ':id')}` : [],
  );

test('a guest buys something, and has an empty bag again', async () => {
  const { shop, bottle } = await openShop();
  const [variant] = bottle.variants ?? [];
  const { id, items } = await shop.addToCart(variant?.id ?? '', undefined, bottle);
  expect(items).toMatchObject([{ productId: bottle.id, quantity: 1, title: bottle.title }]);
  // The first add of a new guest takes three requests: no bag is found, one is made, and the item
  // goes into it.
  expect(await steps()).toEqual(['GET /active-cart', 'POST /carts', 'POST /carts/:id']);

  const [line] = (await shop.updateCartItemQty(items[0]?.itemId ?? '', 2)).items;
  expect(line?.totalPrice).toEqual({ value: variant?.price?.value.times(2), currencyCode: 'USD' });
  // The bag exists by now, so a change is one read and one write.
  expect((await steps()).slice(3)).toEqual(['GET /active-cart', 'POST /carts/:id']);

  // The address has to be set before the shipping methods are asked for, because the shop matches
  // them to where the cart goes.
  await shop.setCustomerInfo({ email: 'sam@solvane.example' });
  await shop.setShipmentAddress({ address: sam, useAsBilling: true });
  const { shippingMethods, defaultMethodId } = await shop.fetchShippingMethods(id);
  expect(shippingMethods[0]).toMatchObject({
    id: defaultMethodId,
    price: { value: new Decimal('7.95') },
    shippingPromotions: [{ calloutMessage: 'Free above 180' }],
  });
  // The total is taken from this answer since it includes the shipping, and the payment has to be
  // for that amount.
  const { total } = await shop.setShipmentMethod({ shipmentId: 'me', methodId: defaultMethodId });
  const payment = await shop.addPayment(id, { amount: total });
  expect(payment.amount).toEqual(total);
  const order = await shop.submitOrder();
  expect(order).toMatchObject({
    customerName: 'Sam Rivers',
    orderTotal: total,
    productItems: [{ quantity: 2 }],
  });
  // Both ways to an order use the same normalizer and the same hook, so the records are equal.
  expect(await shop.fetchOrder(order.orderId)).toEqual(order);

  // The ordered bag is no longer the active one. Version 1 shows that this is a new bag and not
  // the old one emptied.
  expect(await shop.fetchCart()).toMatchObject({ items: [], version: 1 });
});

test('a product that is added without a variant comes in its first one', async () => {
  const { shop, bottle } = await openShop();
  // The text 1 is read as the variant's number.
  const [first] = (await shop.addToCart('1', 1, bottle)).items;
  // Here the product's id stands in for the variant, so none is named and the shop takes the
  // first. Both adds meet in one line: 1 + 1 = 2.
  const { items } = await shop.addToCart(bottle.id, 1, bottle);
  expect(items).toMatchObject([{ itemId: first?.itemId, quantity: 2 }]);
});

test('of two changes at once the later one fails, and the next one works', async () => {
  const { shop, bottle } = await openShop();
  // The bag is made before the race, so that both changes read the same one. It also comes before
  // the hook, which would make a single read wait forever.
  await shop.fetchCart();
  const bothHaveRead = Promise.withResolvers<void>();
  let reads = 0;
  // Holds the first read until the second has come, so both changes go out with the same version
  // and the shop can take just one. Later calls pass at once, as the promise is already resolved.
  const fetchCart = async (_raw: object, cart: object) => {
    reads += 1;
    if (reads === 2) bothHaveRead.resolve();
    await bothHaveRead.promise;
    return cart;
  };
  Object.assign(shop, { middleware: { fetchCart } });
  const both = await Promise.allSettled([shop.addToCart('1', 1, bottle), shop.addToCart('2', 1, bottle)]);
  // Sorted, because either of the two may win.
  expect(both.map(({ status }) => status).sort()).toEqual(['fulfilled', 'rejected']);
  expect(both).toContainEqual({
    status: 'rejected',
    reason: new Error('An error occurred while adding an item to cart'),
  });
  // Two lines: the winner of the race and this one. The failed change left nothing behind.
  expect((await shop.addToCart('3', 1, bottle)).items).toHaveLength(2);
});

// Of the failed answers, 404 alone means that there is no bag. Making a new one on any of these
// would leave the shopper's full bag behind.
test.each([500, 401, 403])('a bag that can’t be read for now (%s) is not replaced', async (status) => {
  const { shop, bottle } = await openShop();
  const full = await shop.addToCart('1', 1, bottle);
  await sandbox.fault({ match: 'active-cart', status });
  await expect(shop.fetchCart()).rejects.toMatchObject({ response: { status } });
  expect(await shop.fetchCart()).toEqual(full);
  // The one bag that was made is that of the first add.
  expect((await steps()).filter((step) => step === 'POST /carts')).toHaveLength(1);
});

test('a customer’s saved address goes to the bag by its id, with all of its lines', async () => {
  const { shop } = await openShop();
  await shop.login('ada@solvane.example', 'Solvane!23');
  const [home] = await shop.fetchSavedAddresses();
  const fetchCart = jest.fn(
    (_raw: { shippingAddress: object; billingAddress?: object }, cart: object) => cart,
  );
  Object.assign(shop, { middleware: { fetchCart } });
  // A change of the cart is delivered through the fetchCart hook too, so its last call holds the
  // raw cart with the new address.
  await shop.setShipmentAddress({ addressId: home?.id });
  expect(fetchCart.mock.lastCall?.[0]).toMatchObject({
    shippingAddress: { streetNumber: '14', additionalStreetInfo: 'Unit 3', country: 'AU' },
  });
  // No id and an unknown id fail with different messages, and both speak of an address.
  for (const addressId of [undefined, 'none']) {
    await expect(shop.setBillingAddress({ addressId })).rejects.toThrow(/address/i);
  }
});

test('a code takes something off until it is taken out', async () => {
  const { shop, bottle } = await openShop();
  const before = await shop.addToCart('1', 1, bottle);
  const { promos = [], total } = await shop.applyPromo('WELCOME15');
  expect(promos).toMatchObject([{ valid: true }]);
  // The code is worth 15, so the total has to be exactly that much lower.
  expect(total?.value).toEqual(before.total?.value.minus(15));
  await expect(shop.applyPromo('NOTHING')).rejects.toThrow('There was an issue adding the promo code');
  // A code is taken out by the id that the cart lists it under, not by its text. The refused code
  // before this has not disturbed the bag.
  expect(await shop.removePromo(promos[0]?.id ?? '')).toMatchObject({ promos: [], total: before.total });
});
