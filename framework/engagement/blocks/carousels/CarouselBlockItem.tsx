/*
 * Draws one slide of a carousel: the block of its record, and below it the texts that come with
 * it. The slot hands the slide's width and `openModal` to the block, while the press made here
 * from the same record goes to the texts.
 */
import { useEdition } from '@framework/engagement/blocks/edition';
import { drawNested, useSlot } from '@framework/engagement/blocks/nesting/nested';
import {
  usePicturePress,
  type VideoModalSource,
} from '@framework/engagement/blocks/pictures/use-picture-press';
import type { BlockRecord } from '@framework/engagement/records';
import { withoutUndefined } from '@framework/without-undefined';
import { memo } from 'react';
import { TouchableWithoutFeedback, View } from 'react-native';
import { type TextBelow, TextBelowImage } from './TextBelowImage';

/** Any block, and others below it that lead where it does. */
export interface SlideRecord extends BlockRecord {
  textBelowImage?: TextBelow;
  link?: string;
  video?: VideoModalSource;
  tag?: string;
}

interface CarouselBlockItemProps {
  item: SlideRecord;
  slideWidth: number;
  openModal?: (video: VideoModalSource) => void;
}

/** A slide. */
export const CarouselBlockItem = memo(function CarouselBlockItem({
  item: { textBelowImage, ...item },
  slideWidth,
  openModal,
}: CarouselBlockItemProps) {
  const { slidesKeepTouches } = useEdition();
  const slot = useSlot('slide', {}, withoutUndefined({ parentWidth: slideWidth, openModal }));
  // `textBelowImage` is already taken out of `item`, so neither this press nor the block drawn
  // below gets it.
  const press = usePicturePress({ ...item, openModal });
  const slide = (
    <View>
      {drawNested({ ...item, isReel: true }, slot)}
      <TextBelowImage textBelowImage={textBelowImage} slideWidth={slideWidth} onPress={press} />
    </View>
  );
  // The wrapper has no press handler of its own. Without `accessible={false}` a screen reader
  // would take the whole slide for one element, and `focusable={false}` keeps it from being a stop
  // for the keyboard.
  return slidesKeepTouches ? (
    <TouchableWithoutFeedback accessible={false} focusable={false}>
      {slide}
    </TouchableWithoutFeedback>
  ) : (
    slide
  );
});
