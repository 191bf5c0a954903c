import { assetsImages, palette } from '@src/theme';
import { Image, StyleSheet, View } from 'react-native';

/** On its round ground, as it lies over pictures. */
export const Heart = ({ isFilled = false }) => (
  <View style={styles.badge}>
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
