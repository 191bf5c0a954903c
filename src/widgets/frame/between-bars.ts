import type { ViewStyle } from 'react-native';

/** Of what scrolls below floating bars: the keyboard leads to nothing that they cover. */
export const betweenBars: ViewStyle | undefined = undefined;
