/*
 * Lays a gradient and a box of blocks over a picture, all of it within one area to press. The
 * picture's size is computed first, as the gradient takes its width from it. The blocks get their
 * room from the parent's width instead, without the box's side spaces and their own distances from
 * the edges.
 */
import { descriptionOf } from '@framework/engagement/blocks/accessible';
import { sideSpace } from '@framework/engagement/blocks/nesting/card-style';
import { numberOf } from '@framework/engagement/blocks/number-of';
import { PressArea } from '@framework/engagement/blocks/press/PressArea';
import { useAppWindow } from '@platform/app-window';
import { memo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { ImageBlock, type PictureProps } from './ImageBlock';
import { Overlay, type OverlayProps } from './Overlay';
import { PictureGround } from './PictureGround';
import { pictureSize } from './picture-size';
import { type PressedPicture, usePicturePress } from './use-picture-press';

interface ImageWithOverlayProps extends PictureProps, PressedPicture {
  borderRadius?: number;
  /** A picture that makes what lies over it readable. */
  gradient?: PictureProps & { enabled?: boolean; position?: string };
  textOverlay?: OverlayProps['overlay'] & { enabled?: boolean };
  isReel?: boolean;
}

/** A picture with other blocks over it. */
export const ImageWithOverlay = memo(function ImageWithOverlay(props: ImageWithOverlayProps) {
  const { source, imageStyle, resizeMode = 'cover', resizeMethod = 'resize', borderRadius = 0 } = props;
  const { containerStyle, outerContainerStyle, bgPadding, parentWidth, gradient, textOverlay } = props;
  const window = useAppWindow();
  const press = usePicturePress(props);
  // Only after the hooks above may it give up, as their order has to stay the same on each render.
  if (!source) return <View />;

  // Only the sides matter for the width. They are put in the form of a box's style, so that they
  // can stand in the list of boxes below.
  const background = { paddingLeft: bgPadding?.paddingLeft, paddingRight: bgPadding?.paddingRight };
  const size = pictureSize(props, window.width, [containerStyle, background, outerContainerStyle]);
  const { horizontalLeftDistanceFromEdge: left, horizontalRightDistanceFromEdge: right } =
    textOverlay?.options ?? {};
  // For a parent of 300, paddings of 16 at each side and distances of 10 and 10, this gives 248.
  // Missing distances count as 0, and without a parent's width the room stays undefined.
  const room = parentWidth && parentWidth - sideSpace(containerStyle) - numberOf(left) - numberOf(right);
  // The gradient comes before the overlay, so the blocks are drawn on top of it. It takes the
  // picture's width as its parent's, but only if that is a number: one like '50%' turns into NaN
  // and is passed as undefined.
  return (
    <PressArea holdsBlocks onPress={press} activeOpacity={props.activeOpacity} style={containerStyle}>
      <PictureGround
        {...descriptionOf(props)}
        source={source}
        resizeMode={resizeMode}
        resizeMethod={resizeMethod}
        boxStyle={[styles.picture, imageStyle as ViewStyle, size]}
        style={{ borderRadius }}
      >
        {gradient?.enabled && (
          <ImageBlock
            {...gradient}
            parentWidth={Number(size.width) || undefined}
            containerStyle={gradient.position === 'top' ? styles.top : styles.bottom}
          />
        )}
        {textOverlay?.enabled && textOverlay.items?.length ? (
          <Overlay overlay={textOverlay} around={props} room={room} isReel={props.isReel} />
        ) : null}
      </PictureGround>
    </PressArea>
  );
});

/**
 * The gradient is taken out of the layout and held to one edge, so it takes no room from the
 * overlay. Any position but 'top' puts it at the bottom.
 */
const styles = StyleSheet.create({
  picture: { height: 200 },
  top: { position: 'absolute', top: 0, left: 0 },
  bottom: { position: 'absolute', bottom: 0, left: 0 },
});
