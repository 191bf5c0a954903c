import { useDialogTitle } from '@platform/dialog-title';
import { fontSize, fonts, palette } from '@src/theme';
import { StyleSheet, Text, type TextProps } from 'react-native';

/** The title of a screen or a sheet, in the display face. */
export const TitleText = ({ style, ...props }: TextProps) => (
  <Text id={useDialogTitle()} role="heading" {...props} style={[styles.title, style]} />
);

const styles = StyleSheet.create({
  title: {
    flexShrink: 1,
    color: palette.textPrimary,
    fontFamily: fonts.bebasNeue,
    fontSize: fontSize.large,
    fontWeight: '400',
    lineHeight: 24,
    letterSpacing: 1,
    textAlign: 'center',
  },
});
