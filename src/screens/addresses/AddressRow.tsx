import type { CommerceCustomerAddress } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { ButtonSmall } from '@src/widgets/buttons/ButtonSmall';
import { addressLines } from '@src/widgets/forms/address-lines';
import { Icon } from '@src/widgets/Icon';
import { StyleSheet, View } from 'react-native';

interface AddressRowProps {
  address: CommerceCustomerAddress;
  /** The shop is changing or deleting it. */
  isBusy: boolean;
  onEdit: () => void;
  onDelete: () => void;
  onSetPrimary: () => void;
}

const texts = keys.addressBookComponent;

/** A saved address with what can be done to it. */
export const AddressRow = ({ address, isBusy, onEdit, onDelete, onSetPrimary }: AddressRowProps) => (
  <View role="group" aria-label={address.id} style={styles.row}>
    {address.preferred && (
      <View style={styles.mark}>
        <Icon icon="star" size={14} />
        <BrandText style={styles.markText}>{TLi18n.string(texts.preferred)}</BrandText>
      </View>
    )}
    <BrandText style={styles.name}>{address.id}</BrandText>
    <BrandText style={styles.lines}>{addressLines(address, 'place').join('\n')}</BrandText>
    <View style={styles.buttons}>
      <ButtonSmall
        text={TLi18n.string(texts.btnEdit)}
        styleContainer={styles.filled}
        styleText={[styles.label, styles.filledLabel]}
        onPress={onEdit}
      />
      <ButtonSmall
        text={TLi18n.string(texts.btnDelete)}
        loading={isBusy}
        styleContainer={styles.outlined}
        styleText={styles.label}
        onPress={onDelete}
      />
      {!address.preferred && (
        <View style={styles.choice}>
          <Icon icon="starEmpty" size={14} />
          <ButtonSmall
            text={TLi18n.string(texts.setAsPrimary)}
            loading={isBusy}
            styleContainer={styles.bare}
            styleText={styles.label}
            onPress={onSetPrimary}
          />
        </View>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    paddingVertical: 24,
    borderBottomWidth: 1,
    borderBottomColor: palette.separatorPrimary,
  },
  mark: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 8 },
  markText: { fontSize: 12, textTransform: 'uppercase' },
  name: { marginBottom: 2, fontFamily: fonts.ghotamBold, fontSize: 15, lineHeight: 22 },
  lines: { fontSize: 14, lineHeight: 21, textTransform: 'capitalize' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, marginTop: 16 },
  label: { fontFamily: fonts.bebasNeue, letterSpacing: 1, textTransform: 'uppercase' },
  filled: { backgroundColor: palette.buttonPrimary },
  filledLabel: { color: palette.textButtonLabelPrimary },
  outlined: {
    borderWidth: 1,
    borderColor: palette.buttonBorderSecondary,
    backgroundColor: palette.buttonSecondary,
  },
  choice: { flexDirection: 'row', alignItems: 'center' },
  bare: { paddingHorizontal: 6, backgroundColor: 'transparent' },
});
