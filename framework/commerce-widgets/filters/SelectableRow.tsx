import { chosenState } from '@framework/components/chosen-state';
import { RadioMark } from '@framework/components/selector/RadioMark';
import { toldSize } from '@framework/components/told-size';
import { memo, type ReactNode } from 'react';
import {
  type AccessibilityRole,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

export interface SelectableRowProps {
  title?: string;
  selected?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  /** Marks the row with a ring and a dot instead of a tick. */
  radioButton?: boolean;
  /** Draws the mark of a chosen row in place of the tick. */
  renderCheckMark?: () => ReactNode;
  /** Draws the mark of a row that isn't chosen, and one beside the ring of every radio row. */
  renderUncheckMark?: () => ReactNode;
  /** The filter whose value this row is. */
  filterItemId?: string;
  /** Where given, only the rows of these filters have the custom marks. */
  filterIdForCustomCheckedMark?: string[];
  /** Of the tick. */
  markerIconStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  selectedTextStyle?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
  accessibilityRole?: AccessibilityRole;
}

/** A value to choose, as a row with its name and a mark. */
export const SelectableRow = memo(function SelectableRow({
  title,
  selected = false,
  disabled,
  onPress,
  radioButton = false,
  renderCheckMark,
  renderUncheckMark,
  filterItemId,
  filterIdForCustomCheckedMark,
  markerIconStyle,
  style,
  textStyle,
  selectedTextStyle,
  accessibilityLabel = title,
  accessibilityRole = 'button',
}: SelectableRowProps) {
  const hasCustomMarks =
    !filterIdForCustomCheckedMark || !filterItemId || filterIdForCustomCheckedMark.includes(filterItemId);
  const tick = <View style={[styles.tick, markerIconStyle]} />;
  const checkMark = hasCustomMarks && renderCheckMark ? renderCheckMark() : tick;
  const uncheckMark = hasCustomMarks && renderUncheckMark?.();
  return (
    <TouchableOpacity
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={accessibilityRole}
      {...chosenState(selected)}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, toldSize(style)]}
    >
      <Text style={[styles.text, textStyle, selected && selectedTextStyle]}>{title}</Text>
      <View style={styles.marks}>
        {selected && !radioButton ? checkMark : uncheckMark}
        {radioButton && <RadioMark active={selected} style={!selected && styles.thinRing} />}
      </View>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    paddingLeft: 10,
    borderBottomWidth: 1,
    borderBottomColor: '#eee',
  },
  text: { flex: 1, fontSize: 16 },
  // As wide without a tick, so that a long title breaks at the same place.
  marks: { flexDirection: 'row', alignItems: 'center', gap: 10, minWidth: 17, marginHorizontal: 15 },
  thinRing: { borderWidth: 1 },
  tick: {
    width: 17,
    height: 10,
    borderLeftWidth: 2,
    borderBottomWidth: 2,
    borderColor: '#000',
    transform: [{ rotate: '-45deg' }],
  },
});
