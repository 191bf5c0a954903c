import { TextBlock, type TextProps } from '@framework/engagement/blocks/texts/TextBlock';
import { Image, StyleSheet, View } from 'react-native';

const icons = {
  when: { source: require('@framework/engagement/assets/when.png'), style: { width: 13, height: 13 } },
  time: { source: require('@framework/engagement/assets/time.png'), style: { width: 14, height: 14 } },
  where: { source: require('@framework/engagement/assets/where.png'), style: { width: 10, height: 14 } },
};

interface EventLineProps {
  icon: keyof typeof icons;
  text: TextProps;
}

export const EventLine = ({ icon, text }: EventLineProps) => (
  <View style={styles.line}>
    <View style={styles.icon}>
      <Image {...icons[icon]} />
    </View>
    <TextBlock {...text} />
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', marginVertical: 5 },
  icon: { width: 12, alignItems: 'center', paddingTop: 2, marginRight: 5 },
});
