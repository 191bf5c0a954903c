import type { SamePort } from '@platform/port';
import type { ViewStyle } from 'react-native';

export type Port = SamePort<typeof import('./snapping-styles'), typeof import('./snapping-styles.web')>;

// Browsers know no snapping interval. These styles are theirs alone, so the types lack them.
export const snappingList = (inset: number) =>
  ({ scrollSnapType: 'x mandatory', scrollPaddingLeft: inset }) as ViewStyle;

export const pageStart = { scrollSnapAlign: 'start' } as ViewStyle;
