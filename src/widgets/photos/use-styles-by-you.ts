import { useModals } from '@framework/app-shell/modals';
import { loadModal } from '@src/widgets/sheets/load-modal';

/** Lets a shopper send photos of how they wear our clothes. Closing the modal rejects. */
export function useStylesByYou() {
  const { showModal } = useModals();
  return {
    showModal: async (): Promise<void> => {
      const { StyledByYouModal } = await loadModal(import('./StyledByYouModal'));
      return showModal(StyledByYouModal);
    },
  };
}
