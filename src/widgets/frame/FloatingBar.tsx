import { palette } from '@src/theme';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

interface FloatingBarProps {
  /** Room below the content. */
  bottom: number;
  children: ReactNode;
}

/** Holds a screen's main button over what scrolls, which fades out behind it. */
export const FloatingBar = ({ bottom, children }: FloatingBarProps) => (
  <View style={[styles.bar, { paddingBottom: bottom }]}>{children}</View>
);

/** For what scrolls below it: a browser shows clear of the bar what the keyboard leads to. The types know phones alone. */
export const belowFloatingBar = { scrollPaddingBottom: 85 } as ViewStyle;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingTop: 20,
    paddingHorizontal: 20,
    pointerEvents: 'box-none',
    backgroundImage: `linear-gradient(to top, ${palette.systemBackgroundPrimary} 75%, transparent)`,
  },
});
