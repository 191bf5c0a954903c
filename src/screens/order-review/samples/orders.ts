/*
 * Sample orders made from a few shared pieces: a price, a shipment, an order line and the saved
 * cards. The pieces are mostly referred to and not copied, so changing one while the app runs
 * would change it in the other places that hold it.
 */
import type {
  CommerceCurrency,
  CommerceOrder,
  CommerceOrderItem,
  CommerceShipment,
} from '@framework/commerce/records';
import Decimal from 'decimal.js';
import { mockAddress } from './addresses';
import { mockPaymentMethods } from './payments';

/**
 * A Decimal keeps sums of amounts free from binary rounding.
 */
const inDollars = (value: number): CommerceCurrency => ({ value: new Decimal(value), currencyCode: 'USD' });

export const mockPrice = inDollars(68);
/**
 * Above the 68 asked, so that a line has a reduction of 30 to show.
 */
export const originalMockPrice = inDollars(98);

export const mockShipments: CommerceShipment[] = [
  {
    id: '',
    address: mockAddress,
    gift: false,
    shippingMethod: { id: '', name: '', description: 'Road Freight', price: mockPrice },
  },
];

/** Without a picture, so that the app's placeholder shows. */
const line: CommerceOrderItem = {
  itemId: '5f3a9c1e7b2d4806af19ce5b30',
  productId: '19400012345',
  handle: '19400012345',
  title: 'Breeze Racerback Tank',
  itemText: 'Breeze Racerback Tank',
  quantity: 1,
  price: mockPrice,
  totalPrice: mockPrice,
  originalPrice: originalMockPrice,
  shipmentId: '5f3a9c1e7b2d4806af19ce5b30',
  options: [
    { id: 'color', name: 'Color', values: [{ name: 'Sage', value: '#9caf88', available: true }] },
    { id: 'size', name: 'Size', values: [{ name: '23', value: '23', available: true }] },
  ],
};

export interface MockOrder extends CommerceOrder {
  /**
   * The second of the listed orders has none, which covers an order without tracking.
   */
  trackingId?: string;
}

/**
 * Its date is 13 October 2020, as months count from 0. It holds the same line twice, so the two
 * items share an itemId, and at 68 each they come to 136.
 */
export const mockOrder: MockOrder = {
  orderId: '0012345678',
  status: 'Active',
  siteId: 'App',
  creationDate: new Date(2020, 9, 13),
  trackingId: '40512345678901234',
  customerName: 'Ada Lovelace',
  customerInfo: {
    email: 'ada@example.com',
    customerId: 'customerId',
    customerNumber: '10',
    customerName: 'Ada',
  },
  currency: 'USD',
  productItems: [line, line],
  shipments: mockShipments,
  billingAddress: mockAddress,
  payments: mockPaymentMethods,
  orderToken: '',
  paymentStatus: '',
  confirmationStatus: '',
  channelType: '',
};

/** As a list of orders has them: without what only a single order tells. */
const listedOrder = {
  siteId: 'App',
  shipments: mockShipments,
  productItems: [{ ...line, originalPrice: mockPrice, shipmentId: undefined, gift: false }],
  payments: mockPaymentMethods,
};

/**
 * Whatever follows the spread replaces the shared value, so the third order has its own title and
 * a payment that is only an amount, without a method or card. The dates run from newest to oldest:
 * 13 October, 10 March and 10 January 2020.
 */
export const mockOrders: MockOrder[] = [
  {
    ...listedOrder,
    orderId: '0012345678',
    status: 'Active',
    creationDate: new Date(2020, 9, 13),
    trackingId: '40512345678901234',
    customerName: 'Ada Lovelace',
  },
  {
    ...listedOrder,
    orderId: '0012345601',
    status: 'Complete',
    creationDate: new Date(2020, 2, 10),
    customerName: 'Grace Hopper',
  },
  {
    ...listedOrder,
    orderId: '0012345599',
    status: 'Complete',
    creationDate: new Date(2020, 0, 10),
    trackingId: '40512345678905678',
    customerName: 'Mary Jackson',
    productItems: listedOrder.productItems.map((item) => ({ ...item, title: 'High-Rise Leggings' })),
    payments: [{ amount: mockPrice }],
  },
];
