import { keys, TLi18n } from '@src/i18n';
import { FormTextInput } from '@src/widgets/forms/FormTextInput';
import type { ComponentProps } from 'react';

/** The field for the address by which the shop knows a customer. */
export const EmailField = (props: ComponentProps<typeof FormTextInput>) => (
  <FormTextInput
    title={TLi18n.string(keys.signInSection.emailAddress)}
    required
    keyboardType="email-address"
    autoCapitalize="none"
    autoComplete="email"
    {...props}
  />
);
