import type { SamePort } from '@platform/port';
import { type ScrollViewProps, StyleSheet } from 'react-native';

export type Port = SamePort<typeof import('./scroll-settings'), typeof import('./scroll-settings.web')>;

// A browser's list that is told not to scroll keeps the finger on it from scrolling the page, too.
export const scrollSettings = ({
  scrollEnabled = true,
  style,
}: Pick<ScrollViewProps, 'scrollEnabled' | 'style'>) => ({
  scrollEnabled: true,
  style: scrollEnabled ? style : [style, styles.still],
});

const styles = StyleSheet.create({ still: { overflow: 'visible' } });
