/*
 * Draws the platform's spinner with a label for screen readers, and skips rendering again while
 * color and style are unchanged.
 */
import { memo } from 'react';
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';

interface LoadingProps {
  /** The platform's own without it. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export const Loading = memo(function Loading({ color, style }: LoadingProps) {
  return <ActivityIndicator accessibilityLabel="Loading" color={color} style={style} />;
});
