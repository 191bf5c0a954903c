/*
 * Turns a basket into the document that the app receives. priceBasket does the reckoning in cents,
 * and the functions here rename its results and convert them to dollars. Lines, coupons and
 * shipments each have their own builder, which basketDocument puts together. Fields left undefined
 * vanish when the document becomes JSON, and several builders depend on that.
 */
import type { Basket, Shipment } from '../../buying/basket-records.ts';
import { priceBasket, shippingPrice, skuOf } from '../../buying/prices.ts';
import { MOST_GIFTS } from '../../buying/promotion-rules.ts';
import { isToStore, type ShippingMethod, shippingMethods } from '../../buying/shipping.ts';
import { sites } from '../../shop/skus.ts';
import { styles } from '../../shop/styles.ts';

/**
 * Taken from the function's result, so the builders below follow any change in what priceBasket
 * returns.
 */
type PricedBasket = ReturnType<typeof priceBasket>;

/**
 * Prices are kept as cents and sent as dollars: 1999 becomes 19.99. The thresholds in freeFrom are
 * in dollars already and must not go through this.
 */
const inDollars = (cents: number) => cents / 100;

const freeDelivery = ({ id, name, freeFrom }: ShippingMethod) => ({
  promotion_id: `free-${id}`,
  callout_msg: `Free ${name} over $${freeFrom}`,
});

/**
 * The merchandise is in cents here, as shippingPrice gets it straight from the priced basket.
 */
function shippingMethodDocument(method: ShippingMethod, merchandise: number) {
  const { id, name, description, price } = method;
  const toPay = shippingPrice(method, merchandise);
  // The promotion is named just when it makes the difference: a method with a price that costs
  // nothing for this basket. One that is free anyway has none.
  return {
    id,
    name,
    description,
    external_shipping_method: id.toUpperCase(),
    price: inDollars(toPay),
    shipping_promotions:
      toPay === 0 && price > 0 ? [{ ...freeDelivery(method), promotion_name: `Free ${name}` }] : [],
  };
}

/**
 * The custom fields come last, so they win over any field of the same name above them. A line
 * counts as a bonus if it has a gift record, which also names the coupon it came from; the plain
 * "gift" field stays false.
 */
const itemDocument = ({ id, productId, custom, gift, ...item }: PricedBasket['lines'][number]) => ({
  _type: 'product_item',
  item_id: id,
  product_id: productId,
  product_name: skuOf(productId).name,
  item_text: skuOf(productId).name,
  quantity: item.quantity,
  base_price: inDollars(item.unit),
  price: inDollars(item.price),
  price_adjustments: item.adjustments.map(({ price, ...adjustment }) => ({
    ...adjustment,
    price: inDollars(price),
  })),
  price_after_item_discount: inDollars(item.discounted),
  price_after_order_discount: inDollars(item.payable),
  shipment_id: item.shipmentId,
  gift: false,
  bonus_product_line_item: gift !== undefined,
  bonus_discount_line_item_id: gift?.couponId,
  ...custom,
});

/**
 * A coupon without a promotion is still sent as valid, and its status code is what tells that it
 * brings nothing.
 */
const couponDocument = ({ id, code, promotion }: PricedBasket['coupons'][number]) => ({
  _type: 'coupon_item',
  coupon_item_id: id,
  code,
  valid: true,
  status_code: promotion ? 'applied' : 'no_applicable_promotion',
});

/**
 * A gift's id begins with the id of its style, so the first style that fits gives the title. If
 * none fits, the title is undefined and drops out.
 */
const titleOf = (gift: string) => styles.find(({ id }) => gift.startsWith(id))?.name;

/**
 * Made for flatMap: the empty list makes a coupon without gifts disappear from the result.
 */
const giftOffer = ({ id, code, promotion }: PricedBasket['coupons'][number]) =>
  promotion?.gifts
    ? {
        _type: 'bonus_discount_line_item',
        id,
        coupon_code: code,
        promotion_id: promotion.id,
        max_bonus_items: MOST_GIFTS,
        bonus_products: promotion.gifts.map((gift) => ({ product_id: gift, title: titleOf(gift) })),
      }
    : [];

