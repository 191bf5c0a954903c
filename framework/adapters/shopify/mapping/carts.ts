/*
 * Maps the shop's two kinds of bag, a checkout and a cart, to the same `CommerceCart`. Both turn
 * their lines into items first, and the item count is taken from those. A checkout also carries
 * shipping and the payment that is still pending, whereas a cart carries its buyer. Rates,
 * shipments and discounts have small mappers of their own.
 */
import type {
  AddressFragment,
  CartApiObjectFragment,
  CartFragment,
  CreditCardPaymentInputV2,
  DiscountApplicationFragment,
  ShippingRateFragment,
} from '@framework/adapters/shopify/storefront/generated/types';
import type {
  CommerceCart,
  CommerceCartItem,
  CommercePromo,
  CommerceShipment,
  CommerceShippingMethod,
  CommerceShippingMethodResponse,
} from '@framework/commerce/records';
import { customer, customerAddress, mailingAddressInputToAddress } from './customers';
import { cartApiLine, cartItem } from './lines';
import { type Money, makeCurrency } from './prices';
import { nodesOf, product } from './products';

/** What a shopper pays with, until the order is placed. */
export type PendingPayment = Partial<Omit<CreditCardPaymentInputV2, 'paymentAmount'>> & {
  paymentAmount?: Money;
};

export const shippingMethod = ({ handle, title, priceV2 }: ShippingRateFragment): CommerceShippingMethod => ({
  id: handle,
  name: title,
  price: makeCurrency(priceV2),
});

/**
 * The first rate is the default. Null or missing rates give an empty list and '' as the default
 * id, so callers needn't check for null.
 */
export const shippingMethods = (
  rates: readonly ShippingRateFragment[] | null | undefined,
): CommerceShippingMethodResponse => ({
  defaultMethodId: rates?.[0]?.handle ?? '',
  shippingMethods: (rates ?? []).map(shippingMethod),
});

export function shipment(
  document: AddressFragment | null,
  rate: ShippingRateFragment | null,
): CommerceShipment | undefined {
  // `customerAddress` gives undefined for an address that lacks a required part, so a shipment
  // needs both a complete address and a chosen rate.
  const address = customerAddress(document);
  return address && rate
    ? { address, id: rate.handle, shippingMethod: shippingMethod(rate), gift: false }
    : undefined;
}

function toPromo(id: string, discount: DiscountApplicationFragment): CommercePromo {
  // Only a discount in money has a value here; a percentage leaves it undefined, since it is no
  // amount of a currency.
  const value = discount.value.__typename === 'MoneyV2' ? makeCurrency(discount.value) : undefined;
  // A code that the shopper entered may turn out not to apply, hence `applicable`. Other discounts
  // have no code, so their title stands in for it and they count as valid.
  return discount.__typename === 'DiscountCodeApplication'
    ? { id, code: discount.code, valid: discount.applicable, title: '', value }
    : { id, code: discount.title, valid: true, title: discount.title, value };
}

/**
 * Counts pieces, not lines: two lines with quantities 2 and 3 give 5, and an empty bag gives 0.
 */
const countOf = (items: readonly CommerceCartItem[]) =>
  items.reduce((count, { quantity }) => count + quantity, 0);

/** A checkout, with the payment that the shop doesn't know yet. */
export function cart(document: CartFragment, payment?: PendingPayment): CommerceCart {
  // `shippingLine` may be null until a rate is chosen, which is why it is read with `?.` and why
  // `shipment` may give undefined. Wrapping that in a list and flattening it yields an empty list
  // instead of one that holds undefined.
  const { shippingAddress, shippingLine, discountApplications } = document;
  const lines = nodesOf(document.lineItems);
  const items = lines.map(cartItem);
  // Lines whose variant is gone stay among the items but add nothing to `productDetails`, so the
  // two lists can differ in length and must not be matched by index. Without a pending payment
  // `payments` is undefined, not empty.
  return {
    id: document.id,
    items,
    productDetails: lines.flatMap((line) => (line.variant ? product(line.variant.product) : [])),
    subtotal: makeCurrency(document.lineItemsSubtotalPrice),
    total: makeCurrency(document.totalPriceV2),
    tax: makeCurrency(document.totalTaxV2),
    shipping: makeCurrency(shippingLine?.priceV2),
    itemCount: countOf(items),
    promos: discountApplications.edges.map(({ cursor, node }) => toPromo(cursor, node)),
    shipments: [shipment(shippingAddress, shippingLine) ?? []].flat(),
    payments: payment && [{ amount: makeCurrency(payment.paymentAmount) }],
    billingAddress: mailingAddressInputToAddress(payment?.billingAddress),
    webviewCheckoutUrl: document.webUrl,
  };
}

/**
 * The email and phone given for this cart win over those of the account. Without a signed-in
 * customer the result is undefined, even if an email is known.
 */
function toCustomerInfo({ customer: document, email, phone }: CartApiObjectFragment['buyerIdentity']) {
  if (!document) return undefined;
  const account = customer(document);
  return { ...account, email: email ?? account.email, phoneHome: phone ?? account.phoneHome };
}

/** A cart whose checkout is a page of the shop. */
export function cartApi(document: CartApiObjectFragment): CommerceCart {
  const { estimatedCost, discountCodes } = document;
  const lines = nodesOf(document.lines);
  const items = lines.map(cartApiLine);
  // A discount code serves as its own id here, as the shop sends only the code and whether it
  // applies.
  return {
    id: document.id,
    webviewCheckoutUrl: document.checkoutUrl,
    items,
    productDetails: lines.map(({ merchandise }) => product(merchandise.product)),
    subtotal: makeCurrency(estimatedCost.subtotalAmount),
    total: makeCurrency(estimatedCost.totalAmount),
    tax: makeCurrency(estimatedCost.totalTaxAmount),
    itemCount: countOf(items),
    promos: discountCodes.map(({ code, applicable }) => ({ id: code, code, valid: applicable })),
    customerInfo: toCustomerInfo(document.buyerIdentity),
  };
}
