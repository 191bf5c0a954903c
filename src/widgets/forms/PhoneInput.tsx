import { joinPhoneNumber, maskPhoneNumber } from '@src/common/formatters';
import { type ComponentProps, useState } from 'react';
import { FormTextInput } from './FormTextInput';

type PhoneInputProps = Omit<ComponentProps<typeof FormTextInput>, 'onFocus' | 'onBlur'>;

/** A field for a phone number, which is hidden once the shopper has left it. */
export function PhoneInput({ value = '', maxLength, setFormikField, ...props }: PhoneInputProps) {
  const [isHidden, setHidden] = useState(false);
  // The field itself would count blanks as well, and cut off digits.
  const limit = (typed: string) => (maxLength ? joinPhoneNumber(typed).slice(0, maxLength) : typed);
  return (
    <FormTextInput
      // The whole number begins with the code of its country, which the forms don't take. iPhones know no other.
      autoComplete="tel-national"
      textContentType="telephoneNumber"
      keyboardType="phone-pad"
      // The hidden number takes its selection along, and what is typed would come behind the real one.
      selectTextOnFocus
      {...props}
      setFormikField={(name, typed) => setFormikField?.(name, limit(typed))}
      value={isHidden ? maskPhoneNumber(value) : value}
      onFocus={() => setHidden(false)}
      onBlur={() => setHidden(true)}
    />
  );
}
