import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { makeDeleteSheet } from '@src/widgets/sheets/make-delete-sheet';
import { StyleSheet } from 'react-native';

const texts = keys.addressBookComponent;

const look = StyleSheet.create({
  sheet: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  accept: { borderColor: palette.textError },
  acceptText: { color: palette.textError },
});

/** Asks before a saved address is deleted. */
export const AddressConfirmHalfModal = makeDeleteSheet(
  {
    title: TLi18n.string(texts.modalHalfTitle),
    description: TLi18n.string(texts.modalHalfInfo),
    accept: TLi18n.string(texts.deleteAddressAgreed),
    reject: TLi18n.string(texts.deleteAddressDisagree),
  },
  look,
);
