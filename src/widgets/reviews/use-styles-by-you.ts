import { useModals } from '@framework/app-shell/modals';
import { keys, TLi18n } from '@src/i18n';
import { upcomingModal } from '@src/widgets/upcoming-modal';

const StyledByYou = upcomingModal<void>(TLi18n.string(keys.stylesByYou.uploadYourLook));

/** Lets a customer add a photo of how they wear a product. Closing the modal rejects. */
export function useStylesByYou() {
  const { showModal } = useModals();
  return { showModal: (): Promise<void> => showModal(StyledByYou) };
}
