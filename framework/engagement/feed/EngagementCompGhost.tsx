import { Skeleton, type SkeletonBlock } from '@framework/components/Skeleton';
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface EngagementCompGhostProps {
  backgroundColor?: string;
  foregroundColor?: string;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** A card, its title in two lines, and the card after it. */
const blocks: SkeletonBlock[] = [
  { y: 0, width: '100%', height: 366 },
  { y: 376, width: '100%', height: 23 },
  { y: 406, width: '42.4%', height: 23 },
  { y: 466, width: '100%', height: 366 },
];

/** Holds the place of posts that are still loading. */
export const EngagementCompGhost = memo(function EngagementCompGhost({
  backgroundColor = '#EFEFEF',
  foregroundColor = '#F9F9F9',
  height = 839,
  style,
}: EngagementCompGhostProps) {
  return (
    <View style={[{ overflow: 'hidden' }, style]}>
      <Skeleton blocks={blocks} width="100%" height={height} {...{ backgroundColor, foregroundColor }} />
    </View>
  );
});
