import { fonts } from '@src/theme/fonts';
import palette from '@src/theme/palette';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { Touchable, type TouchableProps } from './Touchable';

interface TextButtonProps extends Omit<TouchableProps, 'children'> {
  text: string;
  /** Belongs to the button, and has no line below it. */
  before?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
}

/** An underlined text to press. */
export const TextButton = ({ text, before, textStyle, ...props }: TextButtonProps) => (
  <Touchable reach={10} {...props}>
    <Text style={[styles.text, textStyle]}>
      {before}
      <Text style={styles.underlined}>{text}</Text>
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  text: { color: palette.textPrimary, fontFamily: fonts.gotham },
  underlined: { textDecorationLine: 'underline' },
});
