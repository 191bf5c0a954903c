import type { ComponentType } from 'react';
import { BravixContent } from './builder/BravixContent';
import { Card } from './cards/Card';
import { InteractiveCountdown } from './interactive/InteractiveCountdown';
import { InteractiveLike } from './interactive/InteractiveLike';
import { InteractivePoll } from './interactive/InteractivePoll';
import { InteractiveQuiz } from './interactive/InteractiveQuiz';
import { InteractiveShare } from './interactive/InteractiveShare';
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

  // Cards
  Card,

  // Parts of the app
  BravixContent,

  // Answered by shoppers
  InteractiveCountdown,
  InteractivePoll,
  InteractiveQuiz,
  InteractiveLike,
  InteractiveShare,

  // Around the items of a list
  InboxWrapper,
  WhiteInboxWrapper,
  story: Story,
};

export const blocks: Blocks = new Map(Object.entries(blocksByKey as Record<string, Block>));
