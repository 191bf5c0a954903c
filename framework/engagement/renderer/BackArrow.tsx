import { pictures } from '@framework/components/pictures';
import {
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';

export interface BackArrowProps {
  onPress: () => void;
  /** Of the arrow. */
  style?: ImageStyle;
  placeStyle?: StyleProp<ViewStyle>;
}

/** Leads away from what it lies over. */
export const BackArrow = ({ onPress, style, placeStyle }: BackArrowProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel="Back"
    style={[backButtonPlace, placeStyle]}
    onPress={onPress}
  >
    <Image source={pictures.arrow} resizeMode="contain" style={[styles.arrow, style]} />
  </TouchableOpacity>
);

export const backButtonPlace: ViewStyle = { position: 'absolute', top: 50, left: 8, zIndex: 10, padding: 12 };

const styles = StyleSheet.create({
  // The kit's arrow points the other way.
  arrow: { width: 14, height: 25, transform: [{ scaleX: -1 }] },
});
