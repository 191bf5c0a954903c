import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';

interface CustomCloseTextProps {
  text: string;
  textStyle?: StyleProp<TextStyle>;
}

/** A word in place of a toast's close picture. */
export const CustomCloseText = ({ text, textStyle }: CustomCloseTextProps) => (
  <Text style={[styles.text, textStyle]}>{text}</Text>
);

const styles = StyleSheet.create({
  text: { fontWeight: '500', lineHeight: 20, letterSpacing: 0.25 },
});
