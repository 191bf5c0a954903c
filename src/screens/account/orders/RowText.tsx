import { fonts, textStyles } from '@src/theme';
import { StyleSheet, Text } from 'react-native';

interface RowTextProps {
  title: string;
  text?: string | number;
}

/** A fact about an order on a line of its own. */
export const RowText = ({ title, text }: RowTextProps) => (
  <Text style={styles.line}>
    <Text style={styles.title}>{title}</Text> {text}
  </Text>
);

const styles = StyleSheet.create({
  line: { ...textStyles.common, fontSize: 14, lineHeight: 20 },
  title: { fontFamily: fonts.ghotamBold },
});
