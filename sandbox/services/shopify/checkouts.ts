/*
 * Answers the changes that a shop app makes to a bag until it becomes an order. Apart from
 * creation, they run through one wrapper, which finds the open checkout, derives the next basket
 * with a small function, adds gifts, prices the result and answers with the whole checkout as a
 * document. Checkouts live in the shared memory, where the payments and the shop's pages set the
 * order that closes them. Refusals thrown on the way become error lists in the payload.
 */
import {
  addCoupon,
  addItem,
  changeItem,
  changeShipment,
  newBasket,
  withEarnedGifts,
} from '../../buying/basket.ts';
import type { Basket } from '../../buying/basket-records.ts';
import { newId } from '../../buying/ids.ts';
import { priceBasket, skuOf } from '../../buying/prices.ts';
import { sites } from '../../shop/sites.ts';
import { type AddressInput, addressDocument, readAddress } from './addresses.ts';
import { allocationsOf, chosenRate, discountsOf, ratesOf, sumsOf } from './basket-documents.ts';
import { findVariant } from './catalogue.ts';
import { amountOf, type Context, listOf, moneyOf, nodeOf, readId, site } from './documents.ts';
import { type Checkout, memory } from './memory.ts';
import { orderDocument } from './orders.ts';
import { payloadOf, UserError } from './refusals.ts';

/** How often an order is asked for until it is there; the answer to the payment counts. */
const ORDER_ASKED = 3;

/** Rates are worked out after the first question for them. */
function shippingRates(checkout: Checkout) {
  // Without an address the question isn't counted. With one, the first question gets ready as
  // false and no rates, and the second gets the rates.
  if (!checkout.basket.shipments[0]?.address) return null;
  checkout.ratesAsked += 1;
  const ready = checkout.ratesAsked > 1;
  return { ready, shippingRates: ready ? ratesOf(checkout.basket) : null };
}

/**
 * Once the order is placed, the first three questions still get null and the fourth gets the
 * order, so a client has to keep asking.
 */
function orderOf(checkout: Checkout) {
  if (!checkout.order) return null;
  checkout.orderAsked += 1;
  return checkout.orderAsked > ORDER_ASKED ? orderDocument(checkout.order) : null;
}

export function checkoutDocument(checkout: Checkout) {
  const { id, basket, createdAt, order } = checkout;
  const sums = sumsOf(basket);
  const { currency, country } = sites[site];
  const address = basket.shipments[0]?.address;
  // Nothing is left to pay after the order, while the total below keeps its amount.
  const due = order ? 0 : sums.order;
  return {
    ...nodeOf('Checkout', id),
    appliedGiftCards: [],
    // A function, so that the count rises only when this field is asked for, not whenever a
    // document is built. The order below waits for the same reason.
    availableShippingRates: () => shippingRates(checkout),
    buyerIdentity: { countryCode: country },
    completedAt: order?.date,
    createdAt,
    currencyCode: currency,
    customAttributes: [],
    discountApplications: discountsOf(sums),
    email: basket.customer.email,
    lineItems: listOf(
      sums.lines.map((line) => ({
        ...nodeOf('CheckoutLineItem', line.id),
        customAttributes: [],
        discountAllocations: allocationsOf(line),
        quantity: line.quantity,
        title: skuOf(line.productId).name,
        unitPrice: moneyOf(line.unit),
        variant: findVariant(line.productId),
      })),
    ),
    lineItemsSubtotalPrice: moneyOf(sums.merchandise),
    order: () => orderOf(checkout),
    paymentDue: amountOf(due),
    paymentDueV2: moneyOf(due),
    ready: true,
    requiresShipping: true,
    shippingAddress: address && addressDocument(address),
    shippingDiscountAllocations: [],
    shippingLine: chosenRate(basket),
    subtotalPrice: amountOf(sums.payable),
    subtotalPriceV2: moneyOf(sums.payable),
    taxExempt: false,
    taxesIncluded: true,
    totalPrice: amountOf(sums.order),
    totalPriceV2: moneyOf(sums.order),
    totalTax: amountOf(sums.tax),
    totalTaxV2: moneyOf(sums.tax),
    updatedAt: createdAt,
    // Ends in the bare key, not in the written id, because the page for paying looks the checkout
    // up by it.
    webUrl: (_: unknown, { origin }: Context) => `${origin}/shopify/checkouts/${id}`,
  };
}

/** The checkout that somebody wants to change. Nobody changes one that has become an order. */
export function openCheckout(checkoutId: string): Checkout {
  const checkout = memory.checkouts.get(readId(checkoutId).key);
  if (!checkout) throw new UserError('INVALID', 'Checkout does not exist', ['checkoutId']);
  // Payments come through here too, so this also keeps a checkout from being paid twice.
  if (checkout.order)
    throw new UserError('ALREADY_COMPLETED', 'Checkout is already completed.', ['checkoutId']);
  return checkout;
}

interface CheckoutInput {
  checkoutId: string;
}

