/*
 * Asks for the password and sends the deletion with it, reporting to the parent through
 * `onProgress`. A submit reports 'deleting', finds the customer's id, and calls the deletion;
 * success reports 'deleted', while a failure puts its text on the password field and reports
 * 'open' again. The parent decides what is on screen for each of these steps.
 */
import { useNavigator } from '@framework/app-shell/router';
import { keys, TLi18n } from '@src/i18n';
import { getCustomerId } from '@src/store/account/selectors';
import { deleteAccount, fetchAccount } from '@src/store/account/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { palette } from '@src/theme';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { defineSchema } from '@src/widgets/forms/rules';
import { useForm } from '@src/widgets/forms/use-form';
import { PasswordField } from '@src/widgets/sign-in/PasswordField';
import { refusalText } from '@src/widgets/sign-in/refusal-text';
import { StyleSheet } from 'react-native';
import { DeletionPage } from './DeletionPage';

const text = TLi18n.string;
const texts = keys.deleteAccount;

/** Whether the password is right is for the shop to tell. */
const schema = defineSchema({});

/**
 * 'deleting' leads to 'deleted' or back to 'open'; an empty password never leaves 'open'.
 */
export type DeletionProgress = 'open' | 'deleting' | 'deleted';

/** Has the customer confirm with the password that the account is to be deleted. */
export function DeletionForm({ onProgress }: { onProgress: (progress: DeletionProgress) => void }) {
  const navigator = useNavigator();
  const { dispatch, getState } = useAppStore();
  const form = useForm({
    initialValues: { password: '' },
    schema,
    onSubmit: async ({ password }) => {
      // The schema has no rules, so an empty entry is stopped here, before anything is reported or
      // sent.
      if (!password) return;
      // Has to come before the request: the parent must already know of the deletion when the
      // customer turns into a guest.
      onProgress('deleting');
      try {
        // The id in the store is used first; the account is fetched only when there is none.
        const customerId = getCustomerId(getState()) ?? (await fetchAccount(dispatch))?.customerId;
        await deleteAccount(dispatch, customerId ?? '', password);
      } catch (reason) {
        // A failed fetch of the account ends here too, not only a refused deletion.
        form.setFieldError('password', refusalText(reason, text(texts.invalidPassword)));
        onProgress('open');
        // Without this return, a refusal would go on to report 'deleted'.
        return;
      }
      onProgress('deleted');
    },
  });
  return (
    <DeletionPage title={text(texts.title)} description={text(texts.description)} isBusy={form.isSubmitting}>
      <PasswordField
        {...form.textInput('password')}
        title={text(texts.enterPassword)}
        // Its title has the mark already.
        required={false}
        autoComplete="current-password"
      />
      <CTAButton
        text={text(texts.confirmCta)}
        forceLoading={form.isSubmitting}
        style={styles.confirm}
        handleOnPress={form.submitForm}
      />
      <CTAButton
        type={CTAButtonTypes.secondary}
        text={text(texts.declineCta)}
        style={styles.decline}
        handleOnPress={() => navigator.pop()}
      />
    </DeletionPage>
  );
}

const styles = StyleSheet.create({
  confirm: { borderColor: palette.buttonError, backgroundColor: palette.buttonError },
  decline: { borderColor: 'transparent', backgroundColor: 'transparent' },
});
