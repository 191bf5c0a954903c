import type { ScrollViewProps } from 'react-native';

type ScrollSettings = Pick<ScrollViewProps, 'scrollEnabled' | 'style'>;

/** Of a list that may stand in a page which scrolls in its place. */
export const scrollSettings = ({ scrollEnabled, style }: ScrollSettings): ScrollSettings => ({
  scrollEnabled,
  style,
});
