/*
 * Draws the inside of a button: its text and, for the known icon types, an arrow behind it.
 */
import { pictures } from '@framework/components/pictures';
import { Image, type ImageStyle, StyleSheet, Text, type TextStyle, View } from 'react-native';

export interface ButtonLabelProps {
  text?: string;
  textStyle?: TextStyle;
  /** Behind the text. Only two types have a picture: an arrow. */
  icon?: { type?: string; iconStyle?: ImageStyle };
}

/**
 * Typed as unknown so that includes accepts a type that is undefined or any other string.
 */
const arrows: readonly unknown[] = ['rightArrow', 'rightBlockArrow'];

export const ButtonLabel = ({ text, textStyle, icon }: ButtonLabelProps) => (
  <View style={styles.row}>
    <Text style={textStyle}>{text}</Text>
    {icon && arrows.includes(icon.type) && (
      <Image source={pictures.arrow} style={[styles.arrow, icon.iconStyle]} />
    )}
  </View>
);

/**
 * iconStyle comes after arrow, so a record can change these sizes.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  arrow: { width: 8, height: 13, marginLeft: 10 },
});
