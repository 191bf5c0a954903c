import { pictures } from '@framework/components/pictures';
import {
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

export interface BackArrowProps {
  onPress: () => void;
  /** Of the arrow. */
  style?: ImageStyle;
  placeStyle?: StyleProp<ViewStyle>;
}

/** Leads away from what it lies over. Unless it has a colour for that, its ground lets it be seen on any picture. */
export const BackArrow = ({ onPress, style, placeStyle }: BackArrowProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel="Back"
    style={[backButtonPlace, placeStyle]}
    onPress={onPress}
  >
    {!style?.tintColor && <View style={styles.ground} />}
    <Image source={pictures.arrow} resizeMode="contain" style={[styles.arrow, style]} />
  </TouchableOpacity>
);

export const backButtonPlace: ViewStyle = { position: 'absolute', top: 50, left: 8, zIndex: 10, padding: 12 };

const styles = StyleSheet.create({
  // Hardly wider than the arrow, to cover as little as it can.
  ground: {
    position: 'absolute',
    top: 6,
    left: 8,
    width: 22,
    height: 37,
    borderRadius: 11,
    backgroundColor: '#fff',
  },
  // The kit's arrow points the other way.
  arrow: { width: 14, height: 25, transform: [{ scaleX: -1 }] },
});
