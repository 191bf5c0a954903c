import { keys, TLi18n } from '@src/i18n';
import { makeDeleteSheet } from './make-delete-sheet';

const { deleteModal } = keys.accountPayment;

/** Asks before a saved payment card is deleted. */
export const ConfirmHalfModal = makeDeleteSheet({
  title: TLi18n.string(deleteModal.title),
  description: TLi18n.string(deleteModal.description),
  accept: TLi18n.string(deleteModal.accept),
  reject: TLi18n.string(deleteModal.reject),
});
