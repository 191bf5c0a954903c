import type { SavedPaymentInput } from '@framework/commerce/records';
import { removeWhitespaces } from '@src/common/formatters';
import type { ImageName } from '@src/theme';
import { getCardInfo, parseExpiry } from '@src/widgets/forms/cards';

type NewCard = SavedPaymentInput['paymentCard'];

interface CardLogo {
  brand: string;
  /** What the shop calls the brand. It has no name for the others. */
  cardType: string;
  icon: ImageName;
}

export const cardLogos: readonly CardLogo[] = [
  { brand: 'american-express', cardType: 'Amex', icon: 'amexCard' },
  { brand: 'mastercard', cardType: 'MasterCard', icon: 'masterCard' },
  { brand: 'visa', cardType: 'Visa', icon: 'visaCard' },
];

/** By the brand of a number or, as long as that can't be told, by the type of a saved card. */
export function getCardLogo({ value, type = '' }: { value: string; type?: string }): CardLogo | undefined {
  const brand = getCardInfo(value)?.type;
  return cardLogos.find((logo) =>
    brand ? logo.brand === brand : logo.cardType.toLowerCase() === type.toLowerCase(),
  );
}

/** In groups of four digits, as cards have them. */
export function formatCardNumber(text: string) {
  const digits = text.replace(/\D/g, '');
  return digits.length > 16 ? digits : digits.replace(/.{4}(?=.)/g, '$& ');
}

/** As "MM/YY", also what comes with the whole year. With a slash behind it, one digit is a month. */
export const formatExpiry = (text: string) =>
  text
    .replace(/^\d\//, '0$&')
    .replace(/\D/g, '')
    .replace(/^(..)(?:20(?=..))?(..?).*/, '$1/$2');

interface CardEntries {
  name: string;
  cardNumber: string;
  expDate: string;
}

/** What the shop gets to save of a valid card. */
export function denormalizeCard({ name, cardNumber, expDate }: CardEntries): NewCard {
  const { month, year } = parseExpiry(expDate) ?? { month: 0, year: 0 };
  return {
    cardType: getCardLogo({ value: cardNumber })?.cardType,
    holder: name,
    number: removeWhitespaces(cardNumber),
    expirationMonth: month,
    expirationYear: year,
  };
}
