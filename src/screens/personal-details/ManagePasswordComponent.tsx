/*
 * Changes the password of a signed-in customer, who has to give the current one as well. A submit
 * clears the last failure and awaits the update; a failure appears in a notification above the
 * form, while success closes the screen to the account details and then shows a toast. The
 * repeated password is judged only once there is a new one to compare it with: leaving either of
 * these two fields marks `confirm` as touched, or as untouched while the new password is empty.
 */
import { accountPaths } from '@src/common/paths';
import { keys, TLi18n } from '@src/i18n';
import { updatePassword } from '@src/store/account/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { useFormInputs } from '@src/widgets/forms/form-focus';
import { defineSchema, regexSchemaPresets, requiredText } from '@src/widgets/forms/rules';
import { useForm } from '@src/widgets/forms/use-form';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { useOwnScreen } from '@src/widgets/frame/use-own-screen';
import { Notification, NotificationType } from '@src/widgets/sheets/Notification';
import { Toast, toastMessage } from '@src/widgets/sheets/toast';
import { FormColumn } from '@src/widgets/sign-in/FormColumn';
import { PasswordAcceptance } from '@src/widgets/sign-in/PasswordAcceptance';
import { PasswordField } from '@src/widgets/sign-in/PasswordField';
import { refusalText } from '@src/widgets/sign-in/refusal-text';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SaveButton } from './SaveButton';

const text = TLi18n.string;
const { errors, managePassword } = keys;

const { createAccountPassword, confirm } = regexSchemaPresets();
/**
 * The current password only has to be present, since the rules for new passwords need not fit an
 * older one.
 */
const schema = defineSchema({
  currentPassword: requiredText(text(errors.requiredCurrentPassword)),
  password: createAccountPassword,
  confirm,
});

/**
 * Shown through Toast and not in this component's own tree, because the screen has been closed by
 * then.
 */
const tellSuccess = () =>
  Toast.show(() =>
    toastMessage({ message: text(managePassword.success), showClose: false, messageStyle: styles.success }),
  );

/** Gives a customer a new password. */
export function ManagePasswordComponent() {
  const { dispatch } = useAppStore();
  const { closeTo } = useOwnScreen();
  // Undefined means that no notification is shown. The timer or the close icon of the notification
  // leads back to that through `hideFailure`.
  const [failure, setFailure] = useState<string>();
  const hideFailure = () => setFailure(undefined);
  const inputs = useFormInputs('currentPassword', 'password', 'confirm');
  const form = useForm({
    initialValues: { currentPassword: '', password: '', confirm: '' },
    validateOnMount: true,
    schema,
    // `confirm` serves validation alone and is not sent.
    onSubmit: async ({ currentPassword, password }) => {
      // An earlier failure must not stand over a new attempt.
      hideFailure();
      let isChanged: boolean;
      try {
        isChanged = await updatePassword(dispatch, currentPassword, password);
      } catch (reason) {
        // An update can fail in two ways. A thrown reason is turned into words by `refusalText`,
        // with the text about the current password at hand; a plain false, below, gets the generic
        // text. Both return early, so the screen stays open with its entries.
        return setFailure(refusalText(reason, text(errors.correctCurrentPassword)));
      }
      if (!isChanged) return setFailure(text(errors.generic));
      // Awaited, so that the toast comes up over the details page and not over a screen that is
      // closing.
      await closeTo(accountPaths.details);
      tellSuccess();
    },
  });
  /** Without a new password there is nothing to repeat yet. */
  const judgeConfirmation = () => form.setFieldTouched('confirm', form.values.password !== '');
  return (
    <ScreenWrapper
      scroll
      fixedComponentTop={
        failure && (
          <Notification type={NotificationType.ERROR} isTimer showCloseIcon onCloseHandler={hideFailure}>
            {failure}
          </Notification>
        )
      }
    >
      <FormColumn isBusy={form.isSubmitting} onSubmit={form.submitForm}>
        <PasswordField
          {...form.textInput('currentPassword')}
          inputs={inputs}
          textInputContainerStyles={styles.box}
          title={text(managePassword.currentPassword)}
          autoComplete="current-password"
        />
        <PasswordField
          {...form.textInput('password')}
          inputs={inputs}
          textInputContainerStyles={styles.box}
          title={text(managePassword.newPassword)}
          autoComplete="new-password"
          onBlur={judgeConfirmation}
        />
        <PasswordAcceptance password={form.values.password} />
        <PasswordField
          {...form.textInput('confirm')}
          inputs={inputs}
          textInputContainerStyles={styles.box}
          title={text(managePassword.confirmNewPassword)}
          autoComplete="new-password"
          onBlur={judgeConfirmation}
          onSubmitEditing={form.submitForm}
        />
        <SaveButton form={form} style={styles.button} />
      </FormColumn>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: 6 },
  // At the end of the screen, however high that is.
  button: { marginTop: 'auto' },
  success: { textAlign: 'center' },
});
