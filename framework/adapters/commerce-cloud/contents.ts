import { isRecord } from '@framework/is-record';
import equal from 'fast-deep-equal';
import type { BasketDocument, GiftCertificateItemDocument, ProductItemDocument } from './mapping/documents';
import { listOf } from './mapping/list-of';

export type Contents = Pick<BasketDocument, 'product_items' | 'gift_certificate_items'>;

/** A product's id, or what tells one gift certificate from another. */
type Thing = string | undefined;

/** A certificate that hasn't got its product yet is only half there. */
export const thingOf = ({ amount, recipient_email, c_pid }: GiftCertificateItemDocument): Thing =>
  `${c_pid ? 'whole' : 'half'} ${amount} ${recipient_email}`;

/** A free product that the shopper hasn't chosen: it comes and goes with what earns it. */
export const isEarned = ({ bonus_product_line_item, bonus_discount_line_item_id }: ProductItemDocument) =>
  bonus_product_line_item && !bonus_discount_line_item_id;

/** A free product that the shopper has chosen. An offer has another id in each basket, its promotion hasn't. */
export interface ChosenGift extends Pick<ProductItemDocument, 'product_id' | 'quantity'> {
  promotion_id: string;
}

export const isChosenGift = (value: unknown): value is ChosenGift =>
  isRecord(value) && typeof value.promotion_id === 'string';

export const chosenGiftsOf = (basket: BasketDocument): ChosenGift[] =>
  listOf(basket.product_items).flatMap(({ product_id, quantity, bonus_discount_line_item_id }) => {
    const offers = listOf(basket.bonus_discount_line_items);
    const offer = offers.find(({ id }) => id === bonus_discount_line_item_id);
    return offer ? { product_id, quantity, promotion_id: offer.promotion_id } : [];
  });

/** Tells how many of a thing shoppers have put into these baskets together. */
export function countIn(...baskets: (Contents | undefined)[]) {
  const counts = new Map<Thing, number>();
  const add = (thing: Thing, count: number) => counts.set(thing, (counts.get(thing) ?? 0) + count);
  for (const basket of baskets) {
    for (const item of listOf(basket?.product_items)) {
      if (!isEarned(item)) add(item.product_id, item.quantity ?? 0);
    }
    for (const certificate of listOf(basket?.gift_certificate_items)) add(thingOf(certificate), 1);
  }
  return (thing: Thing) => counts.get(thing) ?? 0;
}

/** Tells how many of a thing a basket has more than before. */
export function growthOf(now: Contents, before?: Contents) {
  const [has, had] = [countIn(now), countIn(before)];
  return (thing: Thing) => has(thing) - had(thing);
}

/** The lines that have more pieces than before, and how many more. In a copy of the basket, each line is a new one. */
export function grownLines(now: Contents, before?: Contents) {
  const had = new Map(listOf(before?.product_items).map(({ item_id, quantity }) => [item_id, quantity]));
  return listOf(now.product_items)
    .map((item) => ({ ...item, growth: (item.quantity ?? 0) - (had.get(item.item_id) ?? 0) }))
    .filter((item) => item.growth > 0 && !isEarned(item));
}

/** Whether two baskets hold the same for the same price. */
export const hasSameContents = (one?: BasketDocument, other?: BasketDocument) =>
  (['product_items', 'gift_certificate_items', 'coupon_items'] as const).every((part) =>
    equal(one?.[part] ?? [], other?.[part] ?? []),
  );
