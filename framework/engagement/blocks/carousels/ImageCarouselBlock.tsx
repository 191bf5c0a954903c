/*
 * Lays out picture tiles with their texts as the slides of a `SnapRow`, with a page counter below
 * them if the record asks for one. The counter is passed as a child of the row because it reads
 * the slide in view from the context that the row provides.
 */
import {
  type ImageTextItem,
  type ImageTextOptions,
  RenderImageTextItem,
} from '@framework/engagement/blocks/grids/RenderImageTextItem';
import { useRoom } from '@framework/engagement/blocks/nesting/use-room';
import { memo } from 'react';
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { PageCounter } from './PageCounter';
import { type CarouselFields, SnapRow } from './SnapRow';
import { slideSize } from './slide-size';

interface ImageCarouselProps extends CarouselFields {
  items?: ImageTextItem[];
  options?: CarouselFields['options'] & ImageTextOptions;
  headerStyle?: TextStyle;
  textStyle?: TextStyle;
  additionalStyle?: TextStyle;
  pageCounter?: boolean;
  pageCounterStyle?: ViewStyle;
  pageNumberStyle?: TextStyle;
}

/** Pictures with texts. */
export const ImageCarouselBlock = memo(function ImageCarouselBlock({
  items = [],
  ...carousel
}: ImageCarouselProps) {
  // These stay in `carousel` as well: the row reads the alignment and the look of inactive slides
  // from the same `options`.
  const { options, headerStyle, textStyle, additionalStyle } = carousel;
  // In a room of 343 points, 80 percent gives tiles 274 wide. The row needs the same number to
  // snap by.
  const size = slideSize(useRoom(carousel), options);
  const lines = { eyebrow: undefined, header: headerStyle, text: textStyle, additional: additionalStyle };
  return (
    <SnapRow
      {...carousel}
      {...size}
      slides={items.map((item, index) => (
        <RenderImageTextItem
          key={String(index)}
          data={item}
          options={options}
          lines={lines}
          itemWidth={size.slideWidth}
          style={styles.tile}
        />
      ))}
    >
      {carousel.pageCounter && (
        <PageCounter style={carousel.pageCounterStyle} textStyle={carousel.pageNumberStyle} />
      )}
    </SnapRow>
  );
});

/**
 * Slides are as high as the highest of them, and a lower tile grows to fill its own.
 */
const styles = StyleSheet.create({ tile: { flexGrow: 1 } });
