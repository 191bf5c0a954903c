import { chosenState } from '@framework/components/chosen-state';
import { palette } from '@src/theme';
import { Touchable } from '@src/widgets/buttons/Touchable';
import isEqual from 'fast-deep-equal';
import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RadioButton } from './RadioButton';

interface OptionPickerProps<Option> {
  options?: readonly Option[];
  selected?: Option;
  /** Tells which option is the selected one; without it, the one with the same content. */
  selectedComparator?: (option: Option, selected: Option) => boolean;
  renderOptionContent?: (option: Option) => ReactNode;
  /** Buttons below the selected option: what takes presses itself can't stand in its row. */
  renderSelectedActions?: (option: Option) => ReactNode;
  /** Draws a whole option, which then takes its presses itself. */
  renderOption?: (option: Option, index: number, options: readonly Option[]) => ReactNode;
  onSelect?: (option: Option) => void;
  containerStyle?: StyleProp<ViewStyle>;
  optionContainerStyle?: StyleProp<ViewStyle>;
}

/** Options one under the other, each with a radio mark. The owner keeps the choice. */
export function OptionPicker<Option>({
  options = [],
  selected,
  selectedComparator = isEqual,
  renderOptionContent,
  renderSelectedActions,
  renderOption,
  onSelect,
  containerStyle,
  optionContainerStyle,
}: OptionPickerProps<Option>) {
  const drawOption = (option: Option) => {
    const isActive = selected !== undefined && selectedComparator(option, selected);
    return (
      <View style={[styles.option, optionContainerStyle]}>
        <Touchable {...chosenState(isActive)} style={styles.row} onPress={() => onSelect?.(option)}>
          <View style={styles.content}>{renderOptionContent?.(option)}</View>
          <RadioButton active={isActive} />
        </Touchable>
        {isActive && renderSelectedActions && (
          <View style={styles.actions}>{renderSelectedActions(option)}</View>
        )}
      </View>
    );
  };
  return (
    <View style={[styles.list, containerStyle]}>
      {options.map((option, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: options may have nothing to tell them apart by
        <Fragment key={index}>{(renderOption ?? drawOption)(option, index, options)}</Fragment>
      ))}
    </View>
  );
}

const separator = palette.separatorPrimary;

const styles = StyleSheet.create({
  list: { borderTopWidth: 1, borderTopColor: separator },
  option: { padding: 18, borderBottomWidth: 1, borderBottomColor: separator },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  content: { flex: 1 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: 14, marginTop: 20 },
});
