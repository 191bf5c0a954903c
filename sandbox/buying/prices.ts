import { findSku, type Site, type Sku } from '../shop/skus.ts';
import type { Basket, Item } from './basket-records.ts';
import { couponPromotions, productPromotions } from './promotion-rules.ts';
import { Refusal } from './refusal.ts';
import { type ShippingMethod, shippingMethods } from './shipping.ts';

/** Amounts are counted in cents; the tables of the shop hold price tags. */
export const cents = (price: number) => Math.round(price * 100);

const sum = (amounts: readonly number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** Everywhere part of the price tags, so that the bag tells what will be charged. */
const taxRates: Record<Site, number> = { SVAU: 0.1, SVNZ: 0.15, SVUS: 0.08, SVCA: 0.13 };

export function skuOf(productId: string): Sku {
  const sku = findSku(productId);
  if (sku) return sku;
  throw new Refusal('ProductNotFound', `There is no product '${productId}' to order.`);
}

/** The price of one piece. A gift card of any amount has only the one that its buyer gives it. */
function unitPrice(site: Site, { productId, custom }: Item): number {
  const price = skuOf(productId).price(site) || Number(custom.c_denomination);
  if (price > 0) return cents(price);
  throw new Refusal('MissingPrice', `Product '${productId}' needs a c_denomination.`);
}

/** Splits a discount over amounts in proportion, so that the parts add up to it. */
function split(discount: number, amounts: readonly number[]): number[] {
  let left = discount;
  let rest = sum(amounts);
  return amounts.map((amount) => {
    const part = rest > 0 ? Math.round((left * amount) / rest) : 0;
    left -= part;
    rest -= amount;
    return part;
  });
}

export const shippingPrice = ({ price, freeFrom }: ShippingMethod, merchandise: number) =>
  merchandise >= cents(freeFrom) ? 0 : cents(price);

/** What it costs to send everything, unknown while something has no shipping method. */
function priceShipping({ site, items, shipments }: Basket, merchandise: number): number | undefined {
  const methods = shipments
    .filter(({ id }) => items.some(({ shipmentId }) => shipmentId === id))
    .map(({ id, methodId }) => shippingMethods(site, id).find((method) => method.id === methodId));
  if (!methods.every((method) => method !== undefined)) return undefined;
  return sum(methods.map((method) => shippingPrice(method, merchandise)));
}

/** Works out what a basket costs, in cents. */
export function priceBasket(basket: Basket) {
  const { site, items, giftCertificates } = basket;
  const priced = items.map((item) => ({ ...item, unit: unitPrice(site, item) }));
  const adjustmentsOf = productPromotions(priced);
  const lines = priced.map((item) => {
    const adjustments = adjustmentsOf(item);
    const price = item.unit * item.quantity;
    return { ...item, price, adjustments, discounted: price + sum(adjustments.map((one) => one.price)) };
  });
  const merchandise = sum(lines.map(({ discounted }) => discounted));

  let payable = merchandise;
  const coupons = basket.coupons.map(({ id, code }) => {
    const promotion = couponPromotions[code];
    if (!promotion || merchandise < cents(promotion.from)) return { id, code, discount: 0 };
    const discount = Math.min(payable, cents(promotion.discount ?? 0));
    payable -= discount;
    return { id, code, discount, promotion };
  });
  const shares = split(
    merchandise - payable,
    lines.map(({ discounted }) => discounted),
  );

  const shipping = priceShipping(basket, merchandise);
  const taxed = payable + (shipping ?? 0);
  const tax = Math.round(taxed - taxed / (1 + taxRates[site]));
  const giftCards = sum(giftCertificates.map(({ amount }) => cents(amount)));
  return {
    lines: lines.map((line, index) => ({ ...line, payable: line.discounted - (shares[index] ?? 0) })),
    coupons,
    merchandise,
    payable,
    /** Known as soon as the shipping is. */
    totals: shipping === undefined ? undefined : { shipping, tax, order: taxed + giftCards },
  };
}
