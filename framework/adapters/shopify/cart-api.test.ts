/*
 * Runs the cart that CartApiMixin lays over ShopifyDataSource against a sandbox shop. The mixin
 * replaces the checkout methods of the class below it, so the same calls now change a cart that
 * can only be paid on its page.
 */
import { startSandbox } from '@sandbox/in-tests';
import axios from 'axios';
import { CartApiMixin, ShopifyDataSource } from '.';
import { findVariant, shopAt } from './in-tests';

const sandbox = startSandbox();

class Shop extends CartApiMixin(ShopifyDataSource) {}

test('a cart that was paid on its page is followed by a new one', async () => {
  const shop = new Shop(shopAt(sandbox));
  const socks = await findVariant(shop, 'socks');
  const { id, webviewCheckoutUrl = '' } = await shop.addToCart(socks);
  await axios.post(webviewCheckoutUrl);
  expect(await shop.fetchCart()).toEqual({ items: [] });
  // fetchCart leaves the stored id in place. It is this addition, refused for the old cart, that
  // forgets the id and creates a new cart with the same lines.
  const next = await shop.addToCart(socks, 2);
  expect(next.id).not.toBe(id);
  expect(next.items).toMatchObject([{ productId: socks, quantity: 2 }]);
  expect(await shop.persistentStorage.getCartId()).toBe(next.id);
});

test('a cart outlives what the shop refuses, and takes any number of codes', async () => {
  const shop = new Shop(shopAt(sandbox));
  const { id, items } = await shop.addToCart(await findVariant(shop, 'leggings'));
  const nothing = 'gid://shopify/ProductVariant/none';
  await expect(shop.addToCart(nothing)).rejects.toThrow('Unable to add to cart');
  await expect(shop.removeCartItem('gid://shopify/CartLine/none')).rejects.toThrow('Unable to update');
  expect(await shop.fetchCart()).toMatchObject({ id, itemCount: 1 });

  await shop.applyPromo('WELCOME15');
  // Each change sends the full list of codes, so the earlier one must be read and sent along to
  // survive.
  const { promos } = await shop.applyPromo('NONE');
  expect(promos?.map(({ code, valid }) => [code, valid])).toEqual([
    ['WELCOME15', true],
    ['NONE', false],
  ]);
  expect((await shop.removePromo('NONE')).promos).toHaveLength(1);
  expect((await shop.updateCartItemQty(items[0]?.itemId ?? '', 3)).itemCount).toBe(3);
  await expect(shop.submitOrder(id)).rejects.toThrow('Only WebView checkout is supported.');
});
