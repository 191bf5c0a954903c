import { HitSlop } from '@framework/components/buttons/HitSlop';
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'children' | 'style' | 'hitSlop'> {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** While a finger is on it. */
  activeOpacity?: number;
  /** How far beside its edges a small one can still be hit, in points. */
  reach?: number;
}

/** Answers a finger by fading. */
export const Touchable = ({ children, style, activeOpacity = 0.7, reach, ...props }: TouchableProps) => (
  <Pressable
    role="button"
    {...props}
    hitSlop={reach}
    style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
  >
    <HitSlop room={reach} />
    {children}
  </Pressable>
);
