import type { CommerceOrder } from '@framework/commerce/records';
import { recentOrders } from './recent-orders';

const now = new Date('2027-03-15T12:00:00');

test.each([
  ['of the last days', ['2027-03-14T09:00:00', '2027-03-01T09:00:00'], '0 1'],
  ['of exactly six weeks, and a moment less', ['2027-02-01T12:00:00', '2027-02-01T12:00:01'], '1'],
  ['without a date', [undefined, '2027-03-14T09:00:00'], '1'],
  ['of which there are many', Array(5).fill('2027-03-14T09:00:00'), '0 1 2'],
])('of orders %s with the dates %j, those shown are %s', (_, dates, expected) => {
  const orders = dates.map((date, index) => ({
    orderId: String(index),
    creationDate: date && new Date(date),
    productItems: [],
    payments: [],
  })) satisfies CommerceOrder[];
  const shown = recentOrders(orders, now).map(({ orderId }) => orderId);
  expect(shown.join(' ')).toBe(expected);
});
