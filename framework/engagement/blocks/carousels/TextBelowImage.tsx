/*
 * Draws the blocks that belong below a slide's own block, in one press area with padding and a
 * background.
 */
import { drawNestedList, useSlot } from '@framework/engagement/blocks/nesting/nested';
import { PressArea } from '@framework/engagement/blocks/press/PressArea';
import type { BlockRecord } from '@framework/engagement/records';

/** What a slide may have below its block. */
export interface TextBelow {
  enabled?: boolean;
  items?: BlockRecord[];
  options?: { padding?: number; backgroundColor?: string };
}

interface TextBelowImageProps {
  textBelowImage?: TextBelow;
  slideWidth: number;
  onPress?: () => void;
}

export function TextBelowImage({ textBelowImage = {}, slideWidth, onPress }: TextBelowImageProps) {
  const { enabled, items = [], options: { padding = 0, backgroundColor } = {} } = textBelowImage;
  // The padding is taken off on both sides: a slide of 274 with a padding of 12 leaves 250. As a
  // hook this has to run before the early return, since hooks must be called in the same order on
  // every render.
  const slot = useSlot('slide', {}, { parentWidth: slideWidth - 2 * padding });
  if (!enabled || items.length === 0) return null;
  return (
    <PressArea holdsBlocks onPress={onPress} style={{ padding, backgroundColor }}>
      {drawNestedList(items, slot)}
    </PressArea>
  );
}
