import type { PromotionId } from './promotions.ts';

/** What sets a product apart from what the rules make of its style. */
interface Exception {
  /** In Australian dollars. */
  reducedTo?: number;
  stock?: number;
  promotions?: readonly PromotionId[];
  /** The shop has pictures of it, but lost their addresses. */
  hasLostPictures?: true;
}

/** By the id of a style, a colour group or a single size. */
const exceptions: Record<string, Exception> = {
  // A single size is sold out, a whole colour, and one that soon will be.
  SB102_BLK_S: { stock: 0 },
  SH605_LIM: { stock: 0 },
  TP303_SKY: { stock: 3 },

  TK207_ESP: { hasLostPictures: true },

  TK201: { promotions: ['two-tanks'] },
  TK202: { promotions: ['two-tanks'] },
  LG402: { promotions: ['matching-set'] },
  LG402_SGE: { promotions: ['matching-set', 'free-socks'] },
  SB101: { promotions: ['matching-set'] },

  SB104_TEA: { reducedTo: 54.99 },
  SB109_RSE: { reducedTo: 39.99 },
  TK206_TEA: { reducedTo: 44.99 },
  TP306_PLM: { reducedTo: 59.99 },
  LG401_CLY: { reducedTo: 79.99 },
  LG407_BRY: { reducedTo: 74.99 },
  LG410_SKY: { reducedTo: 79.99 },
  LG412_OAT: { reducedTo: 59.99 },
  PT502_KHK: { reducedTo: 84.99 },
  SH602_BRY: { reducedTo: 49.99 },
  JK702_CRL: { reducedTo: 99.99 },
};

/** The exceptions for an id, those of its colour group and its style included. */
export function exceptionsOf(id: string): Exception {
  const [style, colour] = id.split('_');
  return { ...exceptions[`${style}`], ...exceptions[`${style}_${colour}`], ...exceptions[id] };
}
