import { type ButtonProps, Button as KitButton } from '@framework/components/buttons/Button';
import type { Palette } from '@framework/components/theme';
import { fonts, palette } from '@src/theme';
import { memo } from 'react';
import { StyleSheet } from 'react-native';

/** The kit's colours in those of the app. */
export const paletteMap: Palette = {
  primary: palette.buttonPrimary,
  onPrimary: palette.textButtonLabelPrimary,
  secondary: palette.buttonSecondary,
  onSecondary: palette.textButtonLabelSecondary,
  accent: palette.buttonTertiary,
  onAccent: palette.textLinkPrimary,
  error: palette.textError,
  onError: palette.textPrimary,
  background: palette.systemBackgroundPrimary,
  onBackground: palette.textButtonLabelSecondary,
  surface: palette.systemBackgroundSecondary,
  onSurface: palette.textButtonLabelSecondary,
};

/** The kit's button in the app's look. `CTAButton` is the one that a screen is there for. */
export const Button = memo(function Button({ style, titleStyle, ...props }: ButtonProps) {
  const isSecondary = props.color === 'secondary';
  return (
    <KitButton
      palette={paletteMap}
      {...props}
      style={[styles.button, style, isSecondary && styles.secondary]}
      titleStyle={[styles.title, titleStyle, isSecondary && styles.secondaryTitle]}
    />
  );
});

const styles = StyleSheet.create({
  button: { borderRadius: 0 },
  secondary: { borderWidth: StyleSheet.hairlineWidth, borderColor: palette.buttonBorderSecondary },
  title: { fontFamily: fonts.ghotamMedium, fontSize: 18, lineHeight: 21, letterSpacing: 1 },
  secondaryTitle: { color: palette.textButtonLabelSecondary },
});
