import type { ViewStyle } from 'react-native';

/**
 * Of every bar, whoever draws it, so that the way back keeps its place from screen to screen. The line below has its
 * like above: what stands in the bar is in the middle with or without it.
 */
export const barStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  height: 64,
  borderTopWidth: 1,
  borderBottomWidth: 1,
  borderColor: 'transparent',
} as const satisfies ViewStyle;
