import { Picker } from '@react-native-picker/picker';
import type { ReactNode } from 'react';
import { type AccessibilityProps, StyleSheet, View } from 'react-native';

export interface ListItem {
  label: string;
  value: string;
}

export interface ListPickerProps extends AccessibilityProps {
  items: readonly ListItem[];
  selectedValue: string;
  onChange: (value: string) => void;
  /** The control has got the focus, or lost it. */
  onActiveChange: (isActive: boolean) => void;
  /** One choice shuts the list, where it would stay open for another. */
  closesAfterChoice: boolean;
  /** What shows the choice. */
  children: ReactNode;
}

/** Opens a list of the system. The control for that lies unseen over what shows the choice. */
export const ListPicker = ({
  items,
  onChange,
  onActiveChange,
  closesAfterChoice: _alwaysDoes,
  children,
  ...control
}: ListPickerProps) => (
  <View style={styles.field}>
    <View aria-hidden>{children}</View>
    <Picker
      {...control}
      // Android's control knows this name alone.
      accessibilityLabel={control['aria-label']}
      mode="dialog"
      style={styles.control}
      onValueChange={onChange}
      onFocus={() => onActiveChange(true)}
      onBlur={() => onActiveChange(false)}
    >
      {items.map((item) => (
        <Picker.Item key={item.value} {...item} />
      ))}
    </Picker>
  </View>
);

const styles = StyleSheet.create({
  field: { flex: 1 },
  // Android's screen reader passes over what has no opacity at all.
  control: { position: 'absolute', width: '100%', height: '100%', opacity: 0.001 },
});
