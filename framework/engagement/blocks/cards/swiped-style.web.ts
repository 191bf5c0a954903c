import type { SamePort } from '@platform/port';
import type { ViewStyle } from 'react-native';

export type Port = SamePort<typeof import('./swiped-style'), typeof import('./swiped-style.web')>;

// Else the browser takes the swipe for its own. The types lack `touchAction`.
export const swipedStyle = { touchAction: 'pan-x' } as ViewStyle;
