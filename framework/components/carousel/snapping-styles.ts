import type { ViewStyle } from 'react-native';

/** Of a list that snaps to its pages, and stops with them this far from its edge. */
export const snappingList = (_inset: number): ViewStyle | undefined => undefined;

/** Of the items at which pages begin. */
export const pageStart: ViewStyle | undefined = undefined;
