import type { ImageSourcePropType, ImageStyle, ImageURISource, TextStyle, ViewStyle } from 'react-native';

/** What a press asks the screen to do. */
export interface BlockAction {
  /** "deep-link", "phone", "email", "story", "blog-url" or "web-url". */
  type?: string | null;
  value?: string;
  /** Title and id of the post that it comes from. */
  name?: string;
  id?: string;
  tag?: string;
  /** The kind of content that the post is shown in, such as "feed" or "story". */
  contentType?: string;
  position?: number;
  postPosition?: number;
  /** Of an e-mail. */
  subject?: string;
  body?: string;
}

/**
 * A piece of content, as an editor has made it. Only the fields that concern more than one block are told here; all
 * others are props of the block that the type names.
 */
export interface BlockRecord {
  private_type?: string;
  private_blocks?: BlockRecord[];
  id?: string;
  key?: string;
  /** The title of the post. */
  name?: string;
  postId?: string;
  containerStyle?: ViewStyle;
  actions?: BlockAction;
  story?: StoryRecord;
  [field: string]: unknown;
}

export interface StoryGradient {
  enabled?: boolean;
  /** How far the story is scrolled when the gradient begins to appear, and when it is all there. */
  startFadePosition?: number;
  endFadePosition?: number;
}

export interface TabbedItem {
  key: string;
  /** "Image" or "Video". */
  private_type?: string;
  /** That of a film is its `src`. */
  source?: ImageURISource & { src?: string };
  textOverlay?: {
    enabled?: boolean;
    options?: {
      verticalAlignment?: string;
      horizontalAlignment?: string;
      verticalDistanceFromEdge?: number;
      horizontalDistanceFromEdge?: number;
    };
    /** Text blocks. */
    Title?: BlockRecord;
    Subtitle?: BlockRecord;
  };
}

/** What a post opens: content of its own, or a web page. */
export interface StoryRecord extends BlockRecord {
  html?: { link: string };
  storyGradient?: StoryGradient;
  /** The story is shown item by item, one for each press. */
  tabbedItems?: TabbedItem[];
  /** Lies behind the whole story. */
  fullScreenCardImage?: ImageSourcePropType;
  /** Shown in place of blocks when there are none. */
  empty?: { message?: string; textStyle?: TextStyle };
  backArrow?: ImageStyle;
  backArrowPosition?: ViewStyle;
  pageCounterStyle?: ViewStyle;
  pageNumberStyle?: TextStyle;
  navBarTitleStyle?: TextStyle;
  headerTitleStyle?: TextStyle;
}

/** A post in a feed. */
export interface FeedRecord extends BlockRecord {
  /** Ids of the tags under which it is found. */
  tags?: string[];
  /** Another name under which its story can be opened. */
  deeplinkTag?: string;
}

export interface EngagementTag {
  id: string;
  slug: string;
  title: string;
}

export interface DeepLinkEvent {
  url: string;
  postId?: string;
  postTitle?: string;
  /** Known of the blocks of a feed, not of a page inside one. */
  componentTag?: string;
  tag?: string;
  feedType?: string;
}

export interface NavigateToPostEvent {
  postId: string;
  json: StoryRecord;
  title: string;
  dynamicData?: DynamicData;
  path?: string;
  tag?: string;
}

/** How posts are shown: one below the other, or one at a time. */
export const feedTypeOf = ({ private_type }: BlockRecord): string =>
  private_type === 'stacked-feed' ? private_type : 'scrollable-feed';

/** Texts that stand in for the placeholders of the content, by their keys. */
export type DynamicData = Record<string, unknown>;
