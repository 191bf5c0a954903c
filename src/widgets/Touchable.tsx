import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'hitSlop'> {
  style?: StyleProp<ViewStyle>;
  /** While a finger is on it. */
  activeOpacity?: number;
  /** How far beside its edges a small one can still be hit, in points. */
  reach?: number;
}

/** Answers a finger by fading. */
export const Touchable = ({ style, activeOpacity = 0.7, reach = 0, ...props }: TouchableProps) => (
  <Pressable
    role="button"
    {...props}
    // Browsers know no `hitSlop`: room inside the edges that takes none outside does the same everywhere.
    style={({ pressed }) => [
      reach > 0 && { padding: reach, margin: -reach },
      style,
      pressed && { opacity: activeOpacity },
    ]}
  />
);
