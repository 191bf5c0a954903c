import { type ListItem, ListPicker } from '@platform/list-picker';
import { assetsImages } from '@src/theme';
import { useEffect, useEffectEvent, useState } from 'react';
import { Image, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { FieldFrame, type FieldFrameProps, fieldText } from './FieldFrame';

interface FormPickerProps extends FieldFrameProps {
  items: readonly ListItem[];
  selectedValue?: string;
  formFieldName: string;
  setFormikField?: (name: string, value: string) => unknown;
  onChange?: (value: string) => void;
  /** Shuts the list after a choice, where it stays open for another. */
  toggleAfterChange?: boolean;
  toggleContainerStyles?: StyleProp<ViewStyle>;
  selectedValueStyles?: StyleProp<TextStyle>;
}

const nothingChosen: ListItem = { label: '', value: '' };

/** A field with a list to choose from. */
export function FormPicker({
  items,
  selectedValue = '',
  formFieldName,
  setFormikField,
  onChange,
  toggleAfterChange = false,
  toggleContainerStyles,
  selectedValueStyles,
  ...frame
}: FormPickerProps) {
  const [isActive, setActive] = useState(false);
  const selected = items.find(({ value }) => value === selectedValue);

  // Where there is nothing to choose, the form has its value at once.
  const onlyValue = items.length === 1 ? items[0]?.value : undefined;
  const takeOnlyValue = useEffectEvent(() => setFormikField?.(formFieldName, onlyValue ?? ''));
  useEffect(() => {
    if (onlyValue !== undefined) takeOnlyValue();
  }, [onlyValue]);

  const choose = (value: string) => {
    setFormikField?.(formFieldName, value);
    onChange?.(value);
  };
  return (
    <FieldFrame {...frame} isActive={isActive} boxStyle={toggleContainerStyles}>
      {(description) => (
        <ListPicker
          {...description}
          // Without an entry for it, the first of the list would count as chosen and couldn't be any more.
          items={selected ? items : [nothingChosen, ...items]}
          selectedValue={selected?.value ?? ''}
          closesAfterChoice={toggleAfterChange}
          onChange={choose}
          onActiveChange={setActive}
        >
          <View style={styles.choice}>
            <Text style={[fieldText, styles.label, selectedValueStyles]}>{selected?.label}</Text>
            <Image source={assetsImages.arrowDown} />
          </View>
        </ListPicker>
      )}
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  choice: { flexDirection: 'row', alignItems: 'center', minHeight: 53, paddingRight: 20 },
  label: { flex: 1 },
});
