import type { EngagementService } from '@framework/engagement/client/engagement-service';
import type { DeepLinkEvent, DynamicData, NavigateToPostEvent } from '@framework/engagement/records';
import type { FeedTracker } from '@framework/engagement/tracker';
import type { ComponentType, ReactNode } from 'react';
import type { AccessibilityRole, ViewStyle } from 'react-native';

/** What the screen gives the blocks on it, and those that lay out others hand on. */
export interface FeedProps {
  /** Keeps what shoppers answer. */
  api?: Pick<EngagementService, 'setProfileAttributes'>;
  bgPadding?: ViewStyle;
  bravixEnvironment?: string;
  dynamicData?: DynamicData;
  feedType?: string;
  handleAttributeChange?: (attributes: Record<string, unknown>) => void;
  handleBackPress?: (id?: string) => void;
  handleDeepLink?: (event: DeepLinkEvent) => void;
  handleNavigateToPost?: (event: NavigateToPostEvent) => void;
  /** Title and id of the post. */
  name?: string;
  postId?: string;
  plausibleService?: FeedTracker;
  portalComponents?: Record<string, ComponentType>;
}

/** The props that all blocks have in common; each adds the fields of its record. */
export interface BlockProps extends FeedProps {
  id?: string;
  tag?: string;
  componentId?: string;
  containerStyle?: ViewStyle;
  /** The room that the boxes around take at the sides. */
  cardContainerStyle?: ViewStyle;
  /** The room that the place of the block has, if it isn't that of the window. */
  parentWidth?: number;
  accessibilityLabel?: string;
  accessibilityRole?: AccessibilityRole;
  /** While pressed. */
  activeOpacity?: number;
  /** The place in an animated list, from 0. */
  animateIndex?: number;
  /** The place in a feed, from 1. */
  position?: number;
  /** Where the screen opens stories. */
  discoverPath?: string;
  children?: ReactNode;
}

const feedProps: ReadonlyArray<keyof FeedProps> = [
  'api',
  'bgPadding',
  'bravixEnvironment',
  'dynamicData',
  'feedType',
  'handleAttributeChange',
  'handleBackPress',
  'handleDeepLink',
  'handleNavigateToPost',
  'name',
  'postId',
  'plausibleService',
  'portalComponents',
];

export const pickFeedProps = (props: FeedProps): FeedProps =>
  Object.fromEntries(feedProps.filter((name) => name in props).map((name) => [name, props[name]]));
