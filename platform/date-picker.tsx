import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { formatISO } from 'date-fns/formatISO';
import { parseISO } from 'date-fns/parseISO';
import {
  type AccessibilityProps,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
} from 'react-native';

export interface DatePickerProps extends AccessibilityProps {
  /** A day such as "2027-01-31", like all others here. */
  day: string;
  firstDay: string;
  onChange: (day: string) => void;
  /** The shopper has begun to choose, or is done. */
  onActiveChange: (isActive: boolean) => void;
  /** The chosen day as it is shown. A browser writes it as the shopper is used to from there. */
  text: string;
  style?: StyleProp<TextStyle>;
}

/** A day, which a press on it changes in the system's calendar. */
export function DatePicker({
  day,
  firstDay,
  onChange,
  onActiveChange,
  text,
  style,
  ...description
}: DatePickerProps) {
  const openCalendar = () => {
    onActiveChange(true);
    DateTimePickerAndroid.open({
      value: parseISO(day),
      minimumDate: parseISO(firstDay),
      onValueChange: (_event, date) => {
        onActiveChange(false);
        onChange(formatISO(date, { representation: 'date' }));
      },
      onDismiss: () => onActiveChange(false),
    });
  };
  return (
    <Pressable
      role="button"
      aria-valuetext={text}
      {...description}
      style={styles.field}
      onPress={openCalendar}
    >
      <Text style={style}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({ field: { flex: 1 } });
