/*
 * Turns an order of the shop into the app's record, with lines mapped as in carts and addresses as
 * in customers. Total, tax and currency all come from the taxed price, so an order without one has
 * neither total nor tax and counts as USD.
 */
import type { Order, TaxedPrice } from '@commercetools/platform-sdk';
import { toDate } from '@framework/adapters/dates';
import type { CommerceOrder } from '@framework/commerce/records';
import { lineItem } from './carts';
import { address } from './customers';
import { toAmount } from './money';

/** In cents. */
const taxOf = ({ taxPortions }: TaxedPrice) =>
  taxPortions.reduce((sum, { amount }) => sum + amount.centAmount, 0);

export function order(
  locale: string,
  variantOptions: readonly string[],
  { taxedPrice, ...resource }: Order,
): CommerceOrder {
  const total = taxedPrice?.totalGross;
  const currency = total?.currencyCode || 'USD';
  // Portions of 190 and 70 cents make 260, shown as 2.60. A tax of 0 is left out of the record,
  // like a missing one.
  const tax = taxedPrice && taxOf(taxedPrice);
  return {
    id: resource.id,
    orderId: resource.orderNumber ?? resource.id,
    status: resource.orderState,
    confirmationStatus: resource.orderState,
    creationDate: toDate(resource.createdAt),
    currency,
    customerName: address(resource.shippingAddress ?? resource.billingAddress)?.fullName ?? '',
    billingAddress: address(resource.billingAddress),
    orderTax: tax ? toAmount({ centAmount: tax, currencyCode: currency }) : undefined,
    orderTotal: total?.centAmount ? toAmount(total) : undefined,
    payments: [],
    productItems: resource.lineItems.map((line) => lineItem(locale, variantOptions, line)),
  };
}
