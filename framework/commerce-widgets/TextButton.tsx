import { type StyleProp, Text, type TextStyle, TouchableOpacity, type ViewStyle } from 'react-native';

interface TextButtonProps {
  /** What a screen reader says, whatever is written on the button. */
  label: string;
  text?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A text to press, which looks as its owner wants it to. */
export const TextButton = ({ label, text, onPress, style, textStyle }: TextButtonProps) => (
  <TouchableOpacity accessibilityRole="button" accessibilityLabel={label} onPress={onPress} style={style}>
    <Text style={textStyle}>{text || label}</Text>
  </TouchableOpacity>
);
