/*
 * Asks for an address and has the reset link sent to it. Submitting goes through useForm, which
 * checks the address against the schema, then to forgotPassword, and on success the address is
 * handed to the parent through onSent. A failure stays on this step and is shown in a notification
 * above the form until it is closed or the form is sent again.
 */
import { logError } from '@src/common/log-error';
import { keys, TLi18n } from '@src/i18n';
import { forgotPassword } from '@src/store/account/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { BrandText } from '@src/widgets/BrandText';
import { CTAButton } from '@src/widgets/buttons/CTAButton';
import { useFormInputs } from '@src/widgets/forms/form-focus';
import { defineSchema, emailRequirements } from '@src/widgets/forms/rules';
import { useForm } from '@src/widgets/forms/use-form';
import { Notification, NotificationType } from '@src/widgets/sheets/Notification';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { EmailField } from './EmailField';
import { FormColumn } from './FormColumn';

const { resetPasswordSection } = keys;
const text = TLi18n.string;

const schema = defineSchema({ email: emailRequirements });

interface ResetPasswordEnterEmailProps {
  /** The address that got a link before. */
  userEmail: string;
  onSent: (email: string) => void;
}

/** Has a link sent by which a customer can choose a new password. */
export function ResetPasswordEnterEmail({ userEmail, onSent }: ResetPasswordEnterEmailProps) {
  const { dispatch } = useAppStore();
  const [errorMsg, setErrorMsg] = useState<string>();
  const hideError = () => setErrorMsg(undefined);
  const inputs = useFormInputs('email');
  // Coming back from the step that follows, the customer finds the address they sent and can
  // correct it.
  const form = useForm({
    initialValues: { email: userEmail },
    schema,
    onSubmit: async ({ email }) => {
      // An error of the last attempt would otherwise stand there while the new one is under way.
      hideError();
      try {
        await forgotPassword(dispatch, email);
        onSent(email);
      } catch (reason) {
        // The translated text steps in only when the reason is null or undefined. An Error with
        // the message 'timeout' gives 'ERROR: Error: timeout'.
        const message = `ERROR: ${reason ?? text(resetPasswordSection.error)}`;
        logError(message);
        setErrorMsg(message);
      }
    },
  });
  return (
    <>
      {errorMsg && (
        <Notification type={NotificationType.ERROR} isTimer showCloseIcon onCloseHandler={hideError}>
          {errorMsg}
        </Notification>
      )}
      <FormColumn isBusy={form.isSubmitting} onSubmit={form.submitForm}>
        <BrandText style={styles.text}>{text(resetPasswordSection.enterYourEmail)}</BrandText>
        <EmailField {...form.textInput('email')} inputs={inputs} isClearable returnKeyType="done" />
        <CTAButton
          text={text(resetPasswordSection.submit)}
          forceLoading={form.isSubmitting}
          handleOnPress={form.submitForm}
        />
      </FormColumn>
    </>
  );
}

const styles = StyleSheet.create({ text: { marginBottom: 28, fontSize: 15, lineHeight: 21 } });
