export { ModalReject, ModalResolve } from './actions';
export { type Modal, type ModalAnswer, type ModalOptions, makeModal } from './make-modal';
export {
  MODAL_CONTEXT_TOKEN,
  ModalContext,
  ModalProvider,
  type ModalService,
  useModals,
} from './service';
