/*
 * Places orders and describes them to clients. An order keeps its basket but no amounts: each
 * document works them out again from that basket. New orders join the list in the shared memory,
 * from which customers' documents pick their own.
 */
import type { Basket } from '../../buying/basket-records.ts';
import { skuOf } from '../../buying/prices.ts';
import { sites } from '../../shop/sites.ts';
import { addressDocument } from './addresses.ts';
import { allocationsOf, discountsOf, sumsOf } from './basket-documents.ts';
import { findVariant } from './catalogue.ts';
import { amountOf, type Context, listOf, metafields, moneyOf, nodeOf, site } from './documents.ts';
import { memory, type Order } from './memory.ts';

/**
 * The number follows the highest so far: after 7 and 12 comes 13. The list must not be empty, as
 * Math.max of nothing is -Infinity. Appending keeps the latest order last, which the customer's
 * document relies on when it reverses the list.
 */
export function placeOrder(basket: Basket): Order {
  const number = Math.max(...memory.orders.map((order) => order.number)) + 1;
  const order = { number, basket, date: new Date().toISOString(), isFulfilled: false };
  memory.orders.push(order);
  return order;
}

export function orderDocument({ number, basket, date, isFulfilled }: Order) {
  const sums = sumsOf(basket);
  const { lines, payable, shipping, tax, order } = sums;
  const address = basket.shipments[0]?.address;
  // The price is the line before discounts, and discounted is what remains after them.
  const items = lines.map((line) => ({
    title: skuOf(line.productId).name,
    quantity: line.quantity,
    currentQuantity: line.quantity,
    customAttributes: [],
    discountAllocations: allocationsOf(line),
    originalTotalPrice: moneyOf(line.price),
    discountedTotalPrice: moneyOf(line.discounted),
    variant: findVariant(line.productId),
  }));
  const statusUrl = (_: unknown, { origin }: Context) => `${origin}/shopify/orders/${number}`;
  // The whole order travels as one parcel, with a tracking number made from the order's: 13 gives
  // PP13. It is shown only when the order is fulfilled.
  const shipped = {
    trackingCompany: 'Pelican Post',
    trackingInfo: [{ number: `PP${number}`, url: null }],
    fulfillmentLineItems: listOf(items.map((lineItem) => ({ quantity: lineItem.quantity, lineItem }))),
  };
  // Orders are neither edited nor refunded here, so the current and original totals are the same
  // amount.
  return {
    ...nodeOf('Order', String(number)),
    name: `#${number}`,
    orderNumber: number,
    processedAt: date,
    email: basket.customer.email,
    edited: false,
    financialStatus: 'PAID',
    fulfillmentStatus: isFulfilled ? 'FULFILLED' : 'UNFULFILLED',
    currencyCode: sites[site].currency,
    statusUrl,
    customerUrl: statusUrl,
    discountApplications: discountsOf(sums),
    lineItems: listOf(items),
    metafields,
    shippingAddress: address && addressDocument(address),
    successfulFulfillments: isFulfilled ? [shipped] : [],
    currentSubtotalPrice: moneyOf(payable),
    currentTotalPrice: moneyOf(order),
    currentTotalTax: moneyOf(tax),
    originalTotalPrice: moneyOf(order),
    subtotalPrice: amountOf(payable),
    subtotalPriceV2: moneyOf(payable),
    totalPrice: amountOf(order),
    totalPriceV2: moneyOf(order),
    totalRefunded: amountOf(0),
    totalRefundedV2: moneyOf(0),
    totalShippingPrice: amountOf(shipping),
    totalShippingPriceV2: moneyOf(shipping),
    totalTax: amountOf(tax),
    totalTaxV2: moneyOf(tax),
  };
}
