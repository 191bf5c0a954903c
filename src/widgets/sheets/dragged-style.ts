import type { ViewStyle } from 'react-native';

/** Of a view that follows the finger. */
export const draggedStyle: ViewStyle | undefined = undefined;
