import { makeCurrency } from '@src/common/products';
import { getOrderTotalDetails, getPaidTotal } from './order-sums';

jest.mock('expo-localization', () => ({ getLocales: () => [{ regionCode: 'CA', languageTag: 'en-CA' }] }));

test.each([
  [['30', '20.5'], '$50.50 CAD'],
  [['0.1', '0.2', undefined], '$0.30 CAD'],
  [['0'], '$0.00 CAD'],
  [[], '$0.00 CAD'],
])('payments of %j come to %s', (amounts, total) => {
  const payments = amounts.map((amount) => ({ amount: makeCurrency(amount) }));
  expect(getPaidTotal({ payments })).toBe(total);
});

test('a sum that the shop has not told differs from one of nothing', () => {
  const sums = {
    subtotal: makeCurrency('12.5', 'USD'),
    shipping: makeCurrency('0'),
    total: makeCurrency(12.5),
  };
  expect(getOrderTotalDetails(sums).map(({ value }) => value)).toEqual([
    '$12.50 CAD',
    '$0.00 CAD',
    '$00.00 CAD',
    '$12.50 CAD',
  ]);
});
