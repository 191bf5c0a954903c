import { keys, TLi18n } from '@src/i18n';
import { makeDeleteSheet } from '@src/widgets/sheets/make-delete-sheet';

const texts = keys.addressBookComponent;

/** Asks before a saved address is deleted. */
export const AddressConfirmHalfModal = makeDeleteSheet({
  title: TLi18n.string(texts.modalHalfTitle),
  description: TLi18n.string(texts.modalHalfInfo),
  accept: TLi18n.string(texts.deleteAddressAgreed),
  reject: TLi18n.string(texts.deleteAddressDisagree),
});
