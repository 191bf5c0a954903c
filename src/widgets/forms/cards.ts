import { number as judgeNumber } from 'card-validator';

/** The brand of a card number: its name, how long its numbers are, and its security codes. */
export const getCardInfo = (cardNumber = '') => judgeNumber(cardNumber).card ?? undefined;

const acceptedBrands = ['american-express', 'discover', 'mastercard', 'visa'];

export const isAcceptedCard = (cardNumber?: string) =>
  acceptedBrands.includes(getCardInfo(cardNumber)?.type ?? '');

/** Reads "MM/YY", also with the whole year. Only a slash tells a month of one digit from its year. */
export function parseExpiry(expDate = '') {
  const [, month, year] = /^(0[1-9]|1[0-2]|[1-9](?=\/))\/?(?:20)?(\d\d)$/.exec(expDate) ?? [];
  return month && year ? { month: Number(month), year: 2000 + Number(year) } : undefined;
}

/** A card is refused from the first day of the month that it names. */
export function isExpiryAhead(expDate?: string) {
  const expiry = parseExpiry(expDate);
  return expiry !== undefined && new Date(expiry.year, expiry.month - 1) > new Date();
}