/** A change of what is bought, of where it goes or of who buys it. */
const changing =
  <Input extends CheckoutInput>(change: (basket: Basket, input: Input) => Basket) =>
  (input: Input) =>
    payloadOf(() => {
      const checkout = openCheckout(input.checkoutId);
      checkout.basket = withEarnedGifts(change(checkout.basket, input));
      // Refuses what has no price.
      priceBasket(checkout.basket);
      return { checkout: checkoutDocument(checkout) };
    });

interface LineInput {
  variantId: string;
  quantity: number;
}

/**
 * Each line goes into the bag that the line before it returned. A refusal leaves the loop at once,
 * so the caller never gets to store the result.
 */
const addLines = (basket: Basket, lines: readonly LineInput[]): Basket =>
  lines.reduce(
    (bag, { variantId, quantity }) => addItem(bag, { product_id: readId(variantId).key, quantity }),
    basket,
  );

/**
 * Takes the id of a line, not of a variant. Removing lines comes here too, with the quantity 0.
 */
const changeLine = (basket: Basket, id: string, quantity: number) =>
  changeItem(basket, readId(id).key, { quantity });

function createCheckout({ input: { lineItems = [] } }: { input: { lineItems?: LineInput[] } }) {
  const created = payloadOf(() => {
    const basket = withEarnedGifts(addLines(newBasket(site, { customer_id: '' }), lineItems));
    const checkout = {
      id: newId(),
      basket,
      createdAt: new Date().toISOString(),
      ratesAsked: 0,
      orderAsked: 0,
    };
    // Reached only when every line was accepted, so a refused line leaves no checkout behind.
    memory.checkouts.set(checkout.id, checkout);
    return { checkout: checkoutDocument(checkout) };
  });
  // Added outside payloadOf, so the token is in the answer even after a refusal.
  return { ...created, queueToken: newId() };
}

const changeAddress = changing(
  (basket, { shippingAddress }: CheckoutInput & { shippingAddress: AddressInput }) =>
    changeShipment(basket, 'me', { address: readAddress(shippingAddress) }),
);

const changeEmail = changing((basket, { email }: CheckoutInput & { email: string }) => ({
  ...basket,
  customer: { ...basket.customer, email },
}));

/**
 * The id found here is stored in the basket, and by it the customer's document later finds orders
 * and the last open checkout.
 */
const customerOf = (token: string) => {
  const customerId = memory.customers.get(token);
  if (customerId) return customerId;
  throw new UserError('INVALID', 'Customer is invalid', ['customerAccessToken']);
};

/**
 * Lines are added by the id of a variant, but updated and removed by their own id. Applying a
 * discount code empties the coupons first, so a new code replaces the old one instead of joining
 * it. Taking the customer away replaces the whole record, and the email goes with it.
 */
export const checkoutFields = {
  checkoutCreate: createCheckout,
  checkoutLineItemsAdd: changing((basket, { lineItems }: CheckoutInput & { lineItems: LineInput[] }) =>
    addLines(basket, lineItems),
  ),
  checkoutLineItemsUpdate: changing(
    (basket, { lineItems }: CheckoutInput & { lineItems: Array<{ id: string; quantity: number }> }) =>
      lineItems.reduce((bag, { id, quantity }) => changeLine(bag, id, quantity), basket),
  ),
  checkoutLineItemsRemove: changing((basket, { lineItemIds }: CheckoutInput & { lineItemIds: string[] }) =>
    lineItemIds.reduce((bag, id) => changeLine(bag, id, 0), basket),
  ),
  checkoutDiscountCodeApplyV2: changing(
    (basket, { discountCode }: CheckoutInput & { discountCode: string }) =>
      addCoupon({ ...basket, coupons: [] }, { code: discountCode }),
  ),
  checkoutDiscountCodeRemove: changing((basket) => ({ ...basket, coupons: [] })),
  checkoutEmailUpdate: changeEmail,
  checkoutEmailUpdateV2: changeEmail,
  checkoutShippingAddressUpdate: changeAddress,
  checkoutShippingAddressUpdateV2: changeAddress,
  checkoutShippingLineUpdate: changing(
    (basket, { shippingRateHandle }: CheckoutInput & { shippingRateHandle: string }) => {
      // Only a rate offered for the basket as it is now can be chosen, and its handle becomes the
      // methodId. This asks ratesOf directly, so it doesn't count as a question for the rates.
      if (ratesOf(basket).some(({ handle }) => handle === shippingRateHandle)) {
        return changeShipment(basket, 'me', { methodId: shippingRateHandle });
      }
      throw new UserError('SHIPPING_RATE_EXPIRED', 'Shipping rate is not available', ['shippingRateHandle']);
    },
  ),
  checkoutCustomerAssociateV2: changing(
    (basket, { customerAccessToken }: CheckoutInput & { customerAccessToken: string }) => ({
      ...basket,
      customer: { ...basket.customer, customer_id: customerOf(customerAccessToken) },
    }),
  ),
  checkoutCustomerDisassociateV2: changing((basket) => ({ ...basket, customer: { customer_id: '' } })),
};
