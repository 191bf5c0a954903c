/*
 * Draws three placeholder rows with a line under each, and marks them as busy for screen readers.
 */
import { Skeleton } from '@framework/components/Skeleton';
import { palette } from '@src/theme';
import { ghostColors } from '@src/theme/palette';
import { StyleSheet, View } from 'react-native';

/**
 * Used for the skeleton and for the one block in it, so the block fills it.
 */
const bar = { width: 207, height: 23 };

/** Stands for the saved cards while they are read. */
export const SavedPaymentGhost = () => (
  <View aria-busy>
    {['first', 'second', 'third'].map((row) => (
      <View key={row} style={styles.row}>
        <Skeleton {...bar} blocks={[bar]} {...ghostColors} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { padding: 20, borderBottomWidth: 1, borderBottomColor: palette.separatorPrimary },
});
