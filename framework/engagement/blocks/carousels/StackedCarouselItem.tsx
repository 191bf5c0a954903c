/*
 * Draws the records of one slide below each other, each with its own texts, and `gap` between
 * them. All are told the full width of the slide, as they share its column.
 */
import { drawNested, useSlot } from '@framework/engagement/blocks/nesting/nested';
import type { BlockRecord } from '@framework/engagement/records';
import { memo } from 'react';
import { View } from 'react-native';
import { type TextBelow, TextBelowImage } from './TextBelowImage';

/**
 * The texts are split off before the record is drawn. They get no press here.
 */
export interface StackedRecord extends BlockRecord {
  textBelowImage?: TextBelow;
}

interface StackedCarouselItemProps {
  item: StackedRecord[];
  slideWidth: number;
  gap: number;
}

/** A slide with one block above the other. */
export const StackedCarouselItem = memo(function StackedCarouselItem({
  item: records,
  slideWidth,
  gap,
}: StackedCarouselItemProps) {
  const slot = useSlot('slide', {}, { parentWidth: slideWidth });
  return (
    <View style={{ gap }}>
      {records.map(({ textBelowImage, ...record }, index) => (
        <View key={String(index)}>
          {drawNested(record, slot)}
          <TextBelowImage textBelowImage={textBelowImage} slideWidth={slideWidth} />
        </View>
      ))}
    </View>
  );
});
