import { toMoney } from '@framework/adapters/money';
import type { CommerceCurrency } from '@framework/commerce/records';

export interface Money {
  amount: string;
  currencyCode: string;
}

export const makeCurrency = (money: Money | null | undefined): CommerceCurrency | undefined =>
  money ? toMoney(money.amount, money.currencyCode) : undefined;

/** A price before a reduction, unless it would show none. */
export const validateOriginalPrice = (
  original: CommerceCurrency | undefined,
  price: CommerceCurrency | undefined,
): CommerceCurrency | undefined =>
  original && price && original.currencyCode === price.currencyCode && original.value.gt(price.value)
    ? original
    : undefined;

/** A product whose variants differ in price has no single one. */
export const getPrice = ({
  minVariantPrice: lowest,
  maxVariantPrice: highest,
}: {
  minVariantPrice: Money;
  maxVariantPrice: Money;
}): CommerceCurrency | undefined =>
  lowest.amount === highest.amount && lowest.currencyCode === highest.currencyCode
    ? makeCurrency(highest)
    : undefined;
