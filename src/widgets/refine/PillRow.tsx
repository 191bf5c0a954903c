/*
 * Lines up pills in a horizontal row, with an optional one of another colour in front. It keeps no
 * state: a press hands the pill back to the caller, which decides what becomes of the list.
 */
import { HorizontalRow } from '@framework/components/scrolling/HorizontalRow';
import { palette } from '@src/theme';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FilterButton } from './FilterButton';
import type { Pill } from './pills';

export interface PillRowProps {
  /**
   * The id and the value form the React key together, because two filters may share a value such
   * as "Black". A missing or empty label gives way to the value.
   */
  pills: readonly Pill[];
  onPill: (pill: Pill) => void;
  /** Stands before the pills. */
  leadingPill?: { label: string; onPress: () => void };
  /**
   * Also given to the leading pill, whose own background comes later in the style array and wins.
   */
  pillStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** The filter values in force, side by side. */
export const PillRow = ({ pills, onPill, leadingPill, pillStyle, style }: PillRowProps) => (
  <HorizontalRow style={[styles.row, style]} contentContainerStyle={styles.pills}>
    {leadingPill && (
      <FilterButton {...leadingPill} hideClose containerStyle={[pillStyle, styles.leadingPill]} />
    )}
    {pills.map((pill) => (
      <FilterButton
        key={`${pill.id}:${pill.value}`}
        label={pill.label || pill.value}
        containerStyle={pillStyle}
        onPress={() => onPill(pill)}
      />
    ))}
  </HorizontalRow>
);

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  pills: { paddingRight: 20 },
  leadingPill: { backgroundColor: palette.buttonInactive },
});
