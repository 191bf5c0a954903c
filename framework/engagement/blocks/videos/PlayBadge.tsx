/*
 * Draws a white play sign on a round, half see-through dark disc.
 */
import { StyleSheet, View } from 'react-native';

export const PlayBadge = () => (
  <View style={styles.disc}>
    <View style={styles.triangle} />
  </View>
);

/**
 * The triangle has no content, so its borders are all of it: the left one shows, 18 wide and 24
 * high.
 */
const styles = StyleSheet.create({
  disc: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 40,
    backgroundColor: 'rgba(0, 0, 0, 0.66)',
  },
  triangle: {
    marginLeft: 3,
    borderTopWidth: 12,
    borderBottomWidth: 12,
    borderLeftWidth: 18,
    borderColor: 'transparent',
    borderLeftColor: '#fff',
  },
});
