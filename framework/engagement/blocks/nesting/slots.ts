import type { BlockKey } from '@framework/engagement/blocks/keys';

/** The places inside a block where records of an editor's choice stand. */
export type SlotName =
  | 'Container'
  | 'ComponentRow'
  | 'FlexView'
  | 'CustomCarousel'
  | 'SideBySideImages'
  | 'overlay'
  | 'banner'
  | 'slide';

export type SlotKeys = Partial<Record<SlotName, readonly BlockKey[]>>;

/** Where only few blocks fit. */
export const onlyIn: SlotKeys = {
  ComponentRow: ['Text', 'Image', 'CTA', 'ComponentRow', 'InteractiveLike', 'InteractiveShare'],
  FlexView: [
    'Text',
    'Image',
    'CTA',
    'ComponentRow',
    'BravixContent',
    'Divider',
    'Container',
    'IconText',
    'InteractiveCountdown',
    'InteractiveLike',
    'InteractivePoll',
    'InteractiveQuiz',
    'InteractiveShare',
    'ImageWithOverlay',
  ],
  CustomCarousel: ['Text', 'IconText', 'TextBanner', 'ImageWithText', 'Image', 'ImageWithOverlay'],
  SideBySideImages: ['Image', 'ImageWithOverlay'],
};

/** Layouts pass for the screen: what it gives its blocks, theirs get too. */
export const layouts: readonly SlotName[] = ['Container', 'ComponentRow', 'FlexView'];
