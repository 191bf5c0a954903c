import type { Money, Price } from '@commercetools/platform-sdk';
import { ifAny } from '@framework/adapters/if-any';
import type { CommerceCurrency } from '@framework/commerce/records';
import Decimal from 'decimal.js';

/** Every currency counts as one with hundredths. */
export const toAmount = ({ centAmount, currencyCode }: Money): CommerceCurrency => ({
  value: new Decimal(centAmount).div(100),
  currencyCode,
});

/** An amount that always is one, of nothing where the shop tells none. */
export const toSum = ({ centAmount = 0, currencyCode }: Partial<Money> = {}): CommerceCurrency =>
  toAmount({ centAmount, currencyCode: currencyCode || 'USD' });

export const typedMoney = ifAny(toAmount);

export const price = ifAny(({ value }: Price) => toAmount(value));
