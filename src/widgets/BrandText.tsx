/*
 * Draws a Text with the app's font and colour as a base, which the caller's later style can
 * override.
 */
import { fontFamily, palette } from '@src/theme';
import { memo } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';

/** Text in the app's font and colour. */
export const BrandText = memo(function BrandText({ style, ...props }: TextProps) {
  return <Text {...props} style={[styles.text, style]} />;
});

const styles = StyleSheet.create({ text: { fontFamily, color: palette.textPrimary } });
