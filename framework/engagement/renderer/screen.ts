import type { EngagementValue } from '@framework/engagement/blocks/contexts';
import type { BlockEdition } from '@framework/engagement/blocks/edition';
import type { Blocks } from '@framework/engagement/blocks/nesting/nested';
import type { FeedProps } from '@framework/engagement/blocks/props';
import type { BlockAction, EngagementTag, StoryRecord } from '@framework/engagement/records';
import type { ReactElement, ReactNode, Ref } from 'react';
import type { FlatList, FlatListProps, ViewStyle } from 'react-native';
import type { TagBarProps } from './TagsNavigation';

/** What a screen does when it is asked to, or else the kit that the screen belongs to. */
export interface ScreenHandlers
  extends Pick<
    EngagementValue,
    'handleDeepLink' | 'handleNavigateToPost' | 'handleBackPress' | 'handleVideoModalOpen'
  > {
  /** Opens a page of the web. */
  handleWebPage?: (url: string) => void;
}

/** The content of a screen, and how it is shown. */
export interface ScreenProps
  extends ScreenHandlers,
    TagBarProps,
    Pick<
      EngagementValue,
      'language' | 'cardPosition' | 'displayName' | 'touchableActiveOpacity' | 'navigator'
    >,
    Pick<FeedProps, 'dynamicData' | 'handleAttributeChange' | 'plausibleService'>,
    Pick<FlatListProps<unknown>, 'contentInsetAdjustmentBehavior'> {
  json: StoryRecord;
  /** Of the post. */
  id?: string;
  name?: string;
  /** Where stories are opened, if they have an address. */
  discoverPath?: string;
  /** How links are then opened, in the builder's package. */
  deepLinkMethod?: 'open' | 'openInTab' | 'push' | 'replace';

  /** Loads the content anew: all of it, or what is found under a tag. */
  refreshControl?: (tagId?: string) => void;
  isLoading?: boolean;
  showTagsNav?: boolean;
  availableTags?: EngagementTag[];
  initialTag?: string;
  /** The tag that the content is found under. */
  activeTag?: string;

  /** Draws the blocks one after another, for a page that scrolls by itself. */
  noScrollView?: boolean;
  feedsRef?: Ref<FlatList>;
  hideEmptyMessage?: boolean;
  renderEmpty?: () => ReactElement;
  containerStyle?: ViewStyle;
  renderHeader?: () => ReactNode;

  /** Shows the way out of a story. */
  backButton?: boolean;
  renderBackButton?: (goBack?: EngagementValue['handleBackPress']) => ReactNode;
  backArrowPositionStyle?: ViewStyle;

  /** A story that slides over the card that it was opened from, or up to below it. */
  animate?: boolean;
  animateScroll?: boolean;
  /** Called once, when the story closes or leaves. */
  onBack?: () => void;
  /** "carousel" shows one card at a time. */
  renderType?: string;
  autoplay?: boolean;
  /** Milliseconds before the first move, and between the others. */
  autoplayDelay?: number;
  autoplayInterval?: number;
  /** Over the cards. */
  navBarTitle?: string;
  /** Begins with a greeting. */
  welcomeHeader?: boolean;
  headerName?: string;
}

/** What all screens of a kit have in common. */
export interface ScreenKit
  extends ScreenHandlers,
    Pick<FeedProps, 'api' | 'bravixEnvironment' | 'portalComponents'> {
  edition: BlockEdition;
  /** Those that may stand inside others. */
  blocks: Blocks;
  /** With the app's own. */
  allBlocks: Blocks;
  /** What becomes of an action, by its type. */
  actions: Record<string, (action: BlockAction, screen: ScreenProps) => void>;
}
