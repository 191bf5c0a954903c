import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

/** Places and sizes a view among its siblings. */
export const placingKey =
  /flex$|flexShrink|flexGrow|flexBasis|Self|margin|position|top|left|right|bottom|height|width|maxHeight|maxWidth/;

/** Lays out the children of a view. */
const containerKey = /display|Content|Items|flex./;

function split(style: StyleProp<ViewStyle>, keys: RegExp): [matching: ViewStyle, rest: ViewStyle] {
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  return [
    Object.fromEntries(entries.filter(([key]) => keys.test(key))),
    Object.fromEntries(entries.filter(([key]) => !keys.test(key))),
  ];
}

type HostSplit = (style: StyleProp<ViewStyle>) => [host: ViewStyle, inner: ViewStyle];

/** For a view inside another: the outer one takes the host keys, the inner one the rest, and fills it. */
export const splitByHost =
  (hostKey: RegExp): HostSplit =>
  (style) => {
    const [host, inner] = split(style, hostKey);
    const filling = {
      ...('height' in host && { height: '100%' as const }),
      ...('width' in host && { width: '100%' as const }),
    };
    return [host, { ...inner, ...filling }];
  };

export const extractHostStyles = splitByHost(new RegExp(`^display$|${placingKey.source}`));

/** Takes the layout of the children apart from all else. */
export const extractContainerStyles = (
  style: StyleProp<ViewStyle>,
): [container: ViewStyle, rest: ViewStyle] => split(style, containerKey);

/** For three nested views, of which the innermost holds the children. */
export const splitInThree =
  (splitHost: HostSplit) =>
  (style: StyleProp<ViewStyle>): [host: ViewStyle, middle: ViewStyle, container: ViewStyle] => {
    const [host, inner] = splitHost(style);
    const [container, middle] = extractContainerStyles(inner);
    return [host, middle, container];
  };

export const extractSandwichedStyles = splitInThree(extractHostStyles);

export const conditionalStyle = <Style>(
  condition: unknown,
  style: StyleProp<Style>,
  fallback: StyleProp<Style> = {} as Style,
): StyleProp<Style> => (condition ? style : fallback);

const defaultFamily = '-apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, Helvetica, Arial, sans-serif';

const fonts = new WeakMap<object, string>();

/** The font of a text style as the `font` of CSS. */
export function extractFont(style: StyleProp<TextStyle>): string {
  const known = style && fonts.get(style);
  if (known) return known;
  const {
    fontWeight = '400',
    fontSize = 16,
    letterSpacing = 0,
    lineHeight = 1.2 * fontSize,
    fontFamily = defaultFamily,
  } = StyleSheet.flatten(style) ?? {};
  const font = `${fontWeight} ${fontSize + 4 * letterSpacing}px/${lineHeight}px ${fontFamily}`;
  if (style) fonts.set(style, font);
  return font;
}
