/*
 * Runs the checkout-based cart of ShopifyDataSource against a sandbox shop, from the first item to
 * the placed order. The tests share one sandbox but build their own data source, so cart id,
 * pending payment and queue token belong to one test. Besides the returned carts, they read the
 * requests that the sandbox recorded, since where a card number or a queue token was sent shows
 * only there.
 */
import { startSandbox } from '@sandbox/in-tests';
import axios from 'axios';
import { ShopifyDataSource } from './data-source';
import { findVariant, operationsIn, shopAt } from './in-tests';

const sandbox = startSandbox();

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

const address = {
  firstName: 'Sam',
  lastName: 'Rivers',
  address1: '1 Ocean Avenue',
  city: 'Santa Monica',
  stateCode: 'CA',
  postalCode: '90401',
  countryCode: 'US',
};

const card = {
  number: '4111111111111111',
  holder: 'Sam Rivers',
  expirationMonth: 12,
  expirationYear: 2031,
  securityCode: '123',
};

test.each(['2021-10', '2023-07'])('a guest buys two leggings on %s', async (version) => {
  // As the builder has it among its settings.
  const shop = new ShopifyDataSource({ ...shopAt(sandbox, version), testPayment: 'false' });
  const { id } = await shop.addToCart(await findVariant(shop, 'halo 7/8 leggings'), 2);
  const reduced = await shop.applyPromo('WELCOME15');
  expect(reduced.promos).toMatchObject([{ code: 'WELCOME15', valid: true }]);
  await shop.setCustomerInfo({ cartId: id, email: 'sam@solvane.example' });
  await shop.setShipmentAddress({ cartId: id, address, useAsBilling: true });
  // The first question after an address is refused and the second is answered. The data source
  // doesn't retry by itself, so a caller has to ask again.
  await expect(shop.fetchShippingMethods(id)).rejects.toThrow('Shipping rates are not ready.');
  const { shippingMethods, defaultMethodId } = await shop.fetchShippingMethods(id);
  expect(shippingMethods).toHaveLength(2);
  const cart = await shop.setShipmentMethod({ cartId: id, shipmentId: 'me', methodId: defaultMethodId });
  await shop.addPayment(id, { paymentCard: card });
  const order = await shop.submitOrder(id);
  expect(order).toMatchObject({ customerName: 'Sam Rivers', billingAddress: { city: 'Santa Monica' } });
  expect(order.orderTotal).toEqual(cart.total);
  expect(order.productItems).toMatchObject([{ quantity: 2, title: 'Halo 7/8 Leggings' }]);

  const requests = await sandbox.requests();
  // The whole recorded request is searched, so the number would be found under any field. Only the
  // vault may get it.
  const withCard = requests.filter((request) => JSON.stringify(request).includes(card.number));
  expect(withCard.map(({ path }) => path)).toEqual(['/shopify/card-vault']);
  expect(operationsIn(requests).filter((name) => name === 'orderDetailsByCheckoutId')).toHaveLength(3);
  expect(await shop.persistentStorage.getCartId()).toBeUndefined();
  const next = await shop.addToCart(await findVariant(shop, 'socks'));
  // Dropping or changing the cart id clears the pending payment, so the next bag starts without
  // the card and billing address of the last order.
  expect(next).toMatchObject({ itemCount: 1, payments: undefined, billingAddress: undefined });
});

test('a checkout that was paid on its page is followed by a new one', async () => {
  const shop = new ShopifyDataSource(shopAt(sandbox));
  const socks = await findVariant(shop, 'socks');
  const { id, webviewCheckoutUrl = '' } = await shop.addToCart(socks);
  // After a refusal the bag is read again. It is still open under the same id, so the error is
  // passed on and no new checkout replaces it.
  await expect(shop.addToCart('gid://shopify/ProductVariant/none')).rejects.toThrow('Unable to add to cart');
  expect(await shop.fetchCart()).toMatchObject({ id, itemCount: 1 });

  await axios.post(webviewCheckoutUrl);
  expect(await shop.fetchCart()).toEqual({ items: [] });
  const next = await shop.addToCart(socks, 2);
  expect(next.id).not.toBe(id);
  expect(next.itemCount).toBe(2);
});

test('a place in the queue counts until the shop says that it is over', async () => {
  const shop = new ShopifyDataSource(shopAt(sandbox));
  const socks = await findVariant(shop, 'socks');
  const startAnew = async () => {
    await shop.destroyCart();
    return shop.addToCart(socks).catch(() => undefined);
  };
  await startAnew();
  const checkoutUserErrors = [{ code: 'EXPIRED_QUEUE_TOKEN' }];
  // Destroying a cart sends a graphql request too, which would meet the fault set below. Done
  // beforehand, it leaves startAnew no cart to destroy, and the fault reaches checkoutCreate.
  await shop.destroyCart();
  // A null queueToken alone would keep the old one; it is the error code that clears it.
  const data = { checkoutCreate: { checkout: null, queueToken: null, checkoutUserErrors } };
  await sandbox.fault({ match: 'graphql', status: 200, body: { data } });
  await startAnew();
  await startAnew();
  const bodies = (await sandbox.requests()).map(({ body }) => body as Asked);
  const created = bodies.filter(({ operationName }) => operationName === 'checkoutCreate');
  // The first create has no token yet, the second sends the one it was given, and the third
  // follows the expiry.
  expect(created.map(({ variables }) => typeof variables.queueToken)).toEqual([
    'undefined',
    'string',
    'undefined',
  ]);
});

interface Asked {
  operationName: string;
  variables: { queueToken?: string };
}
