import type { CommerceCartItem, CommerceCurrency } from '@framework/commerce/records';
import { getStoreCurrencyCode } from '@src/environment/regions';
import Decimal from 'decimal.js';

/** An amount as the bag's totals write it, whatever the currency: "-$8.00 AUD". */
export const currencyOrBlank = (amount?: CommerceCurrency) =>
  amount
    ? `${amount.value.lessThan(0) ? '-' : ''}$${amount.value.abs().toFixed(2)} ${amount.currencyCode}`
    : '--';

/** What promotions take off the lines. What a coupon takes off the whole bag isn't in it. */
export const getOrderDiscount = (items: readonly CommerceCartItem[]): CommerceCurrency => ({
  value: Decimal.sum(
    0,
    ...items.flatMap(({ promotions = [] }) => promotions.map(({ price }) => price?.value ?? 0)),
  ),
  currencyCode: getStoreCurrencyCode(),
});
