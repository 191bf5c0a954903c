/*
 * Turns the shop's basket document into the app's cart. `toCart` settles the currency first and
 * hands it to the mappers that make money of bare amounts, then puts the cart together from the
 * frame, lines, coupons, offers, shipments and payments. A line is read in two layers: what the
 * basket says of it, and over that what the separately loaded products add. Gift certificates are
 * added to the subtotal, and to the total as long as the shop gives no order total.
 */
import { toMoney } from '@framework/adapters/money';
import type {
  CommerceBonusDiscountLineItem,
  CommerceCart,
  CommerceCartItem,
  CommerceCurrency,
  CommerceProduct,
  CommercePromo,
  CommerceShipment,
  CommerceShippingMethod,
  CommerceShippingMethodResponse,
} from '@framework/commerce/records';
import Decimal from 'decimal.js';
import { toAddress, toCustomerAccount } from './customer';
import type {
  BasketDocument,
  BonusDiscountLineItemDocument,
  List,
  ProductItemDocument,
  ShipmentDocument,
  ShippingMethodDocument,
  ShippingMethodsDocument,
} from './documents';
import { listOf } from './list-of';
import { toPayment } from './payment';

/** What the document of a line tells by itself, in a basket as in an order. */
export const toLine = (document: ProductItemDocument, currencyCode: string): CommerceCartItem => ({
  itemId: document.item_id ?? '',
  productId: document.product_id ?? '',
  title: document.product_name ?? '',
  handle: document.product_id ?? '',
  quantity: document.quantity ?? 0,
  price: toMoney(document.base_price, currencyCode),
  originalPrice: toMoney(document.base_price, currencyCode),
  totalPrice: toMoney(document.price, currencyCode),
  priceAfterOrderDiscount: toMoney(document.price_after_order_discount, currencyCode),
  promotions: document.price_adjustments?.flatMap(({ promotion_id, item_text, price }) =>
    promotion_id ? { id: promotion_id, text: item_text, price: toMoney(price, currencyCode) } : [],
  ),
  itemText: document.item_text,
  images: document.images ?? undefined,
  gift: document.gift,
  bonusProductLineItem: document.bonus_product_line_item,
  bonusDiscountLineItemId: document.bonus_discount_line_item_id,
});

/** Pictures are those of the variant in the bag, while the choice of sizes and colours is its master's. */
function toDetails(productId: string | undefined, details: CommerceProduct[]): Partial<CommerceCartItem> {
  const find = (id?: string) => details.find((detail) => detail.id === id);
  const product = find(productId);
  // Without a loaded product the line keeps what `toLine` read from the basket, its images
  // included.
  if (!product) return {};
  // A product that names itself as master is used directly. Otherwise the master is looked up
  // among the loaded products: a line for variant `A-S` of master `A` takes its options from `A`.
  const master = product.master?.id === product.id ? product : find(product.master?.id);
  // When the master isn't loaded, or the product has none, the product's own options and variants
  // serve.
  const { options, variants } = master ?? product;
  // Images come from the master when the product's are missing, texts also when they are ''.
  // Availability and stock are the product's own, never the master's.
  return {
    images: product.images ?? master?.images,
    description: product.description || master?.description,
    brand: product.brand || master?.brand,
    available: product.available,
    inventory: product.inventory,
    options,
    variants,
  };
}

/**
 * Used for the methods on offer and for the one that a shipment has, so both read alike.
 */
const toShippingMethod = (
  document: ShippingMethodDocument,
  currencyCode: string,
): CommerceShippingMethod => ({
  id: document.id,
  name: document.name ?? '',
  description: document.description,
  externalShippingMethod: document.external_shipping_method,
  price: toMoney(document.price, currencyCode),
  shippingPromotions: listOf(document.shipping_promotions).map(
    ({ promotion_id, promotion_name, callout_msg, link }) => ({
      id: promotion_id ?? '',
      name: promotion_name ?? '',
      calloutMessage: callout_msg,
      link,
    }),
  ),
});

export const toShippingMethodResponse = (
  document: ShippingMethodsDocument,
  currencyCode: string,
): CommerceShippingMethodResponse => ({
  defaultMethodId: document.default_shipping_method_id ?? '',
  shippingMethods: listOf(document.applicable_shipping_methods).map((method) =>
    toShippingMethod(method, currencyCode),
  ),
});

/**
 * Address and method stay undefined until the shipment has them. `toReadyShipments` filters the
 * documents before it calls this, so its shipments have both.
 */
