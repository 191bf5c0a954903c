import type { BlockAction, NavigateToPostEvent } from '@framework/engagement/records';
import type { ScreenProps } from '@framework/engagement/renderer/screen';
import type { AppWindow } from '@platform/app-window';
import { createContext, use } from 'react';
import type { ViewStyle } from 'react-native';
import type { CardValue, EngagementValue } from './contexts';
import { feedEdition } from './feed-edition';
import type { SlotKeys } from './nesting/slots';
import type { PressedBlock, PressRule } from './press/outcome';
import type { SizedFilm } from './videos/video-box';

/** How a story comes over the card that it is opened from, where the screen can show that. */
export type StoryOverCard = Pick<ScreenProps, 'animate' | 'animateScroll' | 'cardPosition' | 'onBack'>;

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
  /** Tells whether the screen can open one. */
  openStory: (event: NavigateToPostEvent, screen: EngagementValue, over?: StoryOverCard) => boolean;
  closeStory: (story: Pick<ScreenProps, 'id' | 'discoverPath'>, screen: EngagementValue) => void;
  /** Blocks that may not stand inside certain others. */
  barred: SlotKeys;
  /** A button with neither text nor icon is drawn. */
  emptyButtons: boolean;
  /** A touch on a slide doesn't reach the card around its carousel. */
  slidesKeepTouches: boolean;
  /** The size of a film. */
  videoBox: (film: SizedFilm, window: AppWindow) => Pick<ViewStyle, 'width' | 'height'>;
  /** A film that a slide stands for fills the screen. Else it keeps its shape. */
  slidesFillScreen: boolean;
  /** A film in a card can be started there, if it doesn't begin by itself. Else all presses are those on the card. */
  playsInCards: boolean;
  /** The feed's analytics hear of what happens in a post. */
  isCounted: boolean;
  /** On the screen of a post, a block with a name goes by that, not by the title of the post. None has it from another. */
  keepsOwnNames: boolean;
  /** In a list, a linked line without a picture begins where those with one do. */
  indentsLinkedRows: boolean;
}

export const EditionContext = createContext<BlockEdition>(feedEdition);

export const useEdition = (): BlockEdition => use(EditionContext);
