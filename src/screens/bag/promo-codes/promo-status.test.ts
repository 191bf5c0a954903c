/*
 * Checks the text and the flag that getPromoStatus makes of a coupon, from a table of differences
 * to one that is valid and applied.
 */
import Decimal from 'decimal.js';
import { getPromoStatus } from './promo-status';

const worth = (value: number) => ({ value: new Decimal(value), currencyCode: 'AUD' });

test.each([
  ['GIFT - Applied', {}],
  ['GIFT - Applied', { value: worth(0) }],
  ['GIFT - Applied (-$12.5)', { value: worth(-12.5) }],
  ['GIFT - Applied (-$1500)', { value: worth(-1500) }],
  ['GIFT cannot be applied', { status: 'no_applicable_promotion' }],
  ['GIFT cannot be applied', { valid: false, value: worth(-15) }],
])('"%s" is read of a coupon with %j', (text, promo) => {
  // The row is spread last, so its valid and status win over the defaults.
  const status = getPromoStatus({ id: 'c1', code: 'GIFT', valid: true, status: 'applied', ...promo });
  expect(status).toEqual({ text, isApplied: !text.endsWith('cannot be applied') });
});
