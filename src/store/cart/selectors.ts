import type { CommerceCart, CommerceCartItem, CommercePromo } from '@framework/commerce/records';
import { createSelector } from 'reselect';
import type { CartSlice } from './slice';

type State = { cart: CartSlice };

/** A line that the shopper doesn't pay for. */
export const isGiftItem = (line?: CommerceCartItem) => Boolean(line?.bonusProductLineItem || line?.gift);

/** A gift card can always be had; a line that the shop knows no product of can't. */
export const isItemInStock = ({ available, isGiftCertificateItem }: CommerceCartItem) =>
  Boolean(available || isGiftCertificateItem);

/** What has to leave the bag before it can be ordered. */
export const getOutOfStockItems = (lines: readonly CommerceCartItem[]) =>
  lines.filter((line) => !isItemInStock(line));

/** The offer to choose free gifts that the shopper is shown. */
export const getGiftItemsFromCart = (cart?: CommerceCart) => cart?.bonusDiscountLineItems?.[0];

/** The id by which a coupon is taken off the bag. */
export const getPromoIdFromCart = (cart: CommerceCart | undefined, code: string) =>
  cart?.couponItems?.find((coupon) => coupon.code === code)?.coupon_item_id;

/** The most gift cards that one order may have. */
const GIFT_CARD_LIMIT = 4;

const noPromos: CommercePromo[] = [];
const noLines: CommerceCartItem[] = [];

const data = (state: State) => state.cart.data;
const value = (state: State) => state.cart.data.value;
const lines = (state: State) => value(state)?.items;

const giftCardCount = createSelector(lines, (items = noLines) =>
  items.reduce((count, line) => (line.isGiftCertificateItem ? count + line.quantity : count), 0),
);

export const cartSelectors = {
  data,
  value,
  isLoading: (state: State) => data(state).loading,
  subtotal: (state: State) => value(state)?.subtotal,
  itemCount: (state: State) => value(state)?.itemCount ?? 0,
  getActivePromo: (state: State) => value(state)?.promos ?? noPromos,
  isInCart: (productId: string) => (state: State) =>
    lines(state)?.find((line) => line.productId === productId),
  giftCertificateItemLimit: (state: State) => giftCardCount(state) >= GIFT_CARD_LIMIT,
  hasGiftCertificateItem: (state: State) => lines(state)?.some((line) => line.isGiftCertificateItem),
  promoGiftCartItems: createSelector(lines, (items = noLines) => items.filter(isGiftItem)),
};
