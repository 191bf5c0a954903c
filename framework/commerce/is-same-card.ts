import type { CommercePaymentCard, SavedPaymentInput } from './records';

/** As far as can be told: of a saved card the shop gives away the last digits alone. */
export const isSameCard = (card: SavedPaymentInput['paymentCard'], saved?: CommercePaymentCard) =>
  saved?.numberLastDigits === card.number.slice(-4) &&
  saved.expirationMonth === card.expirationMonth &&
  saved.expirationYear === card.expirationYear;
