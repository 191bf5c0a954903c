/*
 * Places orders and lets customers list, read and change their own. An open basket goes through
 * `orderFrom` into `memory.orders`, and is then closed. Later requests search only the orders
 * whose `customer_info` names the customer who asks, so somebody else's order is as unknown as one
 * that doesn't exist.
 */
import { type Context, Hono } from 'hono';
import type { Basket } from '../../buying/basket-records.ts';
import { existing } from '../../buying/refusal.ts';
import { answer, answerPage, bodyOf, refusal } from './answers.ts';
import { memory } from './memory.ts';
import { closeBasket, openBasket, unknownBasket } from './open-baskets.ts';
import { type Order, orderFrom } from './order.ts';
import { changePayment, readPayment } from './payments.ts';
import type { ShopEnv } from './tokens.ts';

/** Turns a basket into an order, which gets the next number. */
export function placeOrder(basket: Basket): Order {
  // Cuts off the two letters and counts on: after SV00001234 comes 1235, padded to SV00001235. At
  // least one order must be stored, since `Math.max` of nothing is -Infinity.
  const last = Math.max(...[...memory.orders.keys()].map((number) => Number(number.slice(2))));
  const order = orderFrom(basket, `SV${String(last + 1).padStart(8, '0')}`);
  memory.orders.set(order.order_no, order);
  // Left open, the same basket could be ordered again.
  closeBasket(basket);
  return order;
}

const ownOrders = (c: Context<ShopEnv>) =>
  [...memory.orders.values()].filter(({ customer_info }) => customer_info.customer_id === c.var.customerId);

const ownOrder = (c: Context<ShopEnv>) =>
  existing(ownOrders(c), ({ order_no }) => order_no === c.req.param('order'), 'Order');

function changeOrder(c: Context<ShopEnv>, changes: Partial<Order>) {
  // The stored order isn't altered but replaced: the copy keeps its `order_no`, so `set` puts it
  // under the same key.
  const order = { ...ownOrder(c), ...changes };
  memory.orders.set(order.order_no, order);
  return answer(c, order);
}

export const ordersApi = new Hono<ShopEnv>()
  .get('/customers/:customer/orders', (c) => {
    // ISO dates in UTC sort correctly as text. `filter` has made a new array, so sorting leaves
    // the stored order of entries alone.
    const newestFirst = ownOrders(c).sort((one, other) => (one.creation_date < other.creation_date ? 1 : -1));
    return answerPage(c, newestFirst);
  })
  .post('/orders', async (c) => {
    const { basket_id } = await bodyOf<{ basket_id: string }>(c);
    const basket = openBasket(c.var.site, c.var.customerId);
    if (!basket || basket.id !== basket_id) throw unknownBasket(basket_id);
    // Gift certificates are counted apart from the items, so a basket with nothing but a
    // certificate can be ordered.
    if (basket.items.length + basket.giftCertificates.length === 0) {
      throw refusal(400, 'EmptyBasketException', 'An empty basket can not be ordered.');
    }
    return answer(c, placeOrder(basket));
  })
  .get('/orders/:order', (c) => answer(c, ownOrder(c)))
  .patch('/orders/:order', async (c) => {
    const { status } = await bodyOf<{ status: string }>(c);
    return changeOrder(c, { status });
  })
  .patch('/orders/:order/payment_instruments/:payment', async (c) => {
    const changes = await readPayment(c);
    const payments = changePayment(ownOrder(c).payment_instruments, c.req.param('payment'), changes);
    return changeOrder(c, { payment_instruments: payments });
  });
