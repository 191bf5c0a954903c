import DateTimePicker from '@react-native-community/datetimepicker';
import { formatISO } from 'date-fns/formatISO';
import { parseISO } from 'date-fns/parseISO';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { DatePickerProps } from './date-picker';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./date-picker'), typeof import('./date-picker.ios')>;

/** Wheels, which come below the day at a press on it and go at the next. */
export function DatePicker({
  day,
  firstDay,
  onChange,
  onActiveChange,
  text,
  style,
  ...description
}: DatePickerProps) {
  const [isOpen, setOpen] = useState(false);
  const toggle = () => {
    setOpen(!isOpen);
    onActiveChange(!isOpen);
  };
  return (
    <View style={styles.field}>
      <Pressable role="button" aria-expanded={isOpen} aria-valuetext={text} {...description} onPress={toggle}>
        <Text style={style}>{text}</Text>
      </Pressable>
      {isOpen && (
        <DateTimePicker
          mode="date"
          display="spinner"
          value={parseISO(day)}
          minimumDate={parseISO(firstDay)}
          onValueChange={(_event, date) => onChange(formatISO(date, { representation: 'date' }))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ field: { flex: 1 } });
