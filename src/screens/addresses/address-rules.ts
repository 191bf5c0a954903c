import { keys, TLi18n } from '@src/i18n';
import {
  defineSchema,
  firstNameRequirements,
  lastNameRequirements,
  regexSchemaPresets,
  requiredText,
} from '@src/widgets/forms/rules';
import { string } from 'yup';

const { errors, inputTitles } = keys;
const text = TLi18n.string;

const messageFor = (title: string) => `${text(title)} ${text(errors.required)}`;

/** Blanks around it don't count. */
const required = (title: string) => requiredText(messageFor(title)).trim();

export const hasStates = (countryCode: string) => countryCode !== 'nz';

const { phone3, postalCode } = regexSchemaPresets();

export const addressSchema = defineSchema({
  id: required(inputTitles.addressName).max(50, text(errors.invalidLength, { value: 50 })),
  firstName: firstNameRequirements,
  lastName: lastNameRequirements,
  phone: phone3,
  countryCode: required(inputTitles.country),
  address1: required(inputTitles.street),
  postalCode,
  city: required(inputTitles.city),
  stateCode: string().test(
    'state',
    messageFor(inputTitles.state),
    (code, { parent }) => Boolean(code) || !hasStates(parent.countryCode),
  ),
});

/** What the lookup fills in. As long as a shopper looks for their address, these fields aren't there. */
export const placeSchema = addressSchema.pick(['postalCode', 'city', 'stateCode']);
