/*
 * Wraps the shared text input with a button that switches between hidden and readable text.
 */
import { keys, TLi18n } from '@src/i18n';
import { FormTextInput } from '@src/widgets/forms/FormTextInput';
import { type ComponentProps, useState } from 'react';

const { show, hide } = keys.joinNowForm;

/** A required field for a password, which the shopper can have shown. */
export function PasswordField(props: ComponentProps<typeof FormTextInput>) {
  // Each field has its own state, so showing one password leaves the confirmation hidden. The
  // caller's props come last and can replace these defaults.
  const [isHidden, setHidden] = useState(true);
  return (
    <FormTextInput
      required
      autoCapitalize="none"
      secureTextEntry={isHidden}
      innerButton
      innerButtonText={TLi18n.string(isHidden ? show : hide)}
      innerButtonPress={() => setHidden(!isHidden)}
      {...props}
    />
  );
}
