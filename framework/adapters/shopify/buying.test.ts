import { startSandbox } from '@sandbox/in-tests';
import { ShopifyDataSource } from './data-source';

const sandbox = startSandbox();

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

const openShop = (version = '2021-10', config = {}) =>
  new ShopifyDataSource({
    domain: `${sandbox.url}/shopify/api/${version}/graphql.json`,
    storefrontAccessToken: 'test',
    retryTimeout: 1,
    ...config,
  });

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

/** What the shop was asked, by the names of the operations. */
const operations = async () =>
  (await sandbox.requests()).flatMap(({ body }) => (body as { operationName?: string }).operationName ?? []);

async function findVariant(shop: ShopifyDataSource, keyword: string): Promise<string> {
  const { products } = await shop.search(keyword);
  return products[0]?.variants?.[2]?.id ?? '';
}

test.each(['2021-10', '2023-07'])('a guest buys two leggings on %s', async (version) => {
  const shop = openShop(version);
  const { id } = await shop.addToCart(await findVariant(shop, 'halo 7/8 leggings'), 2);
  const reduced = await shop.applyPromo('WELCOME15');
  expect(reduced.promos).toMatchObject([{ code: 'WELCOME15', valid: true }]);
  await shop.setCustomerInfo({ cartId: id, email: 'sam@solvane.example' });
  await shop.setShipmentAddress({ cartId: id, address, useAsBilling: true });
  await expect(shop.fetchShippingMethods(id)).rejects.toThrow('Shipping rates are not ready.');
  const { shippingMethods, defaultMethodId } = await shop.fetchShippingMethods(id);
  expect(shippingMethods).toHaveLength(2);
  const cart = await shop.setShipmentMethod({ cartId: id, methodId: defaultMethodId });
  await shop.addPayment(id, { paymentCard: card });
  const order = await shop.submitOrder(id);
  expect(order).toMatchObject({ customerName: 'Sam Rivers', billingAddress: { city: 'Santa Monica' } });
  expect(order.orderTotal).toEqual(cart.total);
  expect(order.productItems).toMatchObject([{ quantity: 2, title: 'Halo 7/8 Leggings' }]);

  const requests = await sandbox.requests();
  const withCard = requests.filter((request) => JSON.stringify(request).includes(card.number));
  expect(withCard.map(({ path }) => path)).toEqual(['/shopify/card-vault']);
  expect((await operations()).filter((name) => name === 'orderDetailsByCheckoutId')).toHaveLength(3);
  expect(await shop.persistentStorage.getCartId()).toBeUndefined();
  const next = await shop.addToCart(await findVariant(shop, 'socks'));
  expect(next).toMatchObject({ itemCount: 1, payments: undefined, billingAddress: undefined });
});
