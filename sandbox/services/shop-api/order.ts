/*
 * Makes an order from the document of a basket, so that later changes of price don't reach it, and
 * derives the type `Order` from the result.
 */
import type { Basket } from '../../buying/basket-records.ts';
import { newId } from '../../buying/ids.ts';
import { basketDocument } from './basket-document.ts';

/** What a basket becomes when it is bought: an order keeps the prices of its day. */
export function orderFrom(basket: Basket, orderNumber: string, date = new Date()) {
  const { basket_id, ...document } = basketDocument(basket);
  // The billing address wins over that of the first shipment; with neither, `customer_name`
  // becomes an empty string.
  const { first_name, last_name } = basket.billingAddress ?? basket.shipments[0]?.address ?? {};
  return {
    ...document,
    _type: 'order',
    order_no: orderNumber,
    order_token: newId(),
    status: 'new',
    confirmation_status: 'confirmed',
    payment_status: 'paid',
    channel_type: 'storefront',
    creation_date: date.toISOString(),
    site_id: basket.site,
    customer_name: [first_name, last_name].filter(Boolean).join(' '),
  };
}

export type Order = ReturnType<typeof orderFrom>;
