/*
 * Sets up AccountForm to ask for the current password, a new one and its repetition. The owner's
 * styles are taken out of the props, so that accountLook can lay them over its own.
 */
import { useEdition } from '@framework/components/edition';
import { passwordIn, repetitionOf } from '@framework/components/forms/field-kinds';
import { AccountForm, type AccountFormProps } from './AccountForm';
import { accountLook } from './account-look';

export function ChangePassword({ fieldsStyleConfig, ...form }: AccountFormProps) {
  const { i18n, keys } = useEdition();
  // The repetition finds the other password by the name `newPassword`, so that name has to change
  // in both places.
  const { form: texts, actions } = keys.tessel.changePassword;
  const errors = texts.errors.password;
  // Passed around without its object, so it must not rely on `this`.
  const text = i18n.string;
  return (
    <AccountForm
      {...form}
      {...accountLook(fieldsStyleConfig)}
      name="ChangePasswordComponent"
      fields={{
        currentPassword: { type: passwordIn(text, errors), label: text(texts.currentPassword.label) },
        newPassword: { type: passwordIn(text, errors), label: text(texts.newPassword.label) },
        confirmPassword: {
          type: repetitionOf('newPassword', text, errors.mismatch),
          label: text(texts.confirmPassword.label),
        },
      }}
      submitText={text(actions.submit.actionBtn)}
    />
  );
}
