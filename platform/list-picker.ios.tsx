import { Picker } from '@react-native-picker/picker';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { ListPickerProps } from './list-picker';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./list-picker'), typeof import('./list-picker.ios')>;

/** A wheel, which comes below the choice at a press on it and goes at the next. */
export function ListPicker({
  items,
  selectedValue,
  onChange,
  onActiveChange,
  closesAfterChoice,
  children,
  ...description
}: ListPickerProps) {
  const [isOpen, setOpen] = useState(false);
  const show = (open: boolean) => {
    setOpen(open);
    onActiveChange(open);
  };
  const choose = (value: string) => {
    onChange(value);
    if (closesAfterChoice) show(false);
  };
  return (
    <View style={styles.field}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        aria-valuetext={items.find(({ value }) => value === selectedValue)?.label}
        {...description}
        onPress={() => show(!isOpen)}
      >
        {children}
      </Pressable>
      {isOpen && (
        <Picker selectedValue={selectedValue} onValueChange={choose}>
          {items.map((item) => (
            <Picker.Item key={item.value} {...item} />
          ))}
        </Picker>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ field: { flex: 1 } });
