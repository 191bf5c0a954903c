/*
 * Lists the values of one product option in a sheet and answers with the one pressed. A press
 * resolves the modal with the whole value record, and useOutfitPiece turns the rejection of a
 * closed sheet into no change.
 */
import { makeModal } from '@framework/app-shell/modals';
import type { CommerceOption, CommerceOptionValue } from '@framework/commerce/records';
import { SelectableRow } from '@framework/commerce-widgets/filters/SelectableRow';
import { RadioMark } from '@framework/components/selector/RadioMark';
import { keys, TLi18n } from '@src/i18n';
import { fontFamily, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { ChoiceSheet } from '@src/widgets/refine/ChoiceSheet';
import { ScrollView, StyleSheet } from 'react-native';

interface OptionQuestion {
  title: string;
  option: CommerceOption;
  /**
   * Compared by its value and not as an object, so it may come from another record of the option.
   * Without it no row is selected.
   */
  chosen?: CommerceOptionValue;
}

/** Asks for a colour or a size. Closing it rejects. */
export const OptionList = makeModal<OptionQuestion, CommerceOptionValue>(
  ({ title, option, chosen, resolve, reject }) => {
    // Gives a function that draws the mark, or undefined for options other than colour. An
    // available size thus passes undefined for both marks, while a sold-out value passes SoldOut
    // as its unchecked mark whatever the option is.
    const colorMark = (active: boolean) =>
      option.id === 'color' ? () => <RadioMark active={active} /> : undefined;
    return (
      <ChoiceSheet title={title} onClose={reject}>
        <ScrollView>
          {option.values.map((value) => (
            <SelectableRow
              key={value.value}
              title={value.name}
              selected={value.value === chosen?.value}
              disabled={!value.available}
              renderCheckMark={colorMark(true)}
              renderUncheckMark={value.available ? colorMark(false) : SoldOut}
              style={[styles.row, !value.available && styles.soldOutRow]}
              textStyle={[styles.text, !value.available && styles.soldOutText]}
              onPress={() => resolve(value)}
            />
          ))}
        </ScrollView>
      </ChoiceSheet>
    );
  },
);

/**
 * Declared after the modal that uses it, which works because the modal reads it only when it
 * renders, after the module has run to its end.
 */
const SoldOut = () => <BrandText>{TLi18n.string(keys.pdp.outOfStock)}</BrandText>;

const styles = StyleSheet.create({
  row: { minHeight: 64, paddingLeft: 20 },
  text: { color: palette.textPrimary, fontFamily, fontSize: 15, lineHeight: 22 },
  soldOutRow: { backgroundColor: palette.systemBackgroundSecondary },
  soldOutText: { textDecorationLine: 'line-through' },
});
