/*
 * Draws two buttons side by side and passes their presses to the owner's callbacks. It keeps no
 * state and doesn't know what a press leads to. The labels come from the edition in force, while
 * the owner's styles are laid over the bar's own.
 */
import { TextButton } from '@framework/commerce-widgets/TextButton';
import { useEdition } from '@framework/components/edition';
import { toldSize } from '@framework/components/told-size';
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

export interface RefineActionBarProps {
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
  // Reading the texts here, not as constants of the module, lets one component serve both
  // editions: the tests find 'Sort By' in the app and 'Sort' in the builder.
  const { i18n, keys } = useEdition();
  const { filter, sort } = keys.tessel.sort.actions;
  return (
    <View style={[styles.bar, style]}>
      <TextButton
        label={i18n.string(filter.actionBtn)}
        onPress={onFilterPress}
        style={[styles.button, toldSize(filterButtonStyle)]}
        textStyle={[styles.text, filterButtonTextStyle]}
      />
      <TextButton
        label={i18n.string(sort.actionBtn)}
        onPress={onSortPress}
        style={[styles.button, toldSize(sortButtonStyle)]}
        textStyle={[styles.text, sortButtonTextStyle]}
      />
    </View>
  );
});

/**
 * Equal `flex` shares what the gap leaves: a bar 310 wide gives each button 150.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 10 },
  button: { flex: 1, minHeight: 40, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  text: { fontSize: 16 },
});