export const toShipment = (document: ShipmentDocument, currencyCode: string): CommerceShipment => ({
  id: document.shipment_id ?? '',
  shipmentNumber: document.shipment_no,
  address: document.shipping_address && toAddress(document.shipping_address),
  shippingMethod: document.shipping_method && toShippingMethod(document.shipping_method, currencyCode),
  gift: document.gift ?? false,
  giftMessage: document.gift_message,
});

/** Only the shipments that know where they go and how. */
export const toReadyShipments = (documents: List<ShipmentDocument> | undefined, currencyCode: string) =>
  listOf(documents)
    .filter(({ shipping_address, shipping_method }) => shipping_address && shipping_method)
    .map((document) => toShipment(document, currencyCode));

/** The coupons, each with what it takes off the basket. */
export const toPromos = (
  { coupon_items, order_price_adjustments }: BasketDocument,
  currencyCode: string,
): CommercePromo[] =>
  listOf(coupon_items).map(({ coupon_item_id, code, valid, status_code }) => ({
    id: coupon_item_id ?? '',
    code,
    valid: valid ?? false,
    status: status_code,
    value: toMoney(
      order_price_adjustments?.find(({ coupon_code }) => coupon_code === code)?.price,
      currencyCode,
    ),
  }));

/**
 * A maximum of 0 or none counts as 1.
 */
const toBonusOffer = (document: BonusDiscountLineItemDocument): CommerceBonusDiscountLineItem => ({
  id: document.id,
  promotionId: document.promotion_id,
  maxBonusItems: document.max_bonus_items || 1,
  bonusProducts: listOf(document.bonus_products).map(({ product_id, title }) => ({
    id: product_id ?? '',
    title: title ?? '',
  })),
});

/** Gift certificates are no products, but the shopper pays for them too. */
function withCertificates(
  products: CommerceCurrency | undefined,
  { gift_certificate_items }: Pick<BasketDocument, 'gift_certificate_items'>,
): CommerceCurrency | undefined {
  // A certificate without an amount counts as 0, since `Decimal.sum` can't add undefined.
  const certificates = listOf(gift_certificate_items).map(({ amount = 0 }) => amount);
  // Products of 50 with certificates of 25 and 10 give 85, in the products' currency. Without a
  // product sum the result is undefined, even if there are certificates.
  return products && { ...products, value: Decimal.sum(products.value, ...certificates) };
}

/** The order's total. It is missing or 0 until the shop knows the delivery; then all else counts. */
export const toTotal = (
  document: Pick<BasketDocument, 'order_total' | 'product_total' | 'gift_certificate_items'>,
  currencyCode: string,
): CommerceCurrency | undefined =>
  Number(document.order_total)
    ? toMoney(document.order_total, currencyCode)
    : withCertificates(toMoney(document.product_total, currencyCode), document);

/** What a basket tells by itself; whoever composes the record adds the lines, shipments and payments. */
export const toCartFrame = (document: BasketDocument, currencyCode: string) => ({
  id: document.basket_id,
  customerInfo: document.customer_info && toCustomerAccount(document.customer_info),
  total: toTotal(document, currencyCode),
  shipping: toMoney(document.shipping_total, currencyCode),
  tax: toMoney(document.tax_total, currencyCode),
  billingAddress: document.billing_address && toAddress(document.billing_address),
});

/**
 * `productDetails` may hold undefined entries and come in any order, because lines find their
 * product by id.
 */
export function toCart(
  document: BasketDocument,
  fallbackCurrency: string,
  productDetails?: (CommerceProduct | undefined)[],
): CommerceCart {
  // One currency for the whole cart; the fallback steps in when the document has none or an empty
  // one.
  const currencyCode = document.currency || fallbackCurrency;
  // Stays undefined when no details were passed, so the cart can tell that from an empty list; the
  // lines get an empty list instead.
  const details = productDetails?.filter((product) => product !== undefined);
  // The order of the spreads matters: what `toDetails` finds overwrites the line's images, while
  // title, quantity and prices remain the basket's, because `toDetails` doesn't return them.
  // `subtotal` has the certificates added in any case, `total` just when there is no order total:
  // one of 95 stays 95.
  return {
    ...toCartFrame(document, currencyCode),
    items: listOf(document.product_items).map((item) => ({
      ...toLine(item, currencyCode),
      ...toDetails(item.product_id, details ?? []),
    })),
    productDetails: details,
    subtotal: withCertificates(toMoney(document.product_sub_total, currencyCode), document),
    promos: toPromos(document, currencyCode),
    couponItems: document.coupon_items ?? undefined,
    bonusDiscountLineItems: listOf(document.bonus_discount_line_items).map(toBonusOffer),
    shipments: toReadyShipments(document.shipments, currencyCode),
    payments: listOf(document.payment_instruments).map((payment) => toPayment(payment, currencyCode)),
  };
}
