/*
 * Sets up AccountForm with the fields `emailAddress` and `password` and takes its texts straight
 * from the app's translations, not from an edition. Both kinds are copies of shared ones with one
 * property changed, so the other forms don't notice.
 */
import { FormLabelPosition, type FormProps } from '@framework/components/forms/Form';
import { fieldKinds } from '@framework/components/forms/field-kinds';
import { TLi18n, translationKeys } from '@framework/i18n';
import type { StyleProp, ViewStyle } from 'react-native';
import { AccountForm, type AccountFormProps } from './AccountForm';

interface LoginFormProps extends AccountFormProps, Pick<FormProps, 'labelPosition' | 'style'> {
  submitText?: string;
  submitButtonStyle?: StyleProp<ViewStyle>;
}

/**
 * These are keys. The texts are looked up when the form is drawn.
 */
const texts = translationKeys.tessel.loginForm;

/** Asks for an address and a password. Its owner does the signing in. */
export function LoginForm({ labelPosition = FormLabelPosition.Inline, submitText, ...form }: LoginFormProps) {
  const text = TLi18n.string;
  return (
    <AccountForm
      {...form}
      name="LoginForm"
      fields={{
        emailAddress: {
          type: {
            ...fieldKinds.email,
            // The translation brings its own space: 'ada' gives 'ada is not an valid email', while
            // an empty field gives 'Email is required'.
            message: (typed) => (typed ? typed + text(texts.emailNotValid) : text(texts.emailReq)),
          },
          label: text(texts.email),
          placeholder: text(texts.email),
          error: text(texts.emailError),
          keyboardType: 'email-address',
        },
        password: {
          type: { ...fieldKinds.text, isMasked: true },
          label: text(texts.password),
          placeholder: text(texts.password),
          error: text(texts.passwordError),
        },
      }}
      labelPosition={labelPosition}
      submitText={submitText || text(texts.submit)}
    />
  );
}
