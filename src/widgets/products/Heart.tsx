import { assetsImages, palette } from '@src/theme';
import { Image, StyleSheet, View } from 'react-native';

interface HeartProps {
  isFilled?: boolean;
  /** Of the ground, where it isn't the usual one. */
  size?: number;
}

/** On its round ground, as it lies over pictures. */
export const Heart = ({ isFilled = false, size }: HeartProps) => (
  <View style={[styles.badge, size !== undefined && { width: size, height: size }]}>
    <Image
      source={isFilled ? assetsImages.heartBlack : assetsImages.heart}
      resizeMode="contain"
      style={styles.heart}
    />
  </View>
);

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 28.5,
    height: 28.5,
    borderRadius: 18,
    backgroundColor: palette.buttonSecondary,
  },
  heart: { width: 17, height: 15 },
});
