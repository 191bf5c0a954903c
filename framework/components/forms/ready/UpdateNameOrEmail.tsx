/*
 * Sets up AccountForm with the fields of personFields and a single password, which has to pass as
 * well before the changes are submitted.
 */
import { useEdition } from '@framework/components/edition';
import { passwordIn } from '@framework/components/forms/field-kinds';
import { AccountForm, type AccountFormProps } from './AccountForm';
import { accountLook } from './account-look';
import { personFields } from './person-fields';

export function UpdateNameOrEmail({ fieldsStyleConfig, ...form }: AccountFormProps) {
  const { i18n, keys } = useEdition();
  const { form: texts, actions } = keys.tessel.updateNameOrEmail;
  // The text for `invalid` serves as the one for a missing password: nothing typed gives 'Password
  // is missing or invalid', while 'secre' is too short.
  const { tooShort, invalid: missing } = texts.password.error;
  const text = i18n.string;
  return (
    <AccountForm
      {...form}
      {...accountLook(fieldsStyleConfig)}
      name="UpdateNameOrEmail"
      fields={{
        ...personFields(text, texts),
        password: { type: passwordIn(text, { tooShort, missing }), label: text(texts.password.label) },
      }}
      submitText={text(actions.submit.actionBtn)}
    />
  );
}
