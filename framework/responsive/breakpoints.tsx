import { useAppWindow } from '@platform/app-window';
import { createContext, type ReactNode, useContext } from 'react';
import type { StyleProp } from 'react-native';

const names = ['xs', 'sm', 'md', 'lg', 'xl'] as const;
type Name = (typeof names)[number];

/** The window width, in points, from which each layout is in force. */
export type Breakpoints = Partial<Record<Name, number>>;

const BreakpointContext = createContext<Breakpoints>({ xs: 0, sm: 375, md: 960, lg: 1280, xl: 1920 });

export const BreakpointProvider = ({ children, ...widths }: Breakpoints & { children?: ReactNode }) => (
  <BreakpointContext value={widths}>{children}</BreakpointContext>
);

/** A style for a range of window widths. */
interface BreakpointStyle<Style> {
  matches: (windowWidth: number) => boolean;
  style: StyleProp<Style>;
}

export const minWidth = <Style,>(width: number, style: StyleProp<Style>): BreakpointStyle<Style> => ({
  matches: (windowWidth) => windowWidth >= width,
  style,
});

export const maxWidth = <Style,>(width: number, style: StyleProp<Style>): BreakpointStyle<Style> => ({
  matches: (windowWidth) => windowWidth <= width,
  style,
});

export interface ResponsiveStyles<Style> {
  style?: StyleProp<Style>;
  breakpoints?: BreakpointStyle<Style> | Array<BreakpointStyle<Style>>;
  xsStyle?: StyleProp<Style>;
  smStyle?: StyleProp<Style>;
  mdStyle?: StyleProp<Style>;
  lgStyle?: StyleProp<Style>;
  xlStyle?: StyleProp<Style>;
}

/** The style for the window as it is: those of the wider layouts lie over those of the narrower ones. */
export function useResponsiveStyle<Style>({
  style,
  breakpoints = [],
  ...styles
}: ResponsiveStyles<Style>): StyleProp<Style> {
  const { width } = useAppWindow();
  const widths = useContext(BreakpointContext);
  const named = names.flatMap((name) => {
    const own = styles[`${name}Style`];
    const from = widths[name];
    return own && from !== undefined ? minWidth(from, own) : [];
  });
  const inForce = [...named, breakpoints].flat().filter(({ matches }) => matches(width));
  return inForce.length > 0 ? [style, ...inForce.map((one) => one.style)] : style;
}
