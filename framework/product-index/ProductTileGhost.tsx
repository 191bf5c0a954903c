/*
 * Draws a placeholder in the shape of a product tile: a skeleton with a block for the picture and
 * three bars for text beneath it, and a badge laid over the top right corner, which is a heart
 * unless the caller gives another.
 */
import { pictures } from '@framework/components/pictures';
import { Skeleton } from '@framework/components/Skeleton';
import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export interface ProductTileGhostProps {
  /**
   * Also the width of the picture's block. The bars keep their own widths: the first begins at 10
   * and is 142 wide, so it needs at least 152.
   */
  width?: number;
  /**
   * Doesn't move the bars, which follow `imageHeight`: with 221 the last one runs from 284 to 302,
   * inside the default 350.
   */
  height?: number;
  /** Of the picture's place. */
  imageHeight?: number;
  backgroundColor?: string;
  foregroundColor?: string;
  /** Stands over the corner of the picture. */
  badge?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const Heart = () => (
  <View style={styles.heartGround}>
    <Image source={pictures.heart} resizeMode="contain" style={styles.heart} />
  </View>
);

/** Holds the place of a product while its listing loads. */
export const ProductTileGhost = ({
  width = 175,
  height = 350,
  imageHeight = 221,
  backgroundColor,
  foregroundColor,
  badge = <Heart />,
  style,
}: ProductTileGhostProps) => (
  <View style={style}>
    <Skeleton
      width={width}
      height={height}
      backgroundColor={backgroundColor}
      foregroundColor={foregroundColor}
      blocks={[
        { width, height: imageHeight },
        { x: 10, y: imageHeight + 10, width: 142, height: 18 },
        { x: 10, y: imageHeight + 39, width: 96, height: 18 },
        { x: 10, y: imageHeight + 63, width: 96, height: 18 },
      ]}
    />
    <View style={styles.badge}>{badge}</View>
  </View>
);

const styles = StyleSheet.create({
  badge: { position: 'absolute', top: 10, right: 10 },
  heartGround: { alignItems: 'center', justifyContent: 'center', width: 35, height: 35, borderRadius: 18 },
  heart: { width: 19, height: 18 },
});
