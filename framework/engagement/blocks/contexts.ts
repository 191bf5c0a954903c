import type {
  BlockAction,
  DeepLinkEvent,
  DynamicData,
  NavigateToPostEvent,
  StoryRecord,
} from '@framework/engagement/records';
import type { FeedTracker } from '@framework/engagement/tracker';
import type { Layout } from '@platform/navigation';
import { type ComponentType, createContext } from 'react';
import type { FeedProps } from './props';

/** What a screen offers the blocks on it. */
export interface EngagementValue {
  handleAction?: (action: BlockAction) => void;
  handleNavigateToPost?: (event: NavigateToPostEvent) => void;
  handleDeepLink?: (event: DeepLinkEvent) => void;
  handleBackPress?: (id?: string) => void;
  handleVideoModalOpen?: (video: object) => void;
  /** Given by a host whose stories are screens of a name, in place of the handlers. What it returns is its own. */
  navigator?: Record<'push' | 'showModal', (layout: Layout) => unknown> & { pop: () => unknown };
  /** Of the post that is shown. */
  id?: string;
  name?: string;
  /** The story that is shown. */
  story?: StoryRecord;
  /** The kind of content that is shown, such as "feed" or "story". */
  contentType?: string;
  feedType?: string;
  language?: string;
  /** For the app's own blocks. */
  displayName?: string;
  cardPosition?: number;
  dynamicData?: DynamicData;
  touchableActiveOpacity?: number;
  plausibleService?: FeedTracker;
  portalComponents?: Record<string, ComponentType>;
  bravixEnvironment?: string;
  api?: FeedProps['api'];
}

/** What a card offers the blocks inside it. */
export interface CardValue {
  story?: StoryRecord;
  /** Opens a story as the card does its own. */
  handleStoryAction?: (story: StoryRecord, tag?: string) => void;
  cardActions?: BlockAction;
  id?: string;
  name?: string;
  isCard?: true;
  postPosition?: number;
}

/** Outside a screen blocks are drawn, and a press does nothing. */
export const EngagementContext = createContext<EngagementValue>({});
export const CardContext = createContext<CardValue>({});
