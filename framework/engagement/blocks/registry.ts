import type { ComponentType } from 'react';
import { Card } from './cards/Card';
import { ImageCarouselV2 } from './carousels/ImageCarouselV2';
import { StackedImageCarousel } from './carousels/StackedImageCarousel';
import type { BlockKey } from './keys';
import type { Block, Blocks } from './nesting/nested';
import { ImageBlock } from './pictures/ImageBlock';
import { ImageWithOverlay } from './pictures/ImageWithOverlay';
import { CTABlock } from './texts/CTABlock';
import { CTARow } from './texts/CTARow';
import { TextBlock } from './texts/TextBlock';
import { InboxWrapper } from './wrappers/InboxWrapper';
import { Story } from './wrappers/Story';
import { WhiteInboxWrapper } from './wrappers/WhiteInboxWrapper';

/** What draws each type of record. A type without an entry is left out of the content. */
const blocksByKey: Partial<Record<BlockKey, ComponentType<never>>> = {
  // Texts and buttons
  Text: TextBlock,
  CTA: CTABlock,
  CTARow,

  // Pictures
  Image: ImageBlock,
  ImageWithOverlay,

  // Carousels
  ImageCarouselV2,
  StackedImageCarousel,

  // Cards
  Card,

  // Around the items of a list
  InboxWrapper,
  WhiteInboxWrapper,
  story: Story,
};

export const blocks: Blocks = new Map(Object.entries(blocksByKey as Record<string, Block>));
