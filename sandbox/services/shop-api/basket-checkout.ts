/*
 * Sets the shipments, addresses, customer's email and payments of a basket. Most routes follow one
 * path: read the body, fetch the caller's basket, make a changed copy and hand it to saveBasket,
 * which gives the answer. The body is awaited first, so nothing else is awaited between reading
 * the basket and handing over the copy. Keep that order, or a change made by another request in
 * the meantime could be overwritten.
 */
import { type Context, Hono } from 'hono';
import { changeShipment } from '../../buying/basket.ts';
import type { Address } from '../../buying/basket-records.ts';
import { newId } from '../../buying/ids.ts';
import { existing } from '../../buying/refusal.ts';
import { shippingMethods } from '../../buying/shipping.ts';
import { answer, bodyOf } from './answers.ts';
import { shippingMethodsDocument } from './basket-document.ts';
import { ownAccount } from './customers.ts';
import { ownBasket, saveBasket } from './open-baskets.ts';
import { changePayment, paymentMethods, readPayment } from './payments.ts';
import type { ShopEnv } from './tokens.ts';

/**
 * All of these may be missing, since bodyOf returns a partial body.
 */
interface ShipmentBody {
  shipment_id: string;
  shipping_address: Address;
  gift: boolean;
  gift_message: string;
}

/** The address that a request brings, or the saved one that it names. */
async function readAddress(c: Context<ShopEnv>): Promise<Address> {
  const name = c.req.query('customer_address_id');
  // A name in the query wins, and the body is then not read at all.
  if (!name) return bodyOf<Address>(c);
  return existing(ownAccount(c).addresses, ({ address_id }) => address_id === name, 'CustomerAddress');
}

/** Where a basket goes and how it is paid. */
export const basketCheckoutApi = new Hono<ShopEnv>()
  .basePath('/baskets/:basket')
  .post('/shipments', async (c) => {
    const { shipment_id: id = newId(), shipping_address: address } = await bodyOf<ShipmentBody>(c);
    const basket = ownBasket(c);
    // A shipment with the same id is replaced, not doubled, and the new one goes to the end:
    // posting "me" to a basket with "me" and a store leaves the store first. The new record holds
    // just id and address, so a method or gift message chosen before is gone.
    const others = basket.shipments.filter((shipment) => shipment.id !== id);
    return saveBasket(c, { ...basket, shipments: [...others, { id, address }] });
  })
  .patch('/shipments/:shipment', async (c) => {
    const { gift, gift_message: giftMessage } = await bodyOf<ShipmentBody>(c);
    return saveBasket(c, changeShipment(ownBasket(c), c.req.param('shipment'), { gift, giftMessage }));
  })
  .get('/shipments/:shipment/shipping_methods', (c) =>
    answer(c, shippingMethodsDocument(ownBasket(c), c.req.param('shipment'))),
  )
  .put('/shipments/:shipment/shipping_method', async (c) => {
    const { id: methodId } = await bodyOf<{ id: string }>(c);
    const basket = ownBasket(c);
    const shipmentId = c.req.param('shipment');
    // The result is not used. The lookup stands here to refuse a method that this shipment is not
    // offered, before the id is stored.
    existing(shippingMethods(basket.site, shipmentId), ({ id }) => id === methodId, 'ShippingMethod');
    return saveBasket(c, changeShipment(basket, shipmentId, { methodId }));
  })
  .put('/shipments/:shipment/shipping_address', async (c) => {
    const address = await readAddress(c);
    const basket = changeShipment(ownBasket(c), c.req.param('shipment'), { address });
    // Just the exact text "true" turns this on; otherwise the billing address stays as it was.
    const isForBilling = c.req.query('use_as_billing') === 'true';
    return saveBasket(c, isForBilling ? { ...basket, billingAddress: address } : basket);
  })
  .put('/billing_address', async (c) => {
    const address = await readAddress(c);
    const basket = { ...ownBasket(c), billingAddress: address };
    const isForShipping = c.req.query('use_as_shipping') === 'true';
    // The billing address has no shipment in its path, so the copy goes to the one called "me".
    return saveBasket(c, isForShipping ? changeShipment(basket, 'me', { address }) : basket);
  })
  .put('/customer', async (c) => {
    const { email } = await bodyOf<{ email: string }>(c);
    const basket = ownBasket(c);
    // The spread keeps the customer's id and number, and only the email is replaced.
    return saveBasket(c, { ...basket, customer: { ...basket.customer, email } });
  })
  .get('/payment_methods', (c) => {
    // Called for its check alone: the list of methods is the same whichever basket it is.
    ownBasket(c);
    return answer(c, { applicable_payment_methods: paymentMethods });
  })
  .post('/payment_instruments', async (c) => {
    // The order matters. The request can replace the default method, because its fields come
    // later, but it can't choose the id, which comes last.
    const payment = {
      payment_method_id: 'CREDIT_CARD',
      ...(await readPayment(c)),
      payment_instrument_id: newId(),
    };
    const basket = ownBasket(c);
    return saveBasket(c, { ...basket, payments: [...basket.payments, payment] });
  })
  .patch('/payment_instruments/:payment', async (c) => {
    const changes = await readPayment(c);
    const basket = ownBasket(c);
    const payments = changePayment(basket.payments, c.req.param('payment'), changes);
    return saveBasket(c, { ...basket, payments });
  });
