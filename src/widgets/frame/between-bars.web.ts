import type { SamePort } from '@platform/port';
import type { ViewStyle } from 'react-native';

export type Port = SamePort<typeof import('./between-bars'), typeof import('./between-bars.web')>;

// The types know the styles of phones only.
export const betweenBars = { scrollPaddingTop: 60, scrollPaddingBottom: 85 } as ViewStyle;
