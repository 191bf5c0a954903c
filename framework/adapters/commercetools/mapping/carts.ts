/*
 * Turns the shop's carts, shipping methods and payments into the app's records. Each exported
 * mapper takes the locale and the variant options first, even where it has no use for them, so
 * that all can be called alike. Lines go through cartItem, which leaves pictures, options and
 * variants to the product mappers, and orders reuse lineItem for theirs.
 */
import type {
  Cart,
  DiscountCodeInfo,
  LineItem,
  Payment,
  ProductVariantAvailability,
  ShippingMethod,
} from '@commercetools/platform-sdk';
import type {
  CommerceCart,
  CommerceCartItem,
  CommerceInventory,
  CommerceOrderItem,
  CommercePayment,
  CommercePromo,
  CommerceShippingMethod,
} from '@framework/commerce/records';
import { toSum, typedMoney } from './money';
import { image, options, productVariant } from './products';
import { localizedString } from './texts';

/** Without the shop's word, what is left of the stock decides. */
const toInventory = (availability?: ProductVariantAvailability): CommerceInventory => ({
  orderable: availability ? (availability.isOnStock ?? (availability.availableQuantity ?? 0) > 0) : false,
  stock: availability?.availableQuantity,
});

/**
 * A line knows only the variant that was chosen, so its options hold just that variant's values
 * and its variants are a list of one.
 */
export const cartItem = (
  locale: string,
  variantOptions: readonly string[],
  { variant, ...line }: LineItem,
): CommerceCartItem => ({
  itemId: line.id,
  productId: line.productId,
  quantity: line.quantity,
  handle: localizedString(locale, line.productSlug) ?? '',
  title: localizedString(locale, line.name) ?? '',
  totalPrice: typedMoney(line.totalPrice),
  images: variant.images?.map(image),
  inventory: toInventory(variant.availability),
  options: options(locale, variantOptions, [], [variant]),
  variants: [productVariant(locale, variantOptions, variant)],
});

/**
 * An order's line is a cart's line with a gift mark, which is always false here.
 */
export const lineItem = (
  locale: string,
  variantOptions: readonly string[],
  line: LineItem,
): CommerceOrderItem => ({ ...cartItem(locale, variantOptions, line), gift: false });

/** The cart knows a code only by its id. */
const toPromo = ({ discountCode: { id }, state }: DiscountCodeInfo): CommercePromo => ({
  id,
  code: id,
  valid: state === 'MatchesCart',
});

/**
 * The version goes along because the shop wants it back with the next change to the cart.
 */
export const cart = (locale: string, variantOptions: readonly string[], resource: Cart): CommerceCart => ({
  id: resource.id,
  version: resource.version,
  items: resource.lineItems.map((line) => cartItem(locale, variantOptions, line)),
  total: typedMoney(resource.totalPrice),
  promos: (resource.discountCodes ?? []).map(toPromo),
});

/** A cart whose delivery is chosen: what the lines cost is only a part of its total now. */
export const normalizeShippingMethodSet = (
  locale: string,
  variantOptions: readonly string[],
  resource: Cart,
): CommerceCart => ({
  id: resource.id,
  items: resource.lineItems.map((line) => lineItem(locale, variantOptions, line)),
  subtotal: typedMoney(resource.totalPrice),
  total: typedMoney(resource.taxedPrice?.totalGross),
  shipping: typedMoney(resource.shippingInfo?.price),
});

export function shippingMethod(
  _locale: string,
  _variantOptions: readonly string[],
  method: ShippingMethod,
): CommerceShippingMethod {
  // Only the first rate of the first zone counts. Without one, the price below becomes 0 USD,
  // since toSum fills in both parts.
  const rate = method.zoneRates[0]?.shippingRates?.[0];
  // In cents: 5000 gives the callout "Free above 50". A threshold that is missing or 0 gives no
  // promotion.
  const freeAbove = rate?.freeAbove?.centAmount;
  return {
    id: method.id,
    name: method.name,
    description: method.description,
    externalShippingMethod: '',
    price: toSum(rate?.price),
    shippingPromotions: freeAbove
      ? [{ id: '1', name: 'Free Shipping', calloutMessage: `Free above ${freeAbove / 100}` }]
      : [],
  };
}

/**
 * Takes the planned amount, not what has been paid so far.
 */
export const payment = (
  _locale: string,
  _variantOptions: readonly string[],
  { id, amountPlanned: { centAmount, currencyCode } }: Payment,
): CommercePayment => ({ id, amount: toSum({ centAmount, currencyCode }) });
