import { Skeleton, type SkeletonBlock } from '@framework/components/Skeleton';
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface CartItemGhostProps {
  width?: number;
  height?: number;
  contentBackgroundColor?: string;
  contentForegroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

const blocks: SkeletonBlock[] = [
  // Title, picture and button, then price, details and stepper beside the picture.
  { width: 290, height: 23 },
  { y: 35, width: 132, height: 155 },
  { y: 197, width: 138, height: 31, radius: 19 },
  { x: 159, y: 41, width: 162, height: 22 },
  { x: 159, y: 72, width: 162, height: 12 },
  { x: 159, y: 93, width: 162, height: 14 },
  { x: 159, y: 116, width: 162, height: 14 },
  { x: 159, y: 168, width: 162, height: 45 },
];

/** Holds the place of a line of the bag while it loads. */
export const CartItemGhost = memo(function CartItemGhost({
  width = 350,
  height = 232,
  contentBackgroundColor,
  contentForegroundColor,
  style,
}: CartItemGhostProps) {
  return (
    <View style={style}>
      <Skeleton
        blocks={blocks}
        width={width}
        height={height}
        backgroundColor={contentBackgroundColor}
        foregroundColor={contentForegroundColor}
      />
    </View>
  );
});
