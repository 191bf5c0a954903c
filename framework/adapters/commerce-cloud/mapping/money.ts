import type { CommerceCurrency } from '@framework/commerce/records';
import Decimal from 'decimal.js';
import type { Amount } from './documents';

/** An amount that the shop doesn't tell is no money, while zero is. */
export const toMoney = (amount: Amount | undefined, currencyCode: string): CommerceCurrency | undefined =>
  amount == null ? undefined : { value: new Decimal(amount), currencyCode };

export const toDate = (text?: string) => (text ? new Date(text) : undefined);
