import { fillingPicture } from '@framework/components/filling-picture';
import type { ReactNode } from 'react';
import { Image, type ImageProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface PictureGroundProps extends Omit<ImageProps, 'children'> {
  /** Of the box that the picture fills. */
  boxStyle: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A picture with other things over it. */
export const PictureGround = ({ boxStyle, children, style, ...image }: PictureGroundProps) => (
  <View style={boxStyle}>
    <Image {...image} style={[styles.picture, style]} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  picture: fillingPicture,
});
