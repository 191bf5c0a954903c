/*
 * Draws three rows for an event, each with an icon, a heading and its texts. All three go through
 * the same markup, for which the details are first brought into lists of lines under the names
 * that the icons have too. A row stays even if its detail is missing.
 */
import type { BlockProps } from '@framework/engagement/blocks/props';
import { TextBlock } from '@framework/engagement/blocks/texts/TextBlock';
import { memo } from 'react';
import { Image, StyleSheet, type TextStyle, View } from 'react-native';
import { eventIcons } from './event-icons';

interface EventProps extends BlockProps {
  eventInfo?: {
    /** The texts stand for the others. */
    when?: { date?: string; time?: string; textDate?: string; textTime?: string };
    where?: string;
    why?: string;
  };
  /**
   * For the headings, laid over their default style. The texts below them take textStyle alone.
   */
  titleStyle?: TextStyle;
  textStyle?: TextStyle;
}

/** What there is to know of an event. */
export const EventBlock = memo(function EventBlock(props: EventProps) {
  const { eventInfo = {}, containerStyle, titleStyle, textStyle } = props;
  const { when: { date, time, textDate, textTime } = {}, where, why } = eventInfo;
  const inWords = [textDate, textTime].filter(Boolean);
  // One text is enough to set both date and time aside. Otherwise these two share a line: '5 May'
  // and '18:00' become '5 May | 18:00', and one of them alone stands without the bar.
  const when = inWords.length > 0 ? inWords : [[date, time].filter(Boolean).join(' | ')];
  // Only the first row can have two lines. The others are wrapped in lists of one, so that all can
  // be mapped alike.
  const lines = { when, where: [where], why: [why] };
  return (
    <View style={containerStyle}>
      {(['when', 'where', 'why'] as const).map((name) => (
        <View key={name} style={styles.row}>
          <View style={styles.icon}>
            <Image source={eventIcons[name]} />
          </View>
          <View style={styles.texts}>
            <TextBlock text={name.toUpperCase()} textStyle={{ ...styles.title, ...titleStyle }} />
            {lines[name].map((text, index) => (
              <TextBlock key={String(index)} text={text} textStyle={textStyle} />
            ))}
          </View>
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: 20 },
  icon: { width: 25, alignItems: 'center', paddingTop: 2 },
  texts: { flex: 1, marginLeft: 20 },
  title: { marginBottom: 3, fontSize: 13, fontWeight: 'bold', color: '#000' },
});
