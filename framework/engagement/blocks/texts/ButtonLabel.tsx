import { pictures } from '@framework/components/pictures';
import { Image, type ImageStyle, StyleSheet, Text, type TextStyle, View } from 'react-native';

export interface ButtonLabelProps {
  text?: string;
  textStyle?: TextStyle;
  /** An arrow behind the text. */
  icon?: { type?: string; iconStyle?: ImageStyle };
}

export const ButtonLabel = ({ text, textStyle, icon }: ButtonLabelProps) => (
  <View style={styles.row}>
    <Text style={textStyle}>{text}</Text>
    {icon && <Image source={pictures.arrow} style={[styles.arrow, icon.iconStyle]} />}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  arrow: { width: 8, height: 13, marginLeft: 10 },
});
