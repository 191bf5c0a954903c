import type { CSSProperties } from 'react';
import type { ViewStyle } from 'react-native';

/** The types of styles know those of phones only. */
export const browserStyle = (style: CSSProperties) => style as ViewStyle;
