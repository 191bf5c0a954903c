import { useEffect, useState } from 'react';
import {
  Animated,
  type DimensionValue,
  Easing,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { nativeDriver } from './native-driver';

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
  /** The blocks glow in it, again and again. */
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
  const [glow] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turn = (toValue: number) =>
      Animated.timing(glow, {
        toValue,
        duration: 700,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: nativeDriver,
      });
    const loop = Animated.loop(Animated.sequence([turn(1), turn(0)]));
    loop.start();
    return () => loop.stop();
  }, [glow]);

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
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: glow }]}>
        {draw(foregroundColor)}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ block: { position: 'absolute' } });
