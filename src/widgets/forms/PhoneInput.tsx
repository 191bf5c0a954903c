import { maskPhoneNumber } from '@src/common/formatters';
import { type ComponentProps, useState } from 'react';
import { FormTextInput } from './FormTextInput';

type PhoneInputProps = Omit<ComponentProps<typeof FormTextInput>, 'onFocus' | 'onBlur'>;

/** A field for a phone number, which can be read only while the shopper is in it. */
export function PhoneInput({ value = '', ...props }: PhoneInputProps) {
  const [isActive, setActive] = useState(false);
  return (
    <FormTextInput
      autoComplete="tel"
      keyboardType="phone-pad"
      {...props}
      value={isActive ? value : maskPhoneNumber(value)}
      onFocus={() => setActive(true)}
      onBlur={() => setActive(false)}
    />
  );
}
