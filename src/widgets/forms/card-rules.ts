import { removeWhitespaces } from '@src/common/formatters';
import { keys, TLi18n } from '@src/i18n';
import { string } from 'yup';
import { getCardInfo, isAcceptedCard } from './cards';
import { regexSchemaPresets, requiredText } from './rules';

const { errors } = keys;
const text = TLi18n.string;

/** The rules for a new card: number and security code have the length of the brand. */
export const cardSchemaPresets = () => ({
  expDate: regexSchemaPresets().expDate,
  creditCardNumber: requiredText()
    .test('brand', text(errors.invalidCcNumber), isAcceptedCard)
    .test('length', (number, { createError }) => {
      const length = getCardInfo(number)?.lengths[0] ?? 16;
      const message = text(errors.shortCcNumber, { value: length });
      return removeWhitespaces(number).length === length || createError({ message });
    }),
  /** Beside a field `cardNumber`. */
  cvv: string()
    .trim()
    .test('size', (code = '', { parent, createError }) => {
      const size = getCardInfo(parent.cardNumber)?.code.size ?? 3;
      const message = text(errors.invalidCcSecuritySize, { value: size });
      return code.length === size || createError({ message });
    }),
});
