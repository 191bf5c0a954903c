/*
 * Serves the web pages on which a checkout or a cart is paid for. Opening a page shows the total
 * and one button; pressing it posts to the same address and places the order. A checkout stays in
 * memory with its order, while a cart is removed.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { changeShipment } from '../../buying/basket.ts';
import type { Basket } from '../../buying/basket-records.ts';
import { moneyOn } from '../../shop/sites.ts';
import { page } from '../storefront/page.ts';
import { sumsOf } from './basket-documents.ts';
import { site } from './documents.ts';
import { memory } from './memory.ts';
import { placeOrder } from './orders.ts';

const money = moneyOn(site);

/** An address is filled in for everybody, so that one press places the order. */
const example = {
  first_name: 'Sam',
  last_name: 'Rivers',
  address1: '1 Ocean Avenue',
  city: 'Santa Monica',
  state_code: 'CA',
  postal_code: '90401',
  country_code: 'US',
};

/**
 * Keeps an address that is already there, but sets the standard method whatever was chosen before.
 */
const completed = (basket: Basket) =>
  changeShipment(basket, 'me', { address: basket.shipments[0]?.address ?? example, methodId: 'standard' });

/**
 * The total comes from the completed basket, so it includes the delivery that the order will have.
 * Sums are in cents, hence the division: 2599 becomes 25.99. The form has no action, so it serves
 * both routes.
 */
const form = (basket: Basket) => html`
  <form method="post">
    <p>Total with delivery and tax: ${money(sumsOf(completed(basket)).order / 100)}</p>
    <button>Place order</button>
  </form>`;

const thanks = (number: number) =>
  page('Thank You', 'Order-Confirm', html`<p>Your order has the number ${number}.</p>`);

const nothing = page('Your Bag', 'Cart-Show', html`<p>There is nothing to pay here.</p>`);

/** Where shoppers pay who don't pay in the app. */
export const pages = new Hono()
  .get('/checkouts/:id', (c) => {
    const checkout = memory.checkouts.get(c.req.param('id'));
    return c.html(
      checkout && !checkout.order ? page('Checkout', 'Checkout-Begin', form(checkout.basket)) : nothing,
    );
  })
  .post('/checkouts/:id', (c) => {
    const checkout = memory.checkouts.get(c.req.param('id'));
    // Checked again on the post, because the order may have been placed since the page was opened.
    // A second press places no second order.
    if (!checkout || checkout.order) return c.html(nothing);
    checkout.order = placeOrder(completed(checkout.basket));
    return c.html(thanks(checkout.order.number));
  })
  .get('/carts/:id', (c) => {
    const cart = memory.carts.get(c.req.param('id'));
    return c.html(cart ? page('Checkout', 'Checkout-Begin', form(cart.basket)) : nothing);
  })
  .post('/carts/:id', (c) => {
    const cart = memory.carts.get(c.req.param('id'));
    if (!cart) return c.html(nothing);
    // A cart ends with its order.
    memory.carts.delete(cart.id);
    return c.html(thanks(placeOrder(completed(cart.basket)).number));
  });
