/*
 * Makes and changes baskets without altering them in place: each change gives back a basket, and
 * what can't be done throws a Refusal. Items, coupons and shipments refer to each other by id.
 * Adding or changing something leaves the gifts that are already there as they were;
 * withEarnedGifts settles those in a step of its own, so it has to run after such a change. Prices
 * aren't kept in the basket, and priceBasket is asked where a gift depends on a coupon's
 * promotion.
 */
import { isDeepStrictEqual } from 'node:util';
import type { Site } from '../shop/skus.ts';
import type { Basket, CustomFields, GiftCertificate, Item, Shipment } from './basket-records.ts';
import { newId } from './ids.ts';
import { priceBasket, skuOf } from './prices.ts';
import { couponPromotions, freeSocks, MOST_GIFTS, takesPart } from './promotion-rules.ts';
import { existing, Refusal } from './refusal.ts';

/**
 * Lets through the shop's own fields and the greeting, so that a product id or a quantity in the
 * same body doesn't end up among them.
 */
const customFieldsOf = (body: object): CustomFields =>
  Object.fromEntries(
    Object.entries(body).filter(([name]) => name.startsWith('c_') || name === 'gift_message'),
  );

/**
 * The shipment 'me' has to be there from the start, because items without a known shipment and the
 * free socks go to it.
 */
export const newBasket = (site: Site, customer: Basket['customer']): Basket => ({
  id: newId(),
  site,
  customer,
  items: [],
  giftCertificates: [],
  coupons: [],
  shipments: [{ id: 'me' }],
  payments: [],
});

/** An item as it is asked for. Whole items of another basket do as well; of those only these fields count. */
export interface ItemBody {
  product_id?: string;
  quantity?: number;
  shipment_id?: string;
  bonus_product_line_item?: boolean;
  bonus_discount_line_item_id?: string;
}

const countPieces = ({ items }: Basket, isMeant: (item: Item) => boolean) =>
  items.filter(isMeant).reduce((total, { quantity }) => total + quantity, 0);

/** Gives back the basket if the shop has as many of the product as it holds, and gives as many away. */
function granted(basket: Basket, { productId, gift }: Pick<Item, 'productId' | 'gift'>): Basket {
  const isSameOffer = (item: Item) => item.gift?.couponId === gift?.couponId;
  // The basket handed in already holds the new piece, so the count is of what it would become.
  if (gift?.couponId && countPieces(basket, isSameOffer) > MOST_GIFTS) throw noGift(productId);
  // Counts the product over all items, whether bought, free or in another shipment: two to one
  // address and one to another need a stock of three.
  const wanted = countPieces(basket, (item) => item.productId === productId);
  if (wanted <= skuOf(productId).stock()) return basket;
  const message = `Product '${productId}' is not available in quantity ${wanted}.`;
  throw new Refusal('ProductItemNotAvailable', message);
}

const shipmentOf = ({ shipments }: Basket, shipmentId: string) =>
  existing(shipments, ({ id }) => id === shipmentId, 'Shipment');

/**
 * The changes are laid over the shipment one field deep, so a new address replaces the former one
 * as a whole.
 */
export function changeShipment(basket: Basket, shipmentId: string, changes: Partial<Shipment>): Basket {
  const changed = { ...shipmentOf(basket, shipmentId), ...changes };
  return { ...basket, shipments: basket.shipments.map((one) => (one.id === shipmentId ? changed : one)) };
}

const noGift = (productId: string) =>
  new Refusal('InvalidBonusProduct', `Product '${productId}' is not a gift of this basket.`);

/** Why a product is free that was chosen from the offer of a coupon. */
function chosenGift(basket: Basket, productId: string, couponId: string): Item['gift'] {
  const offer = priceBasket(basket).coupons.find(({ id }) => id === couponId)?.promotion;
  // The underscores make the match end at a whole part of the id: the gift '12' covers '12' and
  // '12_3', but not '123'.
  const holdsProduct = (gift: string) => `${productId}_`.startsWith(`${gift}_`);
  if (offer?.gifts?.some(holdsProduct)) return { promotionId: offer.id, couponId };
  throw noGift(productId);
}

