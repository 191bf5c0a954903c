import {
  GIFTCARD_DENOMINATION_MAX,
  GIFTCARD_DENOMINATION_MIN,
  type GiftCardPriceButtons,
} from '@src/common/constants';

/** What a gift card is to be worth: one of the fixed amounts, or what the shopper has typed. */
export type Denomination = (typeof GiftCardPriceButtons)[number] | { typed: string };

/** The amount in dollars; 0 for a text that is none. */
export function getAmount(denomination: Denomination): number {
  const text = 'typed' in denomination ? denomination.typed : denomination.id;
  return /^\d+(\.\d{0,2})?$/.test(text) ? Number(text) : 0;
}

export const isOnOffer = (amount: number) =>
  amount >= GIFTCARD_DENOMINATION_MIN && amount <= GIFTCARD_DENOMINATION_MAX;
