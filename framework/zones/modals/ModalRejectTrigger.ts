import { ModalReject } from '@framework/app-shell/modals';
import { useActionCreator } from '@framework/cellary';
import { trigger } from '@framework/zones/trigger';

/** Closes the modal around it without an answer. */
export const ModalRejectTrigger = trigger({}, () => useActionCreator(ModalReject));
