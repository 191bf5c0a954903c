import { assetsImages, palette } from '@src/theme';
import { Image, StyleSheet, View } from 'react-native';

/** On its round ground, as it lies over pictures. */
export const Heart = ({ isFilled = false, size = 28.5 }) => (
  <View style={[styles.badge, { width: size, height: size }]}>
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
    borderRadius: 18,
    backgroundColor: palette.buttonSecondary,
  },
  heart: { width: 17, height: 15 },
});
