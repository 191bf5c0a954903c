/*
 * Draws a text that can be pressed and is announced as a button under its title. AddressForm and
 * SingleLineForm hand it the submit function of their Form. The given style comes after its own
 * and wins.
 */
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';

interface SubmitCaptionProps {
  title: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  onPress: () => void;
}

/** A plain text to press, which submits a form. */
export const SubmitCaption = ({ title, style, textStyle, onPress }: SubmitCaptionProps) => (
  <TouchableOpacity accessibilityRole="button" style={[styles.caption, style]} onPress={onPress}>
    <Text style={textStyle}>{title}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  caption: { alignItems: 'center', justifyContent: 'center', padding: 10, backgroundColor: '#eee' },
});
