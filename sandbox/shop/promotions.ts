/**
 * Holds the wording of the shop's promotions under fixed ids and finds one by an id given as plain
 * text; no discount is worked out here.
 */
interface Promotion {
  name: string;
  callout: string;
  details: string;
}

/** What the shop says beside the price of some products. */
export const promotions = {
  'matching-set': {
    name: 'Matching set',
    callout: 'Buy a matching set, save 20%',
    details: 'Bra and leggings of one range and colour. The saving shows in your bag.',
  },
  'two-tanks': {
    name: 'Two tanks',
    callout: '2 tanks, 25% off the second',
    details: 'The less expensive one is reduced.',
  },
  'free-socks': {
    name: 'Free socks',
    callout: 'Free grip socks with this style',
    details: 'While stocks last, one pair an order.',
  },
} satisfies Record<string, Promotion>;

export type PromotionId = keyof typeof promotions;

/**
 * Only the object's own keys are compared, so an unknown id, even 'toString', gives undefined.
 */
export const findPromotion = (id: string): Promotion | undefined =>
  Object.entries<Promotion>(promotions).find(([one]) => one === id)?.[1];
