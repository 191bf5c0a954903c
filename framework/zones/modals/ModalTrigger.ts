import type { Modal } from '@framework/app-shell/modals';
import { useRouteData } from '@framework/app-shell/router';
import { textBinding } from '@framework/data-binding/bindings';
import { trigger } from '@framework/zones/trigger';
import { useShowModal } from '@framework/zones/use-show-modal';

interface ModalTriggerProps {
  /** Names one of the modals that the app hands to its pages. */
  modalId?: string;
}

function useOpenModal({ modalId = '' }: ModalTriggerProps) {
  const showModal = useShowModal();
  const modals = new Map<string, unknown>(Object.entries(Object(useRouteData().modals)));
  const modal = modals.get(modalId);
  if (!showModal || typeof modal !== 'function') return undefined;
  // What the shopper answers is for whoever is asked to do something with it. This only opens.
  return () => void showModal(modal as Modal<object, unknown>).catch(() => {});
}

export const ModalTrigger = trigger({ modalId: textBinding }, useOpenModal);
