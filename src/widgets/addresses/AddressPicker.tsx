/*
 * Joins an option list of addresses with a row for adding another. It holds no state: the selected
 * address comes in as a prop and a new choice goes out through onSelect. It is generic over the
 * address type, so the owner gets back the same kind of record it handed in. Options are compared
 * by id, which lets a reloaded copy of an address still count as the selected one.
 */
import type { CommerceAddress } from '@framework/commerce/records';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { AddRow } from '@src/widgets/choices/AddRow';
import { OptionPicker } from '@src/widgets/choices/OptionPicker';
import { addressLines } from '@src/widgets/forms/address-lines';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

interface AddressPickerProps<Address> {
  addresses: readonly Address[];
  selected?: Address;
  onSelect: (address: Address) => void;
  /** Buttons below the selected address. */
  renderActions?: (address: Address) => ReactNode;
  /** Of the row that is to bring a new address. */
  addText: string;
}

/** Addresses to choose from. The owner keeps the choice. */
export const AddressPicker = <Address extends CommerceAddress>({
  addresses,
  selected,
  onSelect,
  renderActions,
  addText,
}: AddressPickerProps<Address>) => (
  <>
    <OptionPicker
      options={addresses}
      selected={selected}
      selectedComparator={(address, other) => address.id === other.id}
      renderOptionContent={(address) =>
        addressLines(address, 'choice').map((line, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two lines may read the same
          <BrandText key={index} style={index === 0 ? styles.name : styles.line}>
            {line}
          </BrandText>
        ))
      }
      renderSelectedActions={renderActions}
      optionContainerStyle={styles.option}
      onSelect={onSelect}
    />
    <AddRow text={addText} />
  </>
);

/**
 * The name style is for the first of the address lines, the line style for the rest.
 */
const styles = StyleSheet.create({
  option: { paddingHorizontal: 20 },
  name: { marginBottom: 3, fontFamily: fonts.ghotamMedium, fontSize: 14 },
  line: { color: palette.textSecondary, fontSize: 14, lineHeight: 20 },
});
