import type { CommerceCurrency } from '@framework/commerce/records';
import Decimal from 'decimal.js';

/** An amount that the shop doesn't tell is no money, while zero is. */
export const toMoney = (
  amount: number | string | null | undefined,
  currencyCode: string,
): CommerceCurrency | undefined =>
  amount == null ? undefined : { value: new Decimal(amount), currencyCode };
