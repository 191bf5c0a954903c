import { type ModalService, makeModal, useModals } from '@framework/app-shell/modals';
import { keys, TLi18n } from '@src/i18n';
import { palette, textStyles } from '@src/theme';
import { ModalHeader } from '@src/widgets/frame/ModalHeader';
import { StyleSheet, Text } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

export interface SignInModalResult {
  /** The shopper wants a new account instead. */
  joinNowIsPressed: boolean;
}

export interface JoinModalResult {
  loggedIn?: boolean;
  /** The shopper has an account already. */
  logInIsPressed?: boolean;
}

/** Holds the place of a modal that is still to be built: it can only be closed. */
const upcoming = <Result,>(title: string) =>
  makeModal<object, Result>(({ reject }) => (
    <SafeAreaView style={styles.page}>
      <ModalHeader title={title} onClose={reject} />
      <Text style={[textStyles.common, styles.text]}>This page is still to be built.</Text>
    </SafeAreaView>
  ));

const SignIn = upcoming<SignInModalResult>(TLi18n.string(keys.signInSection.signIn));
const JoinModal = upcoming<JoinModalResult>(TLi18n.string(keys.screenTitles.createAccount));

/** Signs a shopper in where they need it. Closing the modal rejects. */
export function useSignIn(modalService?: ModalService) {
  const own = useModals();
  const { showModal } = modalService ?? own;
  return { showModal: (_isWishList = false): Promise<SignInModalResult> => showModal(SignIn) };
}

/** Makes an account for a shopper. Closing the modal rejects. */
export function useJoin(modalService?: ModalService) {
  const own = useModals();
  const { showModal } = modalService ?? own;
  return { showModal: (): Promise<JoinModalResult> => showModal(JoinModal) };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.systemBackgroundPrimary },
  text: { margin: 20, textAlign: 'center' },
});
