import { type ModalService, useModals } from '@framework/app-shell/modals';

/** Opens a modal over the page. Another app may have a service that can't. */
export function useShowModal(): ModalService['showModal'] | undefined {
  const { showModal }: Partial<ModalService> = useModals();
  return showModal;
}
