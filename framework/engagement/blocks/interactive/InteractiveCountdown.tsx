/*
 * Shows a card with a title and a clock until the end date, and then the first of its nested
 * records. The hook useCountdown supplies both the minutes for the clock and the sign that time is
 * up, and drawNested draws the record within the limits of the 'overlay' slot.
 */
import { drawNested, useSlot } from '@framework/engagement/blocks/nesting/nested';
import type { BlockProps } from '@framework/engagement/blocks/props';
import type { BlockRecord } from '@framework/engagement/records';
import { memo } from 'react';
import { StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { type ClockStyles, CountdownClock } from './CountdownClock';
import { useCountdown } from './use-countdown';

interface CountdownProps extends BlockProps {
  endDate?: string;
  title?: { value?: string };
  /** The first one takes the countdown's place at its end. */
  items?: BlockRecord[];
  /**
   * The whole object is also handed to the clock, which picks out its own keys.
   */
  styles?: ClockStyles & { container?: ViewStyle; titleContainer?: ViewStyle; title?: TextStyle };
}

/** Counts down to a date, and then makes room for what begins or ends with it. */
export const InteractiveCountdown = memo(function InteractiveCountdown(props: CountdownProps) {
  // Records after the first are ignored. Without items, last is undefined.
  const { endDate, title, items: [last] = [], containerStyle, styles: own = {} } = props;
  const { minutes, hasEnded } = useCountdown(endDate);
  // Called on each render, though needed only at the end, because hooks may not depend on a
  // condition.
  const slot = useSlot('overlay', props);
  // If there is no record to draw, this is falsy and the card stays after the end, with its clock.
  const ending = hasEnded && last && drawNested(last, slot);
  return (
    <View style={containerStyle}>
      {ending || (
        <View style={[styles.card, own.container]}>
          <View style={[styles.titleRow, own.titleContainer]}>
            <Text style={[styles.title, own.title]}>{title?.value}</Text>
          </View>
          <CountdownClock minutes={minutes} styles={own} />
        </View>
      )}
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
});
