import type { SamePort } from '@platform/port';
import type { ScrollViewProps, ViewStyle } from 'react-native';

export type Port = SamePort<typeof import('./scroll-settings'), typeof import('./scroll-settings.web')>;

// Nothing in it scrolls then. The types lack the value, which is the browsers' alone.
const still = { overflowX: 'clip', overflowY: 'clip' } as ViewStyle;

// A browser's list that is told not to scroll keeps the finger on it from scrolling the page, too.
export const scrollSettings = ({
  scrollEnabled = true,
  style,
}: Pick<ScrollViewProps, 'scrollEnabled' | 'style'>) => ({
  scrollEnabled: true,
  style: scrollEnabled ? style : [style, still],
});
