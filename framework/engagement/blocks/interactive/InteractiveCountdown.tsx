import { drawNested, useSlot } from '@framework/engagement/blocks/nesting/nested';
import type { BlockProps } from '@framework/engagement/blocks/props';
import type { BlockRecord } from '@framework/engagement/records';
import { Fragment, memo } from 'react';
import { StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { calculateTimeRemaining } from './countdown';
import { useCountdown } from './use-countdown';

interface CountdownStyles {
  container?: ViewStyle;
  titleContainer?: ViewStyle;
  title?: TextStyle;
  blockAndTimeRow?: ViewStyle;
  numberBlock?: ViewStyle;
  timeSwatch?: TextStyle;
  digitSeparator?: TextStyle;
  dateLabel?: TextStyle;
}

interface CountdownProps extends BlockProps {
  endDate?: string;
  title?: { value?: string };
  /** The first one takes the countdown's place at its end. */
  items?: BlockRecord[];
  styles?: CountdownStyles;
}

/** Counts down to a date, and then makes room for what begins or ends with it. */
export const InteractiveCountdown = memo(function InteractiveCountdown(props: CountdownProps) {
  const { endDate, title, items: [last] = [], containerStyle, styles: own = {} } = props;
  const { minutes, hasEnded } = useCountdown(endDate);
  const slot = useSlot('overlay', props);
  const ending = hasEnded && last && drawNested(last, slot);
  if (ending) return <View style={containerStyle}>{ending}</View>;

  const { formattedDays, formattedHours, formattedMinutes } = calculateTimeRemaining(minutes);
  const units = { Days: formattedDays, Hours: formattedHours, Minutes: formattedMinutes };
  return (
    <View style={containerStyle}>
      <View style={[styles.card, own.container]}>
        <View style={[styles.titleRow, own.titleContainer]}>
          <Text style={[styles.title, own.title]}>{title?.value}</Text>
        </View>
        <View role="timer" style={[styles.row, own.blockAndTimeRow]}>
          {Object.entries(units).map(([unit, digits], index) => (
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
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    zIndex: 1,
    alignSelf: 'center',
    width: '90%',
    padding: 16,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: '#ddd',
    backgroundColor: '#fff',
  },
  titleRow: { marginBottom: 16 },
  title: { fontSize: 16, color: '#262727' },
  row: { flexDirection: 'row' },
  separator: { height: 30, lineHeight: 30, marginHorizontal: 2, textAlign: 'center', color: '#000' },
  digits: { flexDirection: 'row', gap: 2 },
  cell: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center', backgroundColor: '#f2f2f2' },
  digit: { color: '#000' },
  unit: { marginTop: 4, fontSize: 8, letterSpacing: 0.08, color: '#000' },
});
