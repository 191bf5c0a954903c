/*
 * Draws an image that fades in and, if there is one, an overlay stretched across the same box. The
 * position name selects how the overlay's content is aligned within that box.
 */
import { memo, type ReactNode } from 'react';
import { type ImageProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FadeInImage } from './FadeInImage';

interface ImageWithOverlayProps {
  imageProps: ImageProps;
  /** Laid over the image. */
  overlay?: ReactNode;
  /** A corner, such as "topRight", or "center". */
  overlayPosition?: string;
  /**
   * Of the box around both. The image's own style goes into imageProps.
   */
  style?: StyleProp<ViewStyle>;
}

export const ImageWithOverlay = memo(function ImageWithOverlay({
  imageProps,
  overlay,
  overlayPosition = 'bottomLeft',
  style,
}: ImageWithOverlayProps) {
  return (
    <View style={style}>
      <FadeInImage {...imageProps} />
      {overlay && (
        <View style={[styles.overlay, positions[overlayPosition as keyof typeof positions]]}>{overlay}</View>
      )}
    </View>
  );
});

/**
 * With box-none the layer itself takes no touches, so they reach what lies beneath, while the
 * overlay's content can still be pressed.
 */
const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none', padding: 10 },
});

/**
 * The layer is a column: justifyContent places the content vertically, alignItems horizontally. An
 * unknown name adds no alignment.
 */
const positions = StyleSheet.create({
  topLeft: { justifyContent: 'flex-start', alignItems: 'flex-start' },
  topRight: { justifyContent: 'flex-start', alignItems: 'flex-end' },
  center: { justifyContent: 'center', alignItems: 'center' },
  bottomLeft: { justifyContent: 'flex-end', alignItems: 'flex-start' },
  bottomRight: { justifyContent: 'flex-end', alignItems: 'flex-end' },
});
