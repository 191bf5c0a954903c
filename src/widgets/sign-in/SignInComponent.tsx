/*
 * Signs a customer in with address and password. The form checks both against the schema and then
 * calls login; a refusal is shown and leaves the entries as they are, while success takes down the
 * last refusal, resets the form and tells the parent. The ways to a new password, a new account or
 * out of here are left to callbacks. On iOS an address caught from a stored password is put into
 * the visible field.
 */
import { noop } from '@src/common/views';
import { keys, TLi18n } from '@src/i18n';
import { login } from '@src/store/account/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { useFormInputs } from '@src/widgets/forms/form-focus';
import { defineSchema, emailRequirements, requiredText } from '@src/widgets/forms/rules';
import { useForm } from '@src/widgets/forms/use-form';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { EmailField } from './EmailField';
import { FormColumn } from './FormColumn';
import { PasswordField } from './PasswordField';
import { refusalText } from './refusal-text';
import { StoredEmailCatcher } from './StoredEmailCatcher';

const { errors, general, signInSection } = keys;
const text = TLi18n.string;

const schema = defineSchema({
  email: emailRequirements,
  password: requiredText(text(signInSection.passwordRequired)),
});

interface SignInComponentProps {
  onLoginSuccess?: () => void;
  onForgotPassword: () => void;
  onJoinNowPress: () => void;
  onCancel?: () => void;
}

export function SignInComponent({
  onLoginSuccess,
  onForgotPassword,
  onJoinNowPress,
  onCancel,
}: SignInComponentProps) {
  const { dispatch } = useAppStore();
  const inputs = useFormInputs('email', 'password');
  // Holds the function that takes down the last failure. It is a ref because it must outlast
  // renders but changes nothing that is drawn; until something has failed it does nothing.
  const hideFailure = useRef(noop);
  const form = useForm({
    initialValues: { email: '', password: '' },
    schema,
    onSubmit: async ({ email, password }) => {
      try {
        await login(dispatch, email, password);
        // A refusal from an earlier attempt may still be in sight and no longer holds.
        hideFailure.current();
      } catch (reason) {
        hideFailure.current = showFailure(refusalText(reason, text(errors.invalidCredentials)));
        // Skips the reset and the callback below, so the customer can correct what they typed.
        return;
      }
      // The screen may stay, and must not show the password to whoever comes next.
      form.resetForm();
      // Comes after the reset, since the parent may close the modal here. Where no callback is
      // given, the emptied form is all that happens in this component.
      onLoginSuccess?.();
    },
  });
  // Leaving either field marks the other as touched, so one that was passed over is judged too.
  // Entering the password field takes its mark away, so no complaint about it shows while it is
  // being typed. The button that shows the password is there only when something has been entered.
  return (
    <FormColumn isBusy={form.isSubmitting} onSubmit={form.submitForm}>
      <EmailField
        {...form.textInput('email')}
        formikValidateOnChange={false}
        inputs={inputs}
        isClearable
        returnKeyType="next"
        onBlur={() => form.setFieldTouched('password')}
      />
      <StoredEmailCatcher onCatch={(email) => form.setFieldValue('email', email)} />
      <PasswordField
        {...form.textInput('password')}
        formikValidateOnChange={false}
        inputs={inputs}
        title={text(signInSection.password)}
        isClearable
        innerButton={form.values.password !== ''}
        autoComplete="current-password"
        returnKeyType="done"
        onFocus={() => form.setFieldTouched('password', false)}
        onBlur={() => form.setFieldTouched('email')}
      />
      <CTAButton
        type={CTAButtonTypes.underline}
        text={text(signInSection.forgotPassword)}
        style={styles.forgotPassword}
        handleOnPress={onForgotPassword}
      />
      <CTAButton
        text={text(signInSection.logIn)}
        forceLoading={form.isSubmitting}
        handleOnPress={form.submitForm}
      />
      {onCancel && (
        <CTAButton
          type={CTAButtonTypes.secondary}
          text={text(general.cancel)}
          style={styles.cancel}
          handleOnPress={onCancel}
        />
      )}
      <CTAButton
        type={CTAButtonTypes.underline}
        text={text(signInSection.createAccount)}
        handleOnPress={onJoinNowPress}
      />
    </FormColumn>
  );
}

/**
 * The column sets no gap between its children, so these two margins adjust the spacing of single
 * buttons.
 */
const styles = StyleSheet.create({
  // Close below the field, whose own margin is for the next one.
  forgotPassword: { marginTop: -20 },
  cancel: { marginTop: 16 },
});
