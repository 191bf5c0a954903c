/*
 * Sets up AccountForm with the fields of personFields, then a password and its repetition. All of
 * them are submitted, `confirmPassword` too.
 */
import { useEdition } from '@framework/components/edition';
import { passwordIn, repetitionOf } from '@framework/components/forms/field-kinds';
import { AccountForm, type AccountFormProps } from './AccountForm';
import { accountLook } from './account-look';
import { personFields } from './person-fields';

export function RegistrationForm({ fieldsStyleConfig, ...form }: AccountFormProps) {
  const { i18n, keys } = useEdition();
  // The errors for passwords stand beside the form's texts, while those for name and address come
  // with the texts that personFields gets.
  const { form: texts, errors, actions } = keys.tessel.registration;
  // Handed on as a bare function, so it must work without `i18n` as its `this`.
  const text = i18n.string;
  return (
    <AccountForm
      {...form}
      {...accountLook(fieldsStyleConfig)}
      name="RegistrationForm"
      fields={{
        ...personFields(text, texts),
        password: { type: passwordIn(text, errors.password), label: text(texts.password.label) },
        confirmPassword: {
          type: repetitionOf('password', text, errors.password.mismatch),
          label: text(texts.confirmPassword.label),
        },
      }}
      submitText={text(actions.submit.actionBtn)}
    />
  );
}
