import type { ViewStyle } from 'react-native';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./zoom-touches'), typeof import('./zoom-touches.web')>;

// Else two fingers enlarge the whole page. A swipe still moves the row that the picture is in. The types lack the style.
export const zoomTouches = (isEnlarged: boolean) =>
  ({ touchAction: isEnlarged ? 'none' : 'pan-x' }) as ViewStyle;