/**
 * The shipment must be the very object from this basket, because its number comes from indexOf:
 * the first is "00000001", and a copy would give "00000000".
 */
function shipmentDocument({ site, shipments }: Basket, shipment: Shipment, merchandise: number) {
  const { id, address, methodId, gift = false, giftMessage } = shipment;
  // Until a method is chosen this is undefined, and so is the document's shipping method.
  const method = shippingMethods(site, id).find((one) => one.id === methodId);
  return {
    _type: 'shipment',
    shipment_id: id,
    shipment_no: String(shipments.indexOf(shipment) + 1).padStart(8, '0'),
    shipping_address: address,
    shipping_method: method && shippingMethodDocument(method, merchandise),
    gift,
    gift_message: giftMessage,
    c_shipmentType: isToStore(id) ? 'instore' : undefined,
  };
}

/** A basket as it is sent. */
export function basketDocument(basket: Basket) {
  // Priced once, so that lines, coupons and totals in one document agree with one another.
  const { lines, coupons, merchandise, payable, totals } = priceBasket(basket);
  // Discounts are sent as negative prices: 500 cents off becomes -5. Without totals the shipping,
  // tax and order fields are left out, while a total of 0 is still sent. Two lines with the same
  // product share one entry in the product details.
  return {
    _type: 'basket',
    basket_id: basket.id,
    currency: sites[basket.site].currency,
    customer_info: { _type: 'customer_info', ...basket.customer },
    product_items: lines.map(itemDocument),
    gift_certificate_items: basket.giftCertificates,
    coupon_items: coupons.map(couponDocument),
    order_price_adjustments: coupons
      .filter(({ discount }) => discount > 0)
      .map(({ code, discount, promotion }) => ({
        coupon_code: code,
        promotion_id: promotion?.id,
        item_text: promotion?.name,
        price: inDollars(-discount),
      })),
    bonus_discount_line_items: coupons.flatMap(giftOffer),
    shipments: basket.shipments.map((shipment) => shipmentDocument(basket, shipment, merchandise)),
    billing_address: basket.billingAddress,
    payment_instruments: basket.payments,
    product_sub_total: inDollars(merchandise),
    product_total: inDollars(payable),
    shipping_total: totals && inDollars(totals.shipping),
    tax_total: totals && inDollars(totals.tax),
    order_total: totals && inDollars(totals.order),
    product_details: [...new Set(lines.map(({ productId }) => productId))].map((id) => ({
      id,
      masterID: skuOf(id).masterId,
      isMarketplace: false,
    })),
  };
}

export function shippingMethodsDocument(basket: Basket, shipmentId: string) {
  const methods = shippingMethods(basket.site, shipmentId);
  const { merchandise } = priceBasket(basket);
  // The first method in the list is the default, so the order in which shippingMethods returns
  // them matters.
  return {
    default_shipping_method_id: methods[0]?.id,
    applicable_shipping_methods: methods.map((method) => shippingMethodDocument(method, merchandise)),
  };
}

/** The promotions that a little more in the basket would bring. */
export function approachingDiscountsDocument(basket: Basket) {
  // Converted before the comparison below, because freeFrom is in dollars.
  const merchandise = inDollars(priceBasket(basket).merchandise);
  // With 80 dollars of merchandise, a method that is free from 100 is listed. At 100 or more it is
  // not, nor for an empty basket. The methods are those of the shipment "me".
  return {
    approaching_discounts: shippingMethods(basket.site, 'me')
      .filter(({ freeFrom }) => merchandise > 0 && merchandise < freeFrom)
      .map((method) => ({
        condition_threshold: method.freeFrom,
        merchandise_total: merchandise,
        promotion_link: { ...freeDelivery(method), name: `Free ${method.name}` },
      })),
  };
}
