import Decimal from 'decimal.js';
import { currencyOrBlank, getOrderDiscount } from './amounts';

const money = (value: number) => ({ value: new Decimal(value), currencyCode: 'AUD' });

test.each([
  [money(1234.5), '$1234.50 AUD'],
  [money(-8), '-$8.00 AUD'],
  [money(-0), '$0.00 AUD'],
  [undefined, '--'],
])('%j is written as %s', (amount, text) => {
  expect(currencyOrBlank(amount)).toBe(text);
});

test('promotions add up over the lines of the bag', () => {
  const line = (...prices: Array<number | undefined>) => ({
    itemId: '',
    productId: '',
    title: '',
    handle: '',
    quantity: 1,
    promotions: prices.map((price) => ({ id: '', price: price === undefined ? undefined : money(price) })),
  });
  const discount = getOrderDiscount([line(-0.1, -0.2), line(undefined), line()]);
  expect(discount.value.toNumber()).toBe(-0.3);
});