export function addItem(basket: Basket, body: ItemBody): Basket {
  const { product_id: productId = '', quantity = 1, bonus_discount_line_item_id: couponId } = body;
  // It came by itself to another basket; this one gets its own.
  if (body.bonus_product_line_item && !couponId) return basket;
  if (!Number.isInteger(quantity) || quantity < 1) {
    throw new Refusal('InvalidProductItemQuantity', `The quantity '${quantity}' is not valid.`);
  }
  const custom = customFieldsOf(body);
  // An unknown shipment falls back to 'me' here, whereas changeItem looks it up by the id it was
  // given.
  const shipmentId = basket.shipments.find(({ id }) => id === body.shipment_id)?.id ?? 'me';
  const gift = couponId ? chosenGift(basket, productId, couponId) : undefined;
  const wanted = { productId, shipmentId, custom, gift };
  // Pieces join an item if product, shipment and custom fields are the same: two and one more
  // become three. Chosen gifts get an item of their own. The gift key stays in the wanted item
  // even when undefined, as the strict comparison tells that from a missing key.
  const same = basket.items.find(({ id, quantity, ...item }) => !gift && isDeepStrictEqual(item, wanted));
  const items = same
    ? basket.items.map((item) => (item === same ? { ...item, quantity: item.quantity + quantity } : item))
    : [...basket.items, { ...wanted, id: newId(), quantity }];
  return granted({ ...basket, items }, wanted);
}

export function changeItem(basket: Basket, itemId: string, body: ItemBody): Basket {
  const item = existing(basket.items, ({ id }) => id === itemId, 'ProductItem');
  const { quantity = item.quantity, shipment_id: shipmentId = item.shipmentId } = body;
  // Called for its check alone, before the item is moved there.
  shipmentOf(basket, shipmentId);
  const custom = { ...item.custom, ...customFieldsOf(body) };
  const changed = { ...item, quantity, shipmentId, custom };
  // A quantity of zero or less gives an empty list, which flatMap drops, and so takes the item
  // out.
  const items = basket.items.flatMap((one) => (one !== item ? one : quantity > 0 ? changed : []));
  const after = { ...basket, items };
  // What is sold out may still be lowered or taken out.
  return quantity > item.quantity ? granted(after, item) : after;
}

/**
 * The new id is written after the body, so it replaces any that came along. This lets copyBasket
 * pass whole gift cards through here. A missing amount counts as 0 and is refused.
 */
export function newGiftCertificate(body: Partial<GiftCertificate>): GiftCertificate {
  const { amount = 0 } = body;
  if (amount > 0) return { ...body, amount, gift_certificate_item_id: newId() };
  throw new Refusal('InvalidGiftCertificateAmount', `A gift card can't be worth '${amount}'.`);
}

export function addCoupon(basket: Basket, { code = '' }: { code?: string }): Basket {
  // Shoppers may type them in small letters.
  const known = code.toUpperCase();
  if (!(known in couponPromotions)) {
    throw new Refusal('InvalidCouponCode', `The coupon code '${code}' is not valid.`);
  }
  // Codes are kept in capitals, so 'abc' is refused where 'ABC' is already in.
  if (basket.coupons.some((coupon) => coupon.code === known)) {
    throw new Refusal('DuplicateCouponCode', `The coupon code '${code}' is already in the basket.`);
  }
  return { ...basket, coupons: [...basket.coupons, { id: newId(), code: known }] };
}

/** Gifts come and go with what earns them. */
export function withEarnedGifts(basket: Basket): Basket {
  const offers = priceBasket(basket).coupons.filter(({ promotion }) => promotion);
  // Gifts don't count here, so the socks can't earn themselves.
  const earnsSocks = basket.items.some(({ gift, productId }) => !gift && takesPart('free-socks', productId));
  // What was bought stays. A gift chosen through a coupon stays while that coupon still has a
  // promotion, and one without a coupon stays while something bought earns the socks.
  const items = basket.items.filter(
    ({ gift }) => !gift || (gift.couponId ? offers.some(({ id }) => id === gift.couponId) : earnsSocks),
  );
  // Socks that are already there keep their item and id, so running this again adds no second
  // pair.
  if (!earnsSocks || items.some(({ gift }) => gift && !gift.couponId)) return { ...basket, items };
  const socks = { id: newId(), productId: freeSocks, quantity: 1, shipmentId: 'me', custom: {} };
  return { ...basket, items: [...items, { ...socks, gift: { promotionId: 'free-socks' } }] };
}

/** What a guest's basket becomes in the hands of another customer. */
export const copyBasket = (basket: Basket, customer: Basket['customer']): Basket => ({
  ...basket,
  id: newId(),
  customer,
  items: basket.items.filter(({ gift }) => !gift).map((item) => ({ ...item, id: newId() })),
  giftCertificates: basket.giftCertificates.map(newGiftCertificate),
  coupons: [],
  payments: [],
});
