import type { BlockProps } from '@framework/engagement/blocks/props';

/** Tells the feed's tracker, where there is one, of a press on a block that a shopper can answer to. */
export const trackPress = (
  { plausibleService, componentId, feedType, postId, name: postTitle }: BlockProps,
  press: object,
): void => plausibleService?.trackClickEvent({ componentId, feedType, postId, postTitle, ...press });
