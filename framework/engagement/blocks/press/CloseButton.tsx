import { pictures } from '@framework/components/pictures';
import {
  Image,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';

interface CloseButtonProps extends Pick<TouchableOpacityProps, 'activeOpacity' | 'hitSlop'> {
  onPress: () => void;
  /** "dark" is for light grounds. */
  color?: string;
  /** Of the square that takes the touch, in points. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** A cross on a disc, which can be seen on any picture. */
export const CloseButton = ({ color, size = 44, style, ...touch }: CloseButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel="Close"
    style={[styles.touch, { width: size, height: size }, style]}
    {...touch}
  >
    <View style={[styles.disc, color === 'dark' && styles.darkDisc]}>
      <Image source={pictures.close} style={[styles.cross, color === 'dark' && styles.lightCross]} />
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  touch: { alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: '#fff',
  },
  darkDisc: { backgroundColor: '#000' },
  cross: { width: 10, height: 10 },
  lightCross: { tintColor: '#fff' },
});
