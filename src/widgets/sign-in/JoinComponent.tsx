/*
 * Takes a guest from filled-in entries to an account. Stored entries come first: readEntries turns
 * them into the form's initial values, and writeEntries stores them again when JoinForm reports a
 * change. On submit, JoinForm calls create, which makes the account, clears the store, shows a
 * toast and then calls one of the two callbacks.
 */
import { AsyncStorageKeys } from '@src/common/device-entries';
import { keys, TLi18n } from '@src/i18n';
import { createAccount } from '@src/store/account/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { Toast, toastMessage } from '@src/widgets/sheets/toast';
import { JoinForm } from './JoinForm';
import { type JoinNowFormValues, readEntries, writeEntries } from './join-entries';
import { refusalText } from './refusal-text';
import { useAsyncStorageValue } from './use-async-storage-value';

const text = TLi18n.string;

interface JoinComponentProps {
  onAccountCreationSuccess: () => void;
  /** Also called when there is an account now, but the sign-in to it hasn't worked. */
  onLogInPress: () => void;
}

/** Makes an account for a guest. What they have filled in is still there when they come back later. */
export function JoinComponent({ onAccountCreationSuccess, onLogInPress }: JoinComponentProps) {
  const { dispatch } = useAppStore();
  const { asyncStorageData, updateAsyncStorageData } = useAsyncStorageValue(
    AsyncStorageKeys.PreviousJoinNowFormState,
  );
  const create = async (values: JoinNowFormValues) => {
    // Declared outside the try, so that only a failure of createAccount is told as a refusal.
    let isSignedIn: boolean;
    try {
      isSignedIn = await createAccount(dispatch, values);
    } catch (reason) {
      showFailure(refusalText(reason, text(keys.errors.accountInUse)));
      // False makes JoinForm keep its entries, so the guest can correct them and send again.
      return false;
    }
    await updateAsyncStorageData('');
    const message = text(keys.joinNowForm.registrationSuccessMessage);
    Toast.show((onClose) => toastMessage({ type: 'SUCCESS', message, onClose }));
    if (isSignedIn) onAccountCreationSuccess();
    else onLogInPress();
    return true;
  };
  // JoinForm wants its initial values when it mounts, so it waits for the stored ones.
  if (asyncStorageData === undefined) return null;
  return (
    <JoinForm
      initialValues={readEntries(asyncStorageData)}
      onChange={(values) => updateAsyncStorageData(writeEntries(values))}
      createAccount={create}
      onLogInPress={onLogInPress}
    />
  );
}
