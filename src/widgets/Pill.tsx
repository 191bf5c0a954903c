/*
 * Draws a text in a rounded box as wide as its content, with the caller's styles laid over the
 * defaults.
 */
import { fonts } from '@src/theme';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';

interface PillProps {
  text: string;
  pillStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
}

/** A short remark in a capsule. */
export const Pill = ({ text, pillStyles, textStyles }: PillProps) => (
  <View style={[styles.pill, pillStyles]}>
    <Text style={[styles.text, textStyles]}>{text}</Text>
  </View>
);

/**
 * One line of text makes 16.8 + 2 * 6.5 = 29.8 in height; the radius of 100 exceeds half of that,
 * so the ends become round.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    paddingVertical: 6.5,
    paddingHorizontal: 12,
    borderRadius: 100,
    backgroundColor: '#F8CFCF',
  },
  text: {
    fontFamily: fonts.bebasNeue,
    fontSize: 14,
    fontWeight: '400',
    lineHeight: 16.8,
    letterSpacing: 1,
  },
});
