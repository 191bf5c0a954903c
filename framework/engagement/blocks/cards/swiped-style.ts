import type { ViewStyle } from 'react-native';

/** Of a view that is swiped up, in a row that is swiped to the side. */
export const swipedStyle: ViewStyle | undefined = undefined;
