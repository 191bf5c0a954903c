import { type ModalService, useModals } from '@framework/app-shell/modals';
import { logError } from '@src/common/log-error';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { whileBusy } from '@src/widgets/sheets/while-busy';
import type { JoinModalResult } from './JoinModal';
import type { SignInModalResult } from './SignIn';

/** Gets the code of a modal, which comes when the shopper first wants to see it. */
async function load<Code>(code: Promise<Code>): Promise<Code> {
  try {
    return await whileBusy(code);
  } catch (error) {
    logError(error);
    showFailure();
    throw error;
  }
}

/** Signs a shopper in where they need it. Closing the modal rejects. */
export function useSignIn(modalService?: ModalService) {
  const own = useModals();
  const { showModal } = modalService ?? own;
  return {
    showModal: async (isWishList = false): Promise<SignInModalResult> => {
      const { SignIn } = await load(import('./SignIn'));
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
      const { JoinModal } = await load(import('./JoinModal'));
      return showModal(JoinModal);
    },
  };
}
