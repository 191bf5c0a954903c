import type { ViewStyle } from 'react-native';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./system-touches'), typeof import('./system-touches.web')>;

// Without it two fingers enlarge the whole page. The types lack the style.
export const systemTouches = (allowed: 'none' | 'pan-x' | 'pan-x pan-y') =>
  ({ touchAction: allowed }) as ViewStyle;
