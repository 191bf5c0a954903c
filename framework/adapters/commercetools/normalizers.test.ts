/*
 * Calls the conversions directly with resources written by hand, so no request is sent. Small
 * builders make attributes and amounts, and partOf lets a fragment stand for a whole resource,
 * which works as long as the conversion reads nothing else of it. The expected records show what
 * happens to texts, options, prices and promotions when parts of a resource are absent or empty.
 */
import type { Attribute, Order, ProductVariant, ShippingMethod } from '@commercetools/platform-sdk';
import Decimal from 'decimal.js';
import { Normalizers } from '.';

// The full locale wins unless its text is empty: '' under en-US gives way to 'Cap' under en. Keys
// are compared with their case, so 'en-us' isn't found for 'en-US', and a text in another language
// is no substitute.
test.each([
  [{ en: 'Cap' }, 'Cap'],
  [{ 'en-US': '', en: 'Cap' }, 'Cap'],
  [{ 'en-US': 'Ball cap', en: 'Cap' }, 'Ball cap'],
  [{ de: 'Kappe', 'en-us': 'Cap' }, undefined],
  [undefined, undefined],
])('of %j an American reads %s', (texts, read) => {
  expect(Normalizers.localizedString('en-US', texts)).toBe(read);
});

/** As much of a resource as its conversion reads. */
const partOf = <Resource>(fields: object) => fields as Resource;

/**
 * The label is either a plain text or texts by locale, and options have to read both.
 */
const colour = (key: string, label: string | object): Attribute => ({ name: 'color', value: { key, label } });

test('what a product can be chosen by', () => {
  const size = (value: unknown): Attribute => ({ name: 'size', value });
  const variants: ProductVariant[] = [
    { id: 2, attributes: [colour('blue', { en: 'Blue' }), size('M'), { name: 'Color', value: 'x' }] },
    { id: 3, attributes: [colour('red', 'Crimson'), colour('pink', ''), colour('oat', { de: 'Hafer' })] },
    { id: 4 },
  ];
  const read = (attributes: Attribute[], others = variants) =>
    Normalizers.options('en-US', ['size', 'color'], attributes, others).map(({ id, values }) => [
      id,
      values.map(({ name, value }) => `${name}=${value}`),
    ]);
  // Red keeps the product's own label, not 'Crimson' of variant 3. An empty label drops pink,
  // while oat, labelled in German alone, shows its key. 'Color' isn't 'color', and variant 4
  // without attributes adds nothing.
  expect(read([colour('red', 'Red'), size('M')])).toEqual([
    ['color', ['Red=red', 'Blue=blue', 'oat=oat']],
    ['size', ['M=M']],
  ]);
  // The number 38 gives no value, yet the option itself stays with an empty list.
  expect(read([size(38)], [])).toEqual([['size', []]]);
});

const money = (centAmount: number, currencyCode = 'EUR') => ({ centAmount, currencyCode });

test.each([
  [250, 'EUR', '2.5'],
  [500, 'JPY', '5'],
])('%s in %s are %s', (cents, currencyCode, value) => {
  expect(Normalizers.typedMoney(money(cents, currencyCode))).toEqual({
    value: new Decimal(value),
    currencyCode,
  });
});

// Amounts of zero become undefined here, though the currency is still told without any line items.
test('an order that costs nothing tells neither total nor tax', () => {
  const taxedPrice = { totalGross: money(0), taxPortions: [{ amount: money(0) }] };
  const shippingAddress = { lastName: 'Rivers' };
  const order = partOf<Order>({ id: 'o1', lineItems: [], shippingAddress, taxedPrice });
  expect(Normalizers.order('en', [], order)).toMatchObject({
    orderId: 'o1',
    currency: 'EUR',
    customerName: ' Rivers',
    orderTax: undefined,
    orderTotal: undefined,
  });
});

// Without rates the price is 0 and the promotions are an empty list, not undefined. Otherwise 995
// cents read as 9.95, and the limit of 550 as 5.5 without a closing zero.
test.each([
  [[], '0', []],
  [[{ shippingRates: [{ price: money(995), freeAbove: money(550) }] }], '9.95', ['Free above 5.5']],
])('delivery at the rates %j costs %s', (zoneRates, price, promotions) => {
  const method = partOf<ShippingMethod>({ id: 'm', name: 'Mail', zoneRates });
  const read = Normalizers.shippingMethod('en', [], method);
  expect(read.price?.value).toEqual(new Decimal(price));
  expect(read.shippingPromotions?.map(({ calloutMessage }) => calloutMessage)).toEqual(promotions);
});
