/*
 * Keeps the shoppers' carts and changes them by lists of actions. An update finds the shopper's
 * own cart, compares versions, runs its actions one after another through `changeCart`, and stores
 * the result with `save`. `changeBasket` handles what affects prices, and `changeCart` adds what
 * the cart keeps beside its basket. The carts live in `memory`, and errors are thrown for the
 * service's error handler to put into the platform's form.
 */
import type { MyCartDraft, MyCartUpdate, MyCartUpdateAction } from '@commercetools/platform-sdk';
import { Hono } from 'hono';
import {
  addCoupon,
  addItem,
  changeItem,
  changeShipment,
  newBasket,
  withEarnedGifts,
} from '../../buying/basket.ts';
import type { Basket } from '../../buying/basket-records.ts';
import { newId } from '../../buying/ids.ts';
import { ApiError, answer, checkVersion, found } from './answers.ts';
import { ratesFor, toCart, toShippingMethod } from './cart-documents.ts';
import { currency, site } from './documents.ts';
import { memory, type StoredCart } from './memory.ts';
import { skuOf } from './products.ts';
import type { ApiEnv } from './tokens.ts';

/**
 * Takes the shopper first and returns the test for a cart, so that it fits `findLast` and `filter`
 * alike.
 */
const isOf = (shopperId: string) => (cart: StoredCart) => cart.shopperId === shopperId;

/** The one that was made last. */
const activeCart = (shopperId: string) => [...memory.carts.values()].findLast(isOf(shopperId));

/**
 * Someone else's cart gives the same 404 as one that doesn't exist.
 */
export const ownCart = (shopperId: string, id: string): StoredCart =>
  found(
    [...memory.carts.values()].filter(isOf(shopperId)).find((cart) => cart.id === id),
    'cart',
  );

function createCart(shopperId: string): StoredCart {
  // The basket takes the email from the customer's record; a shopper without one starts with no
  // email.
  const cart: StoredCart = {
    id: newId(),
    version: 1,
    shopperId,
    createdAt: new Date().toISOString(),
    basket: newBasket(site, { customer_id: shopperId, email: memory.customers.get(shopperId)?.email }),
    paymentIds: [],
  };
  memory.carts.set(cart.id, cart);
  return cart;
}

/**
 * Actions that don't concern the basket must get the very same object back, as `changeCart`
 * compares by identity to find out whether anything handled the action.
 */
function changeBasket(basket: Basket, change: MyCartUpdateAction): Basket {
  switch (change.action) {
    case 'addLineItem': {
      // An action without a variant means variant 1, and one without a product fails below unless
      // `skuOf` knows an empty id.
      const { productId = '', variantId = 1, quantity } = change;
      const sku = skuOf(productId, variantId);
      if (sku) return addItem(basket, { product_id: sku, quantity });
      throw new ApiError(
        400,
        'InvalidField',
        `There is no variant ${variantId} of the product '${productId}'.`,
      );
    }
    case 'changeLineItemQuantity':
      return changeItem(basket, change.lineItemId ?? '', { quantity: change.quantity });
    case 'removeLineItem':
      // Removing a line is a change of its quantity to 0, so both take the same way through
      // `changeItem`.
      return changeItem(basket, change.lineItemId ?? '', { quantity: 0 });
    case 'addDiscountCode':
      return addCoupon(basket, change);
    case 'removeDiscountCode':
      return { ...basket, coupons: basket.coupons.filter(({ id }) => id !== change.discountCode.id) };
    case 'setCustomerEmail':
      return { ...basket, customer: { ...basket.customer, email: change.email } };
    case 'setShippingMethod':
      return changeShipment(basket, 'me', { methodId: change.shippingMethod?.id });
    // The prices depend on whether there is one, and not on what it says.
    case 'setShippingAddress':
      return changeShipment(basket, 'me', { address: change.address && {} });
    default:
      return basket;
  }
}

function changeCart(cart: StoredCart, change: MyCartUpdateAction): StoredCart {
  // The basket goes first, since `setShippingAddress` changes both: the basket learns whether
  // there is an address, and the cart keeps its text.
  const changed = { ...cart, basket: changeBasket(cart.basket, change) };
  switch (change.action) {
    case 'setShippingAddress':
      return { ...changed, shippingAddress: change.address };
    case 'setBillingAddress':
      return { ...changed, billingAddress: change.address };
    case 'addPayment':
      return { ...changed, paymentIds: [...cart.paymentIds, change.payment.id ?? ''] };
    default:
      // A new basket object proves that `changeBasket` knew the action. An action that changes
      // neither the basket nor a field above ends in the error, so a new kind of action needs a
      // case in one of the two functions.
      if (changed.basket !== cart.basket) return changed;
      throw new ApiError(400, 'InvalidInput', `There is no action '${change.action}'.`);
  }
}

function save(cart: StoredCart): StoredCart {
  // Runs once for a request, after its last action: three actions on version 4 give version 5, and
  // the gifts are worked out for the final basket rather than for a state in between.
  const saved = { ...cart, version: cart.version + 1, basket: withEarnedGifts(cart.basket) };
  // Setting a key that a Map already has keeps its place, so a change to an older cart doesn't
  // make it the active one.
  memory.carts.set(saved.id, saved);
  return saved;
}

export const cartsApi = new Hono<ApiEnv>()
  .get('/me/active-cart', (c) => answer(c, toCart(found(activeCart(c.var.shopperId), 'cart'))))
  .post('/me/carts', async (c) => {
    const draft = await c.req.json<MyCartDraft>();
    if (draft.currency === currency) return answer(c, toCart(createCart(c.var.shopperId)), 201);
    throw new ApiError(400, 'InvalidField', `Nothing has a price in '${draft.currency}'.`);
  })
  .post('/me/carts/:id', async (c) => {
    const { version, actions } = await c.req.json<MyCartUpdate>();
    const cart = ownCart(c.var.shopperId, c.req.param('id'));
    checkVersion(cart, version);
    // When an action throws, `save` isn't reached, so the earlier actions of the same request
    // aren't stored either.
    return answer(c, toCart(save(actions.reduce(changeCart, cart))));
  })
  .delete('/me/carts/:id', (c) => {
    const cart = ownCart(c.var.shopperId, c.req.param('id'));
    checkVersion(cart, c.req.query('version'));
    memory.carts.delete(cart.id);
    // The answer shows the cart as it was when it was removed, with its version unchanged.
    return answer(c, toCart(cart));
  })
  .get('/shipping-methods/matching-cart', (c) => {
    const cart = found(memory.carts.get(c.req.query('cartId') ?? ''), 'cart');
    if (!cart.shippingAddress) {
      throw new ApiError(400, 'InvalidOperation', 'The cart has no shipping address.');
    }
    const results = ratesFor(cart).map(toShippingMethod);
    return answer(c, { limit: 500, offset: 0, count: results.length, results });
  });
