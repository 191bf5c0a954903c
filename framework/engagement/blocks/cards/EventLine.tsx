/*
 * Draws one line of an event card, a small icon followed by a text that takes the remaining width.
 */
import { eventIcons } from '@framework/engagement/blocks/notices/event-icons';
import { TextBlock, type TextProps } from '@framework/engagement/blocks/texts/TextBlock';
import { Image, StyleSheet, View } from 'react-native';

/**
 * The keys are also the allowed values of the icon prop, and each needs a picture of the same name
 * in eventIcons.
 */
const sizes = {
  when: { width: 13, height: 13 },
  time: { width: 14, height: 14 },
  where: { width: 10, height: 14 },
};

interface EventLineProps {
  icon: keyof typeof sizes;
  text: TextProps;
}

export const EventLine = ({ icon, text }: EventLineProps) => (
  <View style={styles.line}>
    <View style={styles.icon}>
      <Image source={eventIcons[icon]} style={sizes[icon]} />
    </View>
    <View style={styles.text}>
      <TextBlock {...text} />
    </View>
  </View>
);

/**
 * The icon column is 12 wide whatever the icon's own width, so every text starts 12 + 5 = 17 from
 * the left and the lines stay aligned.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', marginVertical: 5 },
  icon: { width: 12, alignItems: 'center', paddingTop: 2, marginRight: 5 },
  text: { flex: 1 },
});
