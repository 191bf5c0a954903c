import type { SamePort } from '@platform/port';
import type { ViewStyle } from 'react-native';

export type Port = SamePort<typeof import('./dragged-style'), typeof import('./dragged-style.web')>;

// Else a mouse selects text, and a finger that pulls down loads the page anew. The types lack `touchAction`.
export const draggedStyle = { userSelect: 'none', touchAction: 'none' } as ViewStyle;
