import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { DatePickerProps } from './date-picker';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./date-picker'), typeof import('./date-picker.web')>;

/** The browser's own field, in the type of the text around it. */
export function DatePicker({
  day,
  firstDay,
  onChange,
  onActiveChange,
  text: _browsersOwn,
  style,
  ...description
}: DatePickerProps) {
  // While a day is being typed it is none yet, or one of long ago.
  const [typed, setTyped] = useState<string>();
  return (
    <Text style={[styles.field, style]}>
      <input
        {...description}
        type="date"
        min={firstDay}
        // Years have four digits, and the browser goes on after the last.
        max="9999-12-31"
        value={typed ?? day}
        onChange={({ target }) => {
          setTyped(target.value);
          if (target.value && target.validity.valid) onChange(target.value);
        }}
        onFocus={() => onActiveChange(true)}
        onBlur={() => {
          setTyped(undefined);
          onActiveChange(false);
        }}
        style={{ all: 'unset', display: 'block', width: '100%', height: '1lh' }}
      />
    </Text>
  );
}

const styles = StyleSheet.create({ field: { flex: 1 } });
