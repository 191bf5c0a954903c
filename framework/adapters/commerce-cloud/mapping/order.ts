import { toDate } from '@framework/adapters/dates';
import { toMoney } from '@framework/adapters/money';
import type { CommerceOrder, CommerceOrderItem } from '@framework/commerce/records';
import { mapEach } from '@framework/map-each';
import { toLine, toReadyShipments } from './basket';
import { toAddress, toCustomerAccount } from './customer';
import type { List, OrderDocument, ProductItemDocument } from './documents';
import { listOf } from './list-of';
import { toPayment } from './payment';

const toOrderItem = (document: ProductItemDocument, currencyCode: string): CommerceOrderItem => ({
  ...toLine(document, currencyCode),
  gift: document.gift ?? false,
  giftMessage: document.gift_message,
  shipmentId: document.shipment_id,
  shippingItemId: document.shipping_item_id,
});

/** What every order has; whoever composes the record adds the sums, shipments and payments. */
export const toOrderFrame = (document: OrderDocument, currencyCode: string) => ({
  orderId: document.order_no ?? '',
  orderToken: document.order_token,
  siteId: document.site_id,
  channelType: document.channel_type,
  status: document.status,
  confirmationStatus: document.confirmation_status,
  paymentStatus: document.payment_status,
  creationDate: toDate(document.creation_date),
  currency: currencyCode,
  customerName: document.customer_name ?? '',
  customerInfo: document.customer_info && toCustomerAccount(document.customer_info),
  productItems: listOf(document.product_items).map((item) => toOrderItem(item, currencyCode)),
  billingAddress: document.billing_address && toAddress(document.billing_address),
});

export function toOrder(document: OrderDocument, fallbackCurrency: string): CommerceOrder {
  const currencyCode = document.currency ?? fallbackCurrency;
  return {
    ...toOrderFrame(document, currencyCode),
    orderTotal: toMoney(document.order_total, currencyCode),
    orderTax: toMoney(document.tax_total, currencyCode),
    shipments: toReadyShipments(document.shipments, currencyCode),
    payments: listOf(document.payment_instruments).map((payment) => toPayment(payment, currencyCode)),
  };
}

export const toOrders = (documents: List<OrderDocument> | undefined, fallbackCurrency: string) =>
  mapEach(documents, (document) => toOrder(document, fallbackCurrency));
