import { StyleSheet } from 'react-native';

/** From light to dark. */
export const grays = {
  one: '#f5f5f5',
  two: '#e9e9e9',
  three: '#dedede',
  four: '#cecece',
  five: '#adadad',
  six: '#6c6c6c',
  seven: '#494949',
  eight: '#343434',
  nine: '#212121',
};

export const color = {
  black: '#000000',
  lightGray: grays.three,
  gray: grays.six,
  darkGray: grays.eight,
  green: '#227d74',
  yellow: '#dab10e',
  white: '#ffffff',
  red: '#d0021b',
};

export type ColorRole = 'primary' | 'secondary' | 'accent' | 'error' | 'background' | 'surface';

/** Each role has a partner: the colour of the text and the icons on it. */
export type Palette = Record<ColorRole | `on${Capitalize<ColorRole>}`, string>;

export const palette: Palette = {
  primary: color.green,
  onPrimary: color.white,
  secondary: color.darkGray,
  onSecondary: color.white,
  accent: color.yellow,
  onAccent: color.white,
  error: color.red,
  onError: color.white,
  background: color.white,
  onBackground: color.black,
  surface: grays.one,
  onSurface: color.black,
};

export const padding = { base: 10, wide: 15, narrow: 5 };

export const border = { color: color.lightGray, width: StyleSheet.hairlineWidth, radius: 3 };

export const types = StyleSheet.create({
  caption: { fontSize: 12, lineHeight: 16 },
  large: { fontSize: 19, lineHeight: 24 },
  micro: { fontSize: 10, lineHeight: 12 },
  regular: { fontSize: 16, lineHeight: 22 },
  small: { fontSize: 14, lineHeight: 18 },
  title1: { fontSize: 44, lineHeight: 56 },
  title2: { fontSize: 32, lineHeight: 36 },
  title3: { fontSize: 24, lineHeight: 28 },
});

export const weights = StyleSheet.create({
  light: { fontWeight: '300' },
  regular: { fontWeight: '400' },
  medium: { fontWeight: '500' },
});

/** Moves each channel by a percentage of its way to the target. Colours written in other forms stay as they are. */
function shade(colour: string, target: number, amount: number): string {
  const isHex = /^#[\da-f]{6}$/i.test(colour);
  if (!isHex && !colour.startsWith('rgb(')) return colour;
  const [red = 0, green = 0, blue = 0] = isHex
    ? [1, 3, 5].map((start) => Number.parseInt(colour.slice(start, start + 2), 16))
    : colour.slice('rgb('.length).split(',').map(Number.parseFloat);
  const channels = [red, green, blue].map(
    (channel) => channel + Math.round(((target - channel) * amount) / 100),
  );
  return isHex
    ? `#${channels.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`
    : `rgb(${channels})`;
}

/** Nearer to black by `amount` percent. Takes "#227d74", "rgb(34, 125, 116)" and "transparent". */
export const darken = (colour: string, amount: number): string => shade(colour, 0, amount);

/** Nearer to white by `amount` percent. */
export const lighten = (colour: string, amount: number): string => shade(colour, 255, amount);
