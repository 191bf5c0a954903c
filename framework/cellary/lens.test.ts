/*
 * Checks lenses that read and change one deep part of a nested object. Identity is the point of
 * the `toBe` checks: a change may copy only the objects on the way to the part, and an update
 * without effect must hand back the very same whole. The cases share one `shop`, so a lens that
 * wrote into it would upset other cases too.
 */
import { createLens, withLens } from './lens';

interface Shop {
  products: { ids: string[]; entities: Record<string, { price: { amount: number }; tags: string[] }> };
  cart: { lines: string[] };
}

const shop: Shop = {
  products: {
    ids: ['hat', 'bag'],
    entities: { hat: { price: { amount: 5 }, tags: [] }, bag: { price: { amount: 9 }, tags: [] } },
  },
  cart: { lines: [] },
};

const amountOf = (id: string) => createLens<Shop>().fromPath('products', 'entities', id, 'price', 'amount');

test('a change copies the way to the part and keeps everything else', () => {
  // The default of 0 stands in for an absent amount, which the types allow. The hat has 5, so the
  // result is 6.
  const changed = withLens(amountOf('hat'))((amount = 0) => amount + 1)(shop);
  expect(amountOf('hat').get(changed)).toBe(6);
  expect(amountOf('hat').get(shop)).toBe(5);
  expect(changed.cart).toBe(shop.cart);
  expect(changed.products.ids).toBe(shop.products.ids);
  expect(changed.products.entities.bag).toBe(shop.products.entities.bag);
  expect(changed.products.entities.hat?.tags).toBe(shop.products.entities.hat?.tags);
});

test('a list with another member is still a list', () => {
  const second = createLens<{ sizes: string[] }>().fromPath('sizes', 1);
  expect(second.set('L')({ sizes: ['S', 'M'] })).toEqual({ sizes: ['S', 'L'] });
});

// For the absent shoe the lens passes undefined on instead of creating an entry, and setting
// undefined where undefined was read returns the same branch.
test.each([
  ['setting the same value', amountOf('hat').set(5)],
  ['setting a part of something absent', amountOf('shoe').set(5)],
  ['an update that returns what it got', withLens(amountOf('shoe'))((amount) => amount)],
])('%s keeps the whole', (_, update) => {
  expect(update(shop)).toBe(shop);
});

test('lenses put together reach the same part as one path', () => {
  const entities = createLens<Shop>().fromPath('products').extendWithPath('entities');
  const price = createLens<Shop['products']['entities'][string]>().fromPath('price');
  const amount = entities.extendWithPath('bag').withInnerLens(price).extendWithPath('amount');
  const nested = amount.withOuterLens(createLens<{ shop: Shop }>().fromPath('shop'));
  expect(amount.get(shop)).toBe(9);
  expect(nested.set(1)({ shop })).toEqual({ shop: amountOf('bag').set(1)(shop) });
  // With no entities the bag reads as undefined, and the steps after it pass that on without
  // throwing.
  expect(amount.get({ ...shop, products: { ids: [], entities: {} } })).toBeUndefined();
});
