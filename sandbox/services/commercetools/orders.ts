/*
 * Serves a shopper's own orders and payments from the shared memory. A cart becomes an order,
 * which takes the cart's place there, while payments are kept beside their shopper and replaced as
 * a whole when their amount changes. The routes read the shopper's id from the request's context,
 * so it must have been set before they run.
 */
import type { Money, MyPaymentUpdate, Payment } from '@commercetools/platform-sdk';
import { Hono } from 'hono';
import { newId } from '../../buying/ids.ts';
import { ApiError, answer, checkVersion, found, pageOf } from './answers.ts';
import { toCart } from './cart-documents.ts';
import { ownCart } from './carts.ts';
import { moneyOf } from './documents.ts';
import { memory, type StoredOrder } from './memory.ts';
import type { ApiEnv } from './tokens.ts';

const toOrder = ({ number, state, cart }: StoredOrder) => ({
  ...toCart(cart),
  type: 'Order',
  orderNumber: number,
  orderState: state,
});

/**
 * The order added last comes first. Both calls make new arrays, so the stored list keeps its
 * sequence.
 */
const ordersOf = (shopperId: string) =>
  memory.orders.filter(({ cart }) => cart.shopperId === shopperId).toReversed();

/**
 * Makes all its checks before it touches the memory, so a refused request leaves cart and orders
 * as they were.
 */
function placeOrder(shopperId: string, { id, version }: { id: string; version: number }): StoredOrder {
  const cart = ownCart(shopperId, id);
  checkVersion(cart, version);
  if (!cart.basket.items.length || !cart.shippingAddress) {
    throw new ApiError(
      400,
      'InvalidOperation',
      'An order needs something to send, and somewhere to send it.',
    );
  }
  // The order gets a new id and starts at version 1 with its own time, whatever the cart had. The
  // basket itself is not copied but handed on.
  const order: StoredOrder = {
    state: 'Open',
    cart: { ...cart, id: newId(), version: 1, createdAt: new Date().toISOString() },
  };
  memory.orders.push(order);
  // With the cart gone from the memory, the same cart can't be ordered twice.
  memory.carts.delete(cart.id);
  return order;
}

/**
 * Somebody else's payment is treated just like an unknown id: both reach the check as undefined.
 */
const ownPayment = (shopperId: string, id: string): Payment => {
  const kept = memory.payments.get(id);
  return found(kept?.shopperId === shopperId ? kept.payment : undefined, 'payment');
};

function savePayment(shopperId: string, payment: Payment): Payment {
  memory.payments.set(payment.id, { shopperId, payment });
  return payment;
}

/** An amount that isn't a whole number of cents is none. */
function readAmount({ centAmount = Number.NaN }: Partial<Money>) {
  // 1999 passes, while 19.99 and the text '1999' are refused. A missing amount becomes NaN and is
  // refused too. The currency sent along isn't read.
  if (Number.isInteger(centAmount)) return moneyOf(centAmount);
  throw new ApiError(400, 'InvalidJsonInput', `'${centAmount}' is no amount.`);
}

function newPayment(amountPlanned: Money): Payment {
  const now = new Date().toISOString();
  return {
    id: newId(),
    version: 1,
    createdAt: now,
    lastModifiedAt: now,
    amountPlanned: readAmount(amountPlanned),
    paymentMethodInfo: {},
    paymentStatus: {},
    transactions: [],
    interfaceInteractions: [],
  };
}

export const ordersApi = new Hono<ApiEnv>()
  .get('/me/orders', (c) => answer(c, pageOf(ordersOf(c.var.shopperId).map(toOrder), c.req.query())))
  .get('/me/orders/:id', (c) => {
    const order = ordersOf(c.var.shopperId).find(({ cart }) => cart.id === c.req.param('id'));
    return answer(c, toOrder(found(order, 'order')));
  })
  .post('/me/orders', async (c) => answer(c, toOrder(placeOrder(c.var.shopperId, await c.req.json())), 201))
  .post('/me/payments', async (c) => {
    const { amountPlanned } = await c.req.json<{ amountPlanned: Money }>();
    return answer(c, savePayment(c.var.shopperId, newPayment(amountPlanned)), 201);
  })
  .get('/me/payments/:id', (c) => answer(c, ownPayment(c.var.shopperId, c.req.param('id'))))
  .post('/me/payments/:id', async (c) => {
    const { version, actions } = await c.req.json<MyPaymentUpdate>();
    const payment = ownPayment(c.var.shopperId, c.req.param('id'));
    checkVersion(payment, version);
    // Only the first action counts. An empty list leaves it undefined and ends in the error below.
    const [change] = actions;
    if (change?.action !== 'changeAmountPlanned') {
      throw new ApiError(400, 'InvalidInput', `There is no action '${change?.action}'.`);
    }
    // A copy with the next version replaces the kept payment, so the client must send the new
    // version with its next change.
    const changed = { ...payment, version: payment.version + 1, amountPlanned: readAmount(change.amount) };
    return answer(c, savePayment(c.var.shopperId, changed));
  });
