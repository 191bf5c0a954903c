/*
 * Wraps a component so that the style it gets is worked out from the window width on each render.
 * The style props are taken out of the rest, resolved by useResponsiveStyle and passed on as one
 * style.
 */
import type { ComponentType } from 'react';
import { Image, type StyleProp, Text, View } from 'react-native';
import { type ResponsiveStyles, useResponsiveStyle } from './breakpoints';

type StyleOf<Props> = Props extends { style?: StyleProp<infer Style> } ? Style : never;

/** Lets a view take styles for window widths beside its own style. */
export function withMediaQuery<Props extends { style?: unknown }>(Styled: ComponentType<Props>) {
  type Responsive = ResponsiveStyles<StyleOf<Props>>;
  return ({
    style,
    breakpoints,
    xsStyle,
    smStyle,
    mdStyle,
    lgStyle,
    xlStyle,
    ...props
  }: Omit<Props, 'style'> & Responsive) => {
    const styles: Responsive = { style, breakpoints, xsStyle, smStyle, mdStyle, lgStyle, xlStyle };
    // The cast is needed because TypeScript can't prove that the remaining props and a style make
    // up Props again.
    return <Styled {...(props as unknown as Props)} style={useResponsiveStyle(styles)} />;
  };
}

/**
 * Wrapped once here, since wrapping during a render would make a new component type and remount
 * the view each time.
 */
export const ResponsiveView = withMediaQuery(View);
export const ResponsiveText = withMediaQuery(Text);
export const ResponsiveImage = withMediaQuery(Image);
