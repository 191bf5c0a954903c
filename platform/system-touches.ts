import type { ViewStyle } from 'react-native';

/** What the system may still do with fingers on a view that follows them itself. Phones ask the view. */
export const systemTouches = (_allowed: 'none' | 'pan-x' | 'pan-x pan-y'): ViewStyle | undefined => undefined;
