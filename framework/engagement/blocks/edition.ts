import type { BlockAction, NavigateToPostEvent } from '@framework/engagement/records';
import { createContext, use } from 'react';
import type { CardValue, EngagementValue } from './contexts';
import { feedEdition } from './feed-edition';
import type { SlotKeys } from './nesting/slots';
import type { PressedBlock, PressRule } from './press/outcome';

/**
 * The feed and the builder's package draw the same blocks. What differs between the two is told here, and nowhere else.
 */
export interface BlockEdition {
  /** A press on a picture, a tile, an icon text or a title. */
  followLink: PressRule;
  /** A press on a button. */
  pressButton: PressRule;
  /** What an action that a block or a card sends by itself tells of its post. */
  stamp: (card: CardValue, block: PressedBlock) => Partial<BlockAction>;
  openStory: (event: NavigateToPostEvent, screen: EngagementValue) => void;
  /** Blocks that may not stand inside certain others. */
  barred: SlotKeys;
  /** A button with neither text nor icon is drawn. */
  emptyButtons: boolean;
  /** A touch on a slide doesn't reach the card around its carousel. */
  slidesKeepTouches: boolean;
  /** In a list, a linked line without a picture begins where those with one do. */
  indentsLinkedRows: boolean;
}

export const EditionContext = createContext<BlockEdition>(feedEdition);

export const useEdition = (): BlockEdition => use(EditionContext);
