/*
 * Turns a priced basket into the sums, discounts and delivery rates that the API shows. Pricing
 * happens in `sumsOf`, and the discount documents are built from its result, so that they match
 * the sums beside them.
 */
import type { Basket } from '../../buying/basket-records.ts';
import { priceBasket, shippingPrice } from '../../buying/prices.ts';
import { type ShippingMethod, shippingMethods } from '../../buying/shipping.ts';
import { amountOf, listOf, moneyOf } from './documents.ts';

/** What a basket costs. Until its delivery is chosen, that is the price of what is in it. */
export function sumsOf(basket: Basket) {
  const { merchandise, payable, totals, lines, coupons } = priceBasket(basket);
  // Without totals, shipping and tax count as 0 and the order costs what is payable for the goods.
  const { shipping = 0, tax = 0, order = payable } = totals ?? {};
  return { lines, coupons, merchandise, payable, shipping, tax, order };
}

type Sums = ReturnType<typeof sumsOf>;

const toAll = { allocationMethod: 'ACROSS', targetSelection: 'ALL', targetType: 'LINE_ITEM' };

/**
 * Adjustments carry what they add to the price, so the sign is turned: a price of -500 is shown as
 * a discount of 500.
 */
const adjustmentDocument = ({ item_text, price }: Sums['lines'][number]['adjustments'][number]) => ({
  __typename: 'AutomaticDiscountApplication',
  title: item_text,
  value: moneyOf(-price),
  ...toAll,
});

export const allocationsOf = ({ adjustments }: Sums['lines'][number]) =>
  adjustments.map((adjustment) => ({
    allocatedAmount: moneyOf(-adjustment.price),
    discountApplication: adjustmentDocument(adjustment),
  }));

/** The codes of a basket, and what comes off by itself. */
export const discountsOf = ({ lines, coupons }: Sums) =>
  listOf([
    ...coupons.map(({ code, discount, promotion }) => ({
      __typename: 'DiscountCodeApplication',
      code,
      applicable: promotion !== undefined,
      value: moneyOf(discount),
      ...toAll,
    })),
    ...lines.flatMap(({ adjustments }) => adjustments.map(adjustmentDocument)),
  ]);

/**
 * The price of a method can depend on the value of the goods, so rates have to be worked out anew
 * when the basket changes.
 */
const rateDocument = (method: ShippingMethod, merchandise: number) => {
  const price = shippingPrice(method, merchandise);
  return { handle: method.id, title: method.name, price: amountOf(price), priceV2: moneyOf(price) };
};

export const ratesOf = (basket: Basket) =>
  shippingMethods(basket.site, 'me').map((method) => rateDocument(method, sumsOf(basket).merchandise));

/**
 * Null while the first shipment is missing, has no method, or names one that the site doesn't
 * offer.
 */
export const chosenRate = (basket: Basket) =>
  ratesOf(basket).find(({ handle }) => handle === basket.shipments[0]?.methodId) ?? null;
