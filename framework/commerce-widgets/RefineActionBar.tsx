/*
 * Draws a row of two buttons, one for filtering and one for sorting, and hands their presses to
 * the owner's callbacks. The labels are looked up through the keys that `useEdition` provides. The
 * component keeps no state of its own. Being wrapped in `memo`, it skips a redraw while its props
 * are shallowly equal, which an owner that passes new functions or style objects each time gives
 * up.
 */
import { memo } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { useEdition } from '../components/edition';

export interface RefineActionBarProps {
  /**
   * Without a callback the button is still drawn, and a press does nothing.
   */
  onFilterPress?: () => void;
  onSortPress?: () => void;
  style?: StyleProp<ViewStyle>;
  filterButtonStyle?: StyleProp<ViewStyle>;
  filterButtonTextStyle?: StyleProp<TextStyle>;
  /** With `display: 'none'` the filter button takes the whole bar. */
  sortButtonStyle?: StyleProp<ViewStyle>;
  sortButtonTextStyle?: StyleProp<TextStyle>;
}

/** The ways to the filters and the sorting of a listing. */
export const RefineActionBar = memo(function RefineActionBar({
  onFilterPress,
  onSortPress,
  style,
  filterButtonStyle,
  filterButtonTextStyle,
  sortButtonStyle,
  sortButtonTextStyle,
}: RefineActionBarProps) {
  const { i18n, keys } = useEdition();
  const { filter, sort } = keys.tessel.sort.actions;
  return (
    <View style={[styles.bar, style]}>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={onFilterPress}
        style={[styles.button, filterButtonStyle]}
      >
        <Text style={[styles.text, filterButtonTextStyle]}>{i18n.string(filter.actionBtn)}</Text>
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={onSortPress}
        style={[styles.button, sortButtonStyle]}
      >
        <Text style={[styles.text, sortButtonTextStyle]}>{i18n.string(sort.actionBtn)}</Text>
      </TouchableOpacity>
    </View>
  );
});

/**
 * These come first in the style arrays, so the owner's styles win. With `flex: 1` on both buttons,
 * a bar 370 wide gives (370 - 10) / 2 = 180 to each.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 10 },
  button: { flex: 1, height: 40, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  text: { fontSize: 16 },
});
