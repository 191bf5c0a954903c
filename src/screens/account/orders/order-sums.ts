import type { CommerceCurrency, CommerceOrder } from '@framework/commerce/records';
import { makeCurrency } from '@src/common/products';
import { getStoreCurrencyCode } from '@src/environment/regions';
import { keys, TLi18n } from '@src/i18n';
import Decimal from 'decimal.js';

const { subtotal, delivery, salesTax, orderTotal } = keys.myOrderDetails;

const writeSum = (sum?: CommerceCurrency) =>
  `${sum ? TLi18n.currency(sum) : '$00.00'} ${getStoreCurrencyCode()}`;

/** What all payments together come to. The order's own total may lack some of them. */
export const getPaidTotal = ({ payments }: Pick<CommerceOrder, 'payments'>) =>
  writeSum(makeCurrency(Decimal.sum(0, ...payments.map(({ amount }) => amount?.value ?? 0)).toString()));

const sums = [
  [subtotal, 'subtotal'],
  [delivery, 'shipping'],
  [salesTax, 'tax'],
  [orderTotal, 'total'],
] as const;

/** The sums of an order, each with its label. */
export const getOrderTotalDetails = (order: Partial<CommerceOrder> = {}) =>
  sums.map(([label, field]) => ({
    keyName: TLi18n.string(label),
    value: writeSum(order[field]),
    isTotal: field === 'total',
  }));
