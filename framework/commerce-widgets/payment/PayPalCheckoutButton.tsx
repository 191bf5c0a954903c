/*
 * Draws a PayPal button with a tag line centred below it. The theme picks a background, a pressed
 * colour, a text colour and a logo as one set. Missing or empty texts come from the edition's
 * translations. The caller's styles are put last, so they win over the theme.
 */
import { Button, type ButtonProps } from '@framework/components/buttons/Button';
import { useEdition } from '@framework/components/edition';
import { pictures } from '@framework/components/pictures';
import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';

const DARK = '#111111';

/**
 * Each theme is a full set: the dark text goes with the blue logo and white text with the white
 * one, so change `text` and `logo` together.
 */
const themes = {
  gold: { color: '#ffc439', pressed: '#f2bb43', text: DARK, logo: pictures.paypalBlue },
  blue: { color: '#009cde', pressed: '#37afe3', text: 'white', logo: pictures.paypalWhite },
  silver: { color: '#eeeeee', pressed: '#e2e2e2', text: DARK, logo: pictures.paypalBlue },
  black: { color: '#2C2E2F', pressed: '#565859', text: 'white', logo: pictures.paypalWhite },
};

interface PayPalCheckoutButtonProps extends Omit<ButtonProps, 'icon' | 'iconStyle' | 'underlayColor'> {
  theme?: keyof typeof themes;
  /** "rect", or any other for round ends. */
  shape?: string;
  /** Below the button. */
  tagLine?: string;
  tagLineStyle?: StyleProp<TextStyle>;
}

/** Leads to a checkout with PayPal, in its colours. */
export const PayPalCheckoutButton = memo(function PayPalCheckoutButton({
  theme = 'gold',
  shape,
  title,
  tagLine,
  style,
  titleStyle,
  tagLineStyle,
  ...button
}: PayPalCheckoutButtonProps) {
  const { i18n, keys } = useEdition();
  const texts = keys.tessel.payPalButton;
  // A stored layout may name a theme that there isn't.
  const { color, pressed, text, logo } = themes[theme] ?? themes.gold;
  // The caller's settings are spread first, so the title, icon and colours below replace any of
  // the same name among them. Without a shape, or with "rect", the corner radius is 3; "pill", for
  // instance, gives 23.
  return (
    <View style={styles.container}>
      <Button
        {...button}
        title={title || i18n.string(texts.defaultTitle)}
        icon={logo}
        iconStyle={styles.logo}
        underlayColor={pressed}
        style={[{ backgroundColor: color, borderRadius: !shape || shape === 'rect' ? 3 : 23 }, style]}
        titleStyle={[styles.title, { color: text }, titleStyle]}
      />
      <Text style={[styles.tagLine, tagLineStyle]}>{tagLine || i18n.string(texts.defaultTagLine)}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  container: { marginVertical: 10 },
  logo: { width: 99, height: 24 },
  title: { fontWeight: 'bold', lineHeight: 24 },
  tagLine: { textAlign: 'center' },
});
