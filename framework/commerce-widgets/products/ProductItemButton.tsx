/*
 * Draws the button of a product tile, or whatever the caller's `renderButton` returns. Otherwise
 * it needs both a text and a handler, and draws nothing if either is missing.
 */
import { Button, type ButtonProps } from '@framework/components/buttons/Button';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

export interface ProductItemButtonProps {
  buttonText?: string;
  onButtonPress?: () => void;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  /** Further settings of the button itself. */
  buttonProps?: ButtonProps;
  renderButton?: () => ReactNode;
}

export function ProductItemButton({
  buttonText,
  onButtonPress,
  buttonStyle,
  buttonTextStyle,
  buttonProps,
  renderButton,
}: ProductItemButtonProps) {
  if (renderButton) return renderButton();
  if (!buttonText || !onButtonPress) return null;
  // `buttonProps` comes last, so it replaces rather than merges: a `style` in it drops the margins
  // and `buttonStyle` too.
  return (
    <Button
      full
      title={buttonText}
      onPress={onButtonPress}
      style={[styles.button, buttonStyle]}
      titleStyle={buttonTextStyle}
      {...buttonProps}
    />
  );
}

const styles = StyleSheet.create({ button: { marginTop: 7, marginBottom: 10 } });
