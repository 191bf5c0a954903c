import { getLocales } from 'expo-localization';
import { validateYupSchema, yupToFormErrors } from 'formik';
import type { Schema } from 'yup';
import { cardSchemaPresets } from './card-rules';
import { defineSchema, firstNameRequirements, regexSchemaPresets } from './rules';

jest.mock('expo-localization');

const setCountry = (regionCode: string) => {
  const [locale] = jest.requireActual<typeof import('expo-localization')>('expo-localization').getLocales();
  jest.mocked(getLocales).mockReturnValue([{ ...locale, regionCode }]);
};

/** What a form says of a field with the value; nothing when it is right. */
async function judge(rule: Schema, value: string, others = {}) {
  try {
    await validateYupSchema({ ...others, field: value }, defineSchema({ field: rule }));
  } catch (error) {
    return yupToFormErrors<{ field: string }>(error).field;
  }
}

beforeEach(() => {
  setCountry('AU');
  jest.useFakeTimers({ now: new Date(2027, 0, 15) });
});

const noName = 'Please enter your first name';
const noPhone = 'Please enter a valid phone number';
const noDay = 'Not a valid day';

test.each([
  [' Ada ', undefined],
  ['a'.repeat(30), undefined],
  ['a'.repeat(31), 'Must not exceed 30 characters'],
  ['', noName],
  ['Anne-Marie', noName],
])('the first name "%s": %s', async (name, message) => {
  expect(await judge(firstNameRequirements, name)).toBe(message);
});

test.each([
  ['email', 'ada@solvane.example ', {}, undefined],
  ['email', 'ada.solvane.example', {}, 'Please enter a valid email address'],
  ['email', '', {}, 'Please enter a valid email address'],
  ['createAccountPassword', 'Solvane1', {}, undefined],
  ['createAccountPassword', 'Solv ane1', {}, 'Password does not meet minimal requirements'],
  ['createAccountPassword', '', {}, 'Please enter a valid password'],
  ['confirm', 'Solvane1', { password: 'Solvane1' }, undefined],
  ['confirm', 'Solvane2', { password: 'Solvane1' }, 'Passwords do not match'],
  ['confirm', '', { password: '' }, 'Please confirm password'],
  ['phone3', '+0400123456', { countryCode: 'au' }, undefined],
  ['phone3', '(04) 0012-3456 ', { countryCode: 'au' }, undefined],
  ['phone3', '0400 123 45', { countryCode: 'au' }, noPhone],
  ['phone3', '212555012345678', { countryCode: 'us' }, undefined],
  ['phone3', '212555012345678', { countryCode: 'au' }, noPhone],
  ['phone3', '', { countryCode: 'us' }, noPhone],
  ['day', '07', {}, undefined],
  ['day', '31', {}, undefined],
  ['day', '32', {}, noDay],
  ['day', '1.5', {}, noDay],
  ['day', '', {}, undefined],
  ['year', '2099', {}, undefined],
  ['year', '99', {}, 'Not a valid year'],
  ['postalCode', '4005', { countryCode: 'au' }, undefined],
  ['postalCode', '400', { countryCode: 'nz' }, 'Postal code must be 4 characters'],
  ['postalCode', '', { countryCode: 'us' }, 'Postal code must be 5 or 9 characters'],
  ['postalCode', '90210-1234', { countryCode: 'us' }, undefined],
  ['postalCode', 'K1A0B1', { countryCode: 'ca' }, undefined],
  ['postalCode', 'K1A 0B1', { countryCode: 'ca' }, undefined],
  ['postalCode', 'K1A 0B', { countryCode: 'ca' }, 'Postal code must be 6 characters'],
  ['postalCode', 'SW1A 1AA', { countryCode: 'gb' }, undefined],
  ['expDate', '02/27', {}, undefined],
  ['expDate', '0227', {}, undefined],
  ['expDate', '01/27', {}, 'Please enter a valid expiration date'],
  ['expDate', '13/30', {}, 'Please enter a valid expiration date'],
  ['expDate', '228', {}, 'Please enter a valid expiration date'],
  ['expDate', '', {}, 'This field is required'],
] as const)('%s "%s" with %o: %s', async (rule, value, others, message) => {
  expect(await judge(regexSchemaPresets()[rule], value, others)).toBe(message);
});

test.each([
  ['AU', '(07) 3000-1234', true],
  ['US', '(212) 555-0123', false],
  ['US', '212-555-0123', true],
  ['US', '', false],
])('in %s, %s is a phone number: %s', async (country, phone, isRight) => {
  setCountry(country);
  expect(await judge(regexSchemaPresets().phone2, phone)).toBe(
    isRight ? undefined : 'Please enter a valid Phone Number',
  );
});

const visa = '4111 1111 1111 1111';
const amex = '378282246310005';
const noCard = 'Please enter a valid credit card.';

test.each([
  [visa, undefined, undefined],
  [amex, undefined, undefined],
  ['4111 1111', 'Card number must be at least 16 digits', 'Card number must be 16 digits'],
  // A brand that the shop doesn't take.
  ['3530111333300000', noCard, noCard],
  [`${visa}1`, undefined, 'Card number must be 16 digits'],
  ['************1111', undefined, noCard],
  ['', 'This field is required', 'This field is required'],
])('the card number %s: %s, and as that of a new card: %s', async (number, message, messageOfNew) => {
  expect(await judge(regexSchemaPresets().creditCardNumber(visa), number)).toBe(message);
  expect(await judge(cardSchemaPresets().creditCardNumber, number)).toBe(messageOfNew);
});

test.each([
  [visa, '123', undefined],
  [amex, '123', 'Security code must be 4 digits'],
  ['', '', 'Security code must be 3 digits'],
])('for the card %s, the security code "%s": %s', async (cardNumber, code, message) => {
  expect(await judge(cardSchemaPresets().cvv, code, { cardNumber })).toBe(message);
});
