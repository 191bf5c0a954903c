/*
 * Draws placeholder blocks in the layout of a bag line, inside a padded container with a separator
 * below. The block table is made once at module level, so Skeleton gets the same array on every
 * render.
 */
import { Skeleton, type SkeletonBlock } from '@framework/components/Skeleton';
import { palette } from '@src/theme';
import { ghostColors } from '@src/theme/palette';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/**
 * The right column starts at 152, the picture's 132 plus a gap of 20. The lowest block ends at 197
 * + 32 = 229, just within the height of 232 given to Skeleton.
 */
const blocks: SkeletonBlock[] = [
  // Title, picture and stepper, then the lines beside the picture.
  { width: '100%', height: 23 },
  { y: 35, width: 132, height: 155 },
  { y: 197, width: 132, height: 32, radius: 19 },
  { x: 152, y: 41, width: 183, height: 22 },
  { x: 152, y: 72, width: 183, height: 12 },
  { x: 152, y: 93, width: 183, height: 14 },
  { x: 152, y: 116, width: 183, height: 14 },
];

/** Stands for a line of the bag that is still loading. */
export const CartItemGhost = memo(function CartItemGhost({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.container, style]}>
      <Skeleton blocks={blocks} width="100%" height={232} {...ghostColors} />
    </View>
  );
});

const styles = StyleSheet.create({
  container: {
    paddingHorizontal: 10,
    paddingVertical: 30,
    borderBottomWidth: 1,
    borderBottomColor: palette.separatorPrimary,
  },
});
