/*
 * Turns a stored cart into the documents that the API answers with. The stored cart keeps no
 * prices: `priceBasket` works them out from the basket on each call, so a document fits the
 * basket's present state. `ratesFor` prices the shipping methods for a cart; `toCart` uses it to
 * find the chosen one, and `toShippingMethod` gives its entries the form of the list of methods.
 * Amounts are in cents until `moneyOf` wraps them.
 */
import type { LineItem, TaxedPrice } from '@commercetools/platform-sdk';
import { priceBasket, shippingPrice } from '../../buying/prices.ts';
import { shippingMethods } from '../../buying/shipping.ts';
import { country, english, moneyOf, site } from './documents.ts';
import type { StoredCart } from './memory.ts';
import { lineOf } from './products.ts';

type Line = ReturnType<typeof priceBasket>['lines'][number];

/**
 * A line's price is for one piece, and its total is what remains payable for the line.
 */
const toLine = (line: Line): Partial<LineItem> => ({
  id: line.id,
  ...lineOf(line.productId),
  quantity: line.quantity,
  price: { id: line.productId, value: moneyOf(line.unit) },
  totalPrice: moneyOf(line.payable),
  priceMode: 'Platform',
  lineItemMode: line.gift ? 'GiftLineItem' : 'Standard',
});

/** Taxes are known as soon as the delivery is. */
function taxedPriceOf({ basket }: StoredCart): TaxedPrice | undefined {
  const { totals } = priceBasket(basket);
  // Without totals the cart has no taxed price, and JSON leaves the field out.
  if (!totals) return undefined;
  const tax = moneyOf(totals.tax);
  // The order's total already contains the tax, so the net amount is what is left without it: an
  // order of 10800 with a tax of 800 has a net of 10000.
  return {
    totalNet: moneyOf(totals.order - totals.tax),
    totalGross: moneyOf(totals.order),
    totalTax: tax,
    taxPortions: [{ name: 'Sales tax', rate: 0.08, amount: tax }],
  };
}

/**
 * `freeFrom` is in whole units of the currency and the other amounts are in cents, hence the
 * factor: 150 becomes 15000.
 */
export const ratesFor = ({ basket }: StoredCart) =>
  shippingMethods(site, 'me').map((method) => ({
    method,
    price: moneyOf(shippingPrice(method, priceBasket(basket).merchandise)),
    freeAbove: moneyOf(method.freeFrom * 100),
  }));

export function toCart(cart: StoredCart) {
  const { basket, paymentIds } = cart;
  const { lines, coupons, payable } = priceBasket(basket);
  // Before a method is chosen nothing matches: the cart then has no shipping info, and shipping
  // adds 0 to its total. With a payable amount of 5000 and a rate of 700, the total is 5700.
  const rate = ratesFor(cart).find(({ method }) => method.id === basket.shipments[0]?.methodId);
  return {
    type: 'Cart',
    id: cart.id,
    version: cart.version,
    createdAt: cart.createdAt,
    lastModifiedAt: cart.createdAt,
    country,
    taxMode: 'Platform',
    cartState: 'Active',
    customerEmail: basket.customer.email,
    lineItems: lines.map(toLine),
    customLineItems: [],
    totalPrice: moneyOf(payable + (rate?.price.centAmount ?? 0)),
    taxedPrice: taxedPriceOf(cart),
    shippingInfo: rate && { shippingMethodName: rate.method.name, price: rate.price },
    shippingAddress: cart.shippingAddress,
    billingAddress: cart.billingAddress,
    discountCodes: coupons.map(({ id, promotion }) => ({
      discountCode: { typeId: 'discount-code', id },
      state: promotion ? 'MatchesCart' : 'DoesNotMatchCart',
    })),
    paymentInfo: { payments: paymentIds.map((id) => ({ typeId: 'payment', id })) },
  };
}

export const toShippingMethod = ({ method, price, freeAbove }: ReturnType<typeof ratesFor>[number]) => ({
  id: method.id,
  version: 1,
  name: method.name,
  localizedName: english(method.name),
  description: method.description,
  isDefault: method.id === 'standard',
  zoneRates: [
    {
      zone: { typeId: 'zone', id: country },
      shippingRates: [{ price, freeAbove, isMatching: true, tiers: [] }],
    },
  ],
});
