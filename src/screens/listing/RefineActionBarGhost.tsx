/*
 * Shows two placeholder blocks side by side, one in each half of a ruled row, and takes their
 * colours from the theme.
 */
import { Skeleton } from '@framework/components/Skeleton';
import { palette } from '@src/theme';
import { ghostColors } from '@src/theme/palette';
import { StyleSheet, View } from 'react-native';

/** Holds the place of the refine bar. */
export const RefineActionBarGhost = () => (
  <View style={styles.bar}>
    {['order', 'filters'].map((key) => (
      <View key={key} style={styles.half}>
        <Skeleton width="100%" height={18} blocks={[{ width: '100%', height: 18 }]} {...ghostColors} />
      </View>
    ))}
  </View>
);

/**
 * A half is 18.5 + 18 + 18.5 = 55 high, so the bar takes up 57 with its two borders.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: palette.separatorPrimary,
  },
  half: { width: '50%', paddingVertical: 18.5, paddingHorizontal: '5%' },
});
