import { exceptionsOf } from '../shop/exceptions.ts';
import { type PromotionId, promotions } from '../shop/promotions.ts';
import type { Item } from './basket-records.ts';

/** An item with the price of one piece in cents. */
export interface PricedItem extends Item {
  unit: number;
}

/** What an item gets off, in cents, as a negative number. */
export interface Adjustment {
  promotion_id: string;
  item_text: string;
  price: number;
}

interface CouponPromotion {
  id: string;
  name: string;
  /** The worth of merchandise that a basket must hold for it. */
  from: number;
  /** What it takes off the order. */
  discount?: number;
  /** Products of which the shopper may choose `MOST_GIFTS` for nothing. A colour stands for each of its sizes. */
  gifts?: readonly string[];
}

export const MOST_GIFTS = 1;

/** The coupon codes of the shop. */
export const couponPromotions: Record<string, CouponPromotion> = {
  WELCOME15: { id: 'welcome', name: '$15 off your order', from: 15, discount: 15 },
  BIGBAG40: { id: 'big-bag', name: '$40 off orders over $400', from: 400, discount: 40 },
  FREEGIFT: {
    id: 'gift-of-choice',
    name: 'A gift of your choice',
    from: 1,
    gifts: ['TK201_LIL_M', 'AC801_SGE_One_Sz', 'AC802_BLS_One_Sz'],
  },
  ONEGIFT: { id: 'gift-in-your-size', name: 'A tank in your size', from: 1, gifts: ['TK201_LIL'] },
};

/** The gift that comes by itself with some styles. */
export const freeSocks = 'AC802_BLK_One_Sz';

export const takesPart = (promotion: PromotionId, productId: string) =>
  exceptionsOf(productId).promotions?.includes(promotion) ?? false;

/** Each piece by itself, standing for its item. */
const piecesFor = (promotion: PromotionId, items: readonly PricedItem[]) =>
  items
    .filter(({ productId, gift }) => !gift && takesPart(promotion, productId))
    .flatMap((item) => Array.from({ length: item.quantity }, () => item));

/** Of every two tanks the less expensive one. */
const secondTanks = (items: readonly PricedItem[]) =>
  piecesFor('two-tanks', items)
    .sort((one, other) => other.unit - one.unit)
    .filter((_, index) => index % 2 === 1);

/** Of each colour as many bras and leggings as go together. */
function matchingSets(items: readonly PricedItem[]) {
  const colourOf = ({ productId }: Item) => productId.split('_')[1] ?? '';
  const ofEachColour = Object.groupBy(piecesFor('matching-set', items), colourOf);
  return Object.values(ofEachColour).flatMap((pieces = []) => {
    const bras = pieces.filter(({ productId }) => productId.startsWith('SB'));
    const leggings = pieces.filter((piece) => !bras.includes(piece));
    const sets = Math.min(bras.length, leggings.length);
    return [...bras.slice(0, sets), ...leggings.slice(0, sets)];
  });
}

/** Tells what promotions take off each of these items. */
export function productPromotions(items: readonly PricedItem[]): (item: PricedItem) => Adjustment[] {
  const reduced = [
    { id: 'two-tanks', rate: 0.25, pieces: secondTanks(items) },
    { id: 'matching-set', rate: 0.2, pieces: matchingSets(items) },
  ] as const;
  return (item) => {
    if (item.gift) {
      const price = -item.quantity * item.unit;
      return [{ promotion_id: item.gift.promotionId, item_text: 'Free gift', price }];
    }
    return reduced.flatMap(({ id, rate, pieces }) => {
      const count = pieces.filter((piece) => piece === item).length;
      const price = -count * Math.round(item.unit * rate);
      return count > 0 ? { promotion_id: id, item_text: promotions[id].callout, price } : [];
    });
  };
}
