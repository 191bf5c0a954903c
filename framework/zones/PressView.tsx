import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { useAnchorRef } from './use-anchors';

export interface PressViewProps extends ViewProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** While pressed. */
  activeOpacity?: number;
  onPressIn?: () => void;
  onPress?: () => void;
}

/** Whatever a document puts in it is pressed as one. What leads nowhere is told so to those who can't see it. */
export const PressView = ({ onPress, activeOpacity, style, ...view }: PressViewProps) => (
  <Pressable
    {...view}
    ref={useAnchorRef(view.nativeID)}
    disabled={!onPress}
    onPress={onPress}
    style={({ pressed }) => [style, pressed && activeOpacity !== undefined && { opacity: activeOpacity }]}
  />
);
