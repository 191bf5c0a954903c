import { type ModalService, useModals } from '@framework/app-shell/modals';
import { loadModal } from '@src/widgets/sheets/load-modal';
import type { JoinModalResult } from './JoinModal';
import type { SignInModalResult } from './SignIn';

/** Signs a shopper in where they need it. Closing the modal rejects. */
export function useSignIn(modalService?: ModalService) {
  const own = useModals();
  const { showModal } = modalService ?? own;
  return {
    showModal: async (isWishList = false): Promise<SignInModalResult> => {
      const { SignIn } = await loadModal(import('./SignIn'));
      return showModal(SignIn, { isWishList });
    },
  };
}

/** Makes an account for a shopper. Closing the modal rejects. */
export function useJoin(modalService?: ModalService) {
  const own = useModals();
  const { showModal } = modalService ?? own;
  return {
    showModal: async (): Promise<JoinModalResult> => {
      const { JoinModal } = await loadModal(import('./JoinModal'));
      return showModal(JoinModal);
    },
  };
}
