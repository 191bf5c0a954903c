import { joinPhoneNumber } from '@src/common/formatters';
import { isUsRegion, type Region } from '@src/environment/regions';
import { keys, TLi18n } from '@src/i18n';
import { type ObjectShape, object, string } from 'yup';
import { getCardInfo, isAcceptedCard, isExpiryAhead } from './cards';
import { getPostalCodeErrorMessage, postalCodeIsValid } from './postal-codes';

const { errors, inputTitles, managePassword, signInSection } = keys;
const text = TLi18n.string;

/** The rules of a form by field. A field shows the message of the first check that fails. */
export const defineSchema = <Rules extends ObjectShape>(rules: Rules) => object(rules);

const nameRequirements = (message: string) =>
  string()
    .trim()
    .max(30, text(errors.invalidLength, { value: 30 }))
    .required(message)
    .matches(/^[a-z]+$/i, message);

export const firstNameRequirements = nameRequirements(text(errors.firstNameRequired));
export const lastNameRequirements = nameRequirements(text(errors.lastNameRequired));
export const emailRequirements = string().trim().email(text(errors.email)).required(text(errors.email));

/** A password needs each of them. */
export const passwordRequirements = [
  { text: text(managePassword.instruction.oneLetter), regex: /[a-z]/i },
  { text: text(managePassword.instruction.oneNumber), regex: /\d/ },
  { text: text(managePassword.instruction.lowercase), regex: /[a-z]/ },
  { text: text(managePassword.instruction.uppercase), regex: /[A-Z]/ },
  { text: text(managePassword.instruction.characters), regex: /[a-z\d$@.!%*#?&^]{8}/i },
];

export const maxPhoneLengthByRegion: Record<Region, number> = { au: 10, nz: 15, us: 15, ca: 10 };

export const phoneIsValid = (phone = '', countryCode?: string) =>
  (countryCode === 'au' ? /^\+?\d{10}$/ : /^\+?\d{10,15}$/).test(phone);

const invalidPhone = text(errors.invalidField, { field: text(inputTitles.phoneNumber) });
const usPhone = /^\d{3}-?\d{3}-?\d{4}$/;
const otherPhone = /^\(?\d+\)?-?\s?\d+-?\s?\d+$/;

export const requiredText = (message = text(errors.requiredField)) => string().required(message);

/** The rules that forms share. Some look at another field as well: `password` or `countryCode`. */
export const regexSchemaPresets = () => ({
  createAccountPassword: requiredText(text(signInSection.passwordRequired)).test(
    'strength',
    text(errors.weakPassword),
    (password) => passwordRequirements.every(({ regex }) => regex.test(password)),
  ),
  confirm: requiredText(text(errors.confirmPassword)).test(
    'sameness',
    text(errors.otherPassword),
    (repeated, { parent }) => repeated === parent.password,
  ),
  /** Of any country: digits, and spaces between them. */
  phone: string().matches(/^\+?\d[\d ]{3,20}$/, text(errors.phone)),
  /** As it is written in the region of the app, with hyphens and, outside the US, brackets and spaces. */
  phone2: requiredText(invalidPhone).matches(isUsRegion() ? usPhone : otherPhone, invalidPhone),
  /** As many digits as numbers have in the country of `countryCode`. */
  phone3: requiredText(text(errors.phone))
    .transform(joinPhoneNumber)
    .test('length', text(errors.phone), (phone, { parent }) => phoneIsValid(phone, parent.countryCode)),
  email: emailRequirements,
  expDate: requiredText().test('date', text(errors.invalidCcExpDate), isExpiryAhead),
  cvv: requiredText().trim().matches(/^\d+$/, text(errors.invalidCcSecurity)),
  /** A masked number is that of the saved card. */
  creditCardNumber: (savedNumber?: string) =>
    requiredText()
      .test('length', (number, { createError }) => {
        const shortest = getCardInfo(number)?.lengths[0] ?? 16;
        const message = text(errors.minimalCcNumber, { value: shortest });
        return number.length >= shortest || createError({ message });
      })
      .test('brand', text(errors.invalidCcNumber), (number) =>
        isAcceptedCard(number.includes('*') ? savedNumber : number),
      ),
  month: string().matches(/^(0?[1-9]|1[0-2])$/, text(errors.monthError)),
  day: string().matches(/^(0?[1-9]|[12]\d|3[01])$/, text(errors.dayError)),
  year: string().matches(/^(19|20)\d\d$/, text(errors.yearError)),
  postalCode: string().test('length', (code, { parent: { countryCode }, createError }) => {
    const message = getPostalCodeErrorMessage(countryCode);
    return postalCodeIsValid(code, countryCode) || createError({ message });
  }),
});
