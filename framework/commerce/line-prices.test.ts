/*
 * Checks what a line of two pieces costs now and before discounts, depending on which price fields
 * it has.
 */
import Decimal from 'decimal.js';
import { linePrices } from './line-prices';

const money = (value: number) => ({ value: new Decimal(value), currencyCode: 'AUD' });
const line = { itemId: '1', productId: 'TK201_BLK_S', title: 'Tank', handle: '', quantity: 2 };
/**
 * The line's own variant stands second, so taking the first would give 120 instead of 50 × 2 =
 * 100.
 */
const variants = [
  { id: 'TK201_BLK_M', price: money(60), optionValues: [] },
  { id: 'TK201_BLK_S', price: money(50), optionValues: [] },
];

// A discounted price of 0 is still an amount object, so `??` keeps it and doesn't fall back to
// 100.
test.each([
  ['its own variant costs', { variants, price: money(45) }, 100, 100],
  ['its price without variants', { price: money(45) }, 90, 90],
  ['what is left after the discounts', { variants, priceAfterOrderDiscount: money(80) }, 80, 100],
  ['nothing for a gift', { variants, priceAfterOrderDiscount: money(0) }, 0, 100],
  ['an unknown amount', {}, undefined, undefined],
])('a line of two costs %s', (_, fields, now, before) => {
  const { price, originalPrice } = linePrices({ ...line, ...fields });
  expect([price?.value.toNumber(), originalPrice?.value.toNumber()]).toEqual([now, before]);
});
