import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MovingLight } from './MovingLight';

/** A place where something will stand. Percentages are shares of the whole drawing. */
export interface SkeletonBlock {
  x?: DimensionValue;
  y?: DimensionValue;
  width: DimensionValue;
  height: DimensionValue;
  /** Of the corners. */
  radius?: number;
}

interface SkeletonProps {
  blocks: readonly SkeletonBlock[];
  width: DimensionValue;
  height: DimensionValue;
  backgroundColor?: string;
  /** Of the light that moves across the blocks. */
  foregroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** The shape of what is still loading. Screen readers pass over it. */
export function Skeleton({
  blocks,
  width,
  height,
  backgroundColor = '#efefef',
  foregroundColor = '#f9f9f9',
  style,
}: SkeletonProps) {
  const draw = (color: string) =>
    blocks.map(({ x = 0, y = 0, radius = 4, ...size }) => (
      <View
        key={`${x} ${y}`}
        style={[styles.block, size, { left: x, top: y, borderRadius: radius, backgroundColor: color }]}
      />
    ));
  return (
    <View aria-hidden style={[{ width, height }, style]}>
      {draw(backgroundColor)}
      <MovingLight>{draw(foregroundColor)}</MovingLight>
    </View>
  );
}

const styles = StyleSheet.create({ block: { position: 'absolute' } });
