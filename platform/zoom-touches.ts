import type { ViewStyle } from 'react-native';

/** What the system may do with a finger on a picture that can be enlarged. Phones ask the view itself. */
export const zoomTouches = (_isEnlarged: boolean): ViewStyle | undefined => undefined;
