import { keys, TLi18n } from '@src/i18n';
import { FormTextInput } from '@src/widgets/forms/FormTextInput';
import { useState } from 'react';
import type { AddressFormState } from './use-address-form';

/** The last digits are enough to know it by. */
const mask = (phone: string) => phone.slice(0, -4).replaceAll(/\d/g, 'X') + phone.slice(-4);

/** The field for the phone number, which is covered once the shopper has left it. */
export function PhoneInput({ form }: { form: AddressFormState }) {
  const [isCovered, setCovered] = useState(false);
  const { phone } = form.values;
  return (
    <FormTextInput
      {...form.textInput('phone')}
      value={isCovered ? mask(phone) : phone}
      title={TLi18n.string(keys.inputTitles.phoneNumber)}
      required
      keyboardType="phone-pad"
      maxLength={10}
      returnKeyType="done"
      autoComplete="tel"
      // A number that is uncovered loses its selection, and what is typed would come behind it.
      selectTextOnFocus
      onFocus={() => setCovered(false)}
      onBlur={() => setCovered(true)}
    />
  );
}
