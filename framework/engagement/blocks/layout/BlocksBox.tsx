/*
 * Draws a list of records below one another in a box, either plain or over a picture. The slot
 * name decides which types of blocks may stand in it, and the slot tells them the width that is
 * left. That width also sets the plain box itself, while a box over a picture is sized by its
 * styles alone.
 */
import { mapAlignment } from '@framework/engagement/blocks/alignment';
import { drawNestedList, useSlot } from '@framework/engagement/blocks/nesting/nested';
import type { SlotName } from '@framework/engagement/blocks/nesting/slots';
import { PictureGround } from '@framework/engagement/blocks/pictures/PictureGround';
import type { BlockProps } from '@framework/engagement/blocks/props';
import type { BlockRecord } from '@framework/engagement/records';
import { withoutUndefined } from '@framework/without-undefined';
import { type ImageProps, type ImageURISource, StyleSheet, View, type ViewStyle } from 'react-native';

export interface BoxProps extends BlockProps {
  items?: BlockRecord[];
  /** Of a box with a height: where in it the blocks stand. */
  verticalAlignment?: string;
  useBackground?: boolean;
  backgroundImage?: Partial<Pick<ImageProps, 'resizeMode' | 'resizeMethod'>> & {
    source?: ImageURISource;
    imageStyle?: ViewStyle;
  };
  /** What is left free of the slide that the box stands on. */
  spaceBetween?: number;
  carouselType?: string;
}

/** Blocks one below the other, over a picture if there is one. Without blocks there is no box. */
export function BlocksBox({ slotName, ...props }: BoxProps & { slotName: SlotName }) {
  const { items, containerStyle, verticalAlignment, parentWidth, spaceBetween = 0, carouselType } = props;
  const { useBackground, backgroundImage = {} } = props;
  // A parent width of 300 with 20 between leaves 280. Without a parent width the result stays
  // undefined instead of becoming NaN.
  const width = parentWidth && parentWidth - spaceBetween;
  // Has to come before the return for an empty list, as hooks must run in the same order on each
  // render.
  const slot = useSlot(slotName, props, withoutUndefined({ parentWidth: width }));
  if (!items?.length) return null;

  const place: ViewStyle = { flex: 1, justifyContent: mapAlignment(verticalAlignment) };
  // The blocks can only be moved up or down within a height of the box's own, so an alignment
  // without one changes nothing.
  const content = (
    <View style={[styles.content, Boolean(verticalAlignment && containerStyle?.height) && place]}>
      {drawNestedList(items, slot)}
    </View>
  );
  const { imageStyle, ...picture } = backgroundImage;
  if (useBackground && picture.source?.uri) {
    return (
      <PictureGround resizeMethod="resize" {...picture} boxStyle={[containerStyle, imageStyle]}>
        {content}
      </PictureGround>
    );
  }
  const onSlide: ViewStyle = { width, alignSelf: carouselType === 'grow' ? 'center' : 'flex-start' };
  return <View style={[containerStyle, width !== undefined && onSlide]}>{content}</View>;
}

const styles = StyleSheet.create({ content: { width: '100%' } });
