/*
 * Draws a number of minutes as a clock that is read out as one phrase. The minutes are split into
 * padded strings by calculateTimeRemaining, and those strings feed both the label and the cells,
 * so the two can't differ. It keeps no time itself: the caller passes new minutes to move it on.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { calculateTimeRemaining } from './countdown';

/**
 * These are laid over the defaults below, so a record need name just what it changes.
 */
export interface ClockStyles {
  blockAndTimeRow?: ViewStyle;
  numberBlock?: ViewStyle;
  /** Of the digits and of what stands between the units. */
  timeSwatch?: TextStyle;
  /**
   * Comes after timeSwatch, so it wins for the colons and leaves the digits alone.
   */
  digitSeparator?: TextStyle;
  dateLabel?: TextStyle;
}

interface CountdownClockProps {
  minutes: number;
  styles: ClockStyles;
}

/** Days, hours and minutes, each digit in a cell of its own. */
export function CountdownClock({ minutes, styles: own }: CountdownClockProps) {
  const { formattedDays, formattedHours, formattedMinutes } = calculateTimeRemaining(minutes);
  // The keys are the words shown and read out, and their order is that of the clock. 1563 minutes
  // become 01 Days, 02 Hours, 03 Minutes; 119 days take three cells.
  const units = Object.entries({ Days: formattedDays, Hours: formattedHours, Minutes: formattedMinutes });
  return (
    <View accessible role="timer" aria-label={units.map(([unit, digits]) => `${digits} ${unit}`).join(', ')}>
      {/* Read out one by one, the digits would tell nothing. */}
      <View aria-hidden style={[styles.row, own.blockAndTimeRow]}>
        {units.map(([unit, digits], index) => (
          <Fragment key={unit}>
            {index > 0 && <Text style={[styles.separator, own.timeSwatch, own.digitSeparator]}>:</Text>}
            <View>
              <View style={styles.digits}>
                {[...digits].map((digit, place) => (
                  <View key={String(place)} style={[styles.cell, own.numberBlock]}>
                    <Text style={[styles.digit, own.timeSwatch]}>{digit}</Text>
                  </View>
                ))}
              </View>
              <Text style={[styles.unit, own.dateLabel]}>{unit}</Text>
            </View>
          </Fragment>
        ))}
      </View>
    </View>
  );
}

/**
 * The separator's height and line height match the height of a cell, which keeps the colons level
 * with the digits. Change them together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  separator: { height: 30, lineHeight: 30, marginHorizontal: 2, textAlign: 'center', color: '#000' },
  digits: { flexDirection: 'row', gap: 2 },
  cell: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center', backgroundColor: '#f2f2f2' },
  digit: { color: '#000' },
  unit: { marginTop: 4, fontSize: 8, letterSpacing: 0.08, color: '#000' },
});
