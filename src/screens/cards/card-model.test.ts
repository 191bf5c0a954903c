/*
 * Checks the formatters, the choice of a logo and the shape in which a card is saved, each with a
 * table of inputs and results and without drawing a form.
 */
import { denormalizeCard, formatCardNumber, formatExpiry, getCardLogo } from './card-model';

const visa = '4111 1111 1111 1111';

test.each([
  ['4111', '4111'],
  ['41111', '4111 1'],
  ['4111 ', '4111'],
  ['4111-1111-1111-1111', visa],
  ['41111111111111111', '41111111111111111'],
])('the card number %s is written "%s"', (typed, shown) => {
  expect(formatCardNumber(typed)).toBe(shown);
});

// In the last row the digits are 032029; the 20 is dropped because two more digits follow it,
// which leaves 03/29.
test.each([
  ['12', '12'],
  ['122', '12/2'],
  ['12/', '12'],
  ['12/27', '12/27'],
  ['3/', '03'],
  ['03 / 2029', '03/29'],
])('the expiry %s is written "%s"', (typed, shown) => {
  expect(formatExpiry(typed)).toBe(shown);
});

test.each([
  [visa, 'Amex', 'visaCard'],
  // A brand without a logo.
  ['6011000990139424', 'Amex', undefined],
  ['', 'Mastercard', 'masterCard'],
  ['', undefined, undefined],
])('the logo for the number "%s" in place of a saved %s is %s', (value, type, icon) => {
  expect(getCardLogo({ value, type })?.icon).toBe(icon);
});

test.each([
  [visa, '03/29', { cardType: 'Visa', number: '4111111111111111' }],
  ['5555555555554444', '0329', { cardType: 'MasterCard', number: '5555555555554444' }],
  ['6011000990139424', '03/29', { cardType: undefined, number: '6011000990139424' }],
])('%s, %s is saved as %j', (cardNumber, expDate, card) => {
  // The security code goes in but must not come out: `toEqual` fails on an extra key that has a
  // value.
  const entries = { name: 'Ada Marlow', cardNumber, expDate, securityCode: '123' };
  expect(denormalizeCard(entries)).toEqual({
    ...card,
    holder: 'Ada Marlow',
    expirationMonth: 3,
    expirationYear: 2029,
  });
});
