import { type ModalService, useModals } from '@framework/app-shell/modals';
import { keys, TLi18n } from '@src/i18n';
import { upcomingModal } from '@src/widgets/upcoming-modal';

export interface SignInModalResult {
  /** The shopper wants a new account instead. */
  joinNowIsPressed: boolean;
}

export interface JoinModalResult {
  loggedIn?: boolean;
  /** The shopper has an account already. */
  logInIsPressed?: boolean;
}

const SignIn = upcomingModal<SignInModalResult>(TLi18n.string(keys.signInSection.signIn));
const JoinModal = upcomingModal<JoinModalResult>(TLi18n.string(keys.screenTitles.createAccount));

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
