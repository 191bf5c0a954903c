import type { CommerceCart } from '@framework/commerce/records';

/** Ids of a bag's lines, coupons and offers, by what they are: the first line of a product, the second, a free one … */
function idsByThing({ items, promos = [], bonusDiscountLineItems = [] }: CommerceCart) {
  const ids = new Map<string, string>();
  for (const { productId, itemId, bonusProductLineItem } of items) {
    const product = bonusProductLineItem ? `free ${productId}` : productId;
    let count = 1;
    while (ids.has(`${product} ${count}`)) count += 1;
    ids.set(`${product} ${count}`, itemId);
  }
  for (const { code, id } of promos) ids.set(code, id);
  for (const { promotionId, id } of bonusDiscountLineItems) ids.set(promotionId, id);
  return ids;
}

/**
 * When a session ends, the bag is copied to the next one and its lines get new ids. The screens still show the
 * old ones; here they are told what has become of them.
 */
export class LineMemory {
  private readonly seen = new Map<string, { basketId: string; thing: string }>();

  remember(cart: CommerceCart): void {
    for (const [thing, id] of idsByThing(cart)) this.seen.set(id, { basketId: cart.id, thing });
  }

  /** The id that a line, or a coupon, has in this bag. */
  idIn(cart: CommerceCart, id: string): string {
    const known = this.seen.get(id);
    // In the bag that it belongs to, an id that isn't there has been removed.
    if (!known || known.basketId === cart.id) return id;
    return idsByThing(cart).get(known.thing) ?? id;
  }
}
