import { CardContext, EngagementContext } from '@framework/engagement/blocks/contexts';
import { type BlockEdition, useEdition } from '@framework/engagement/blocks/edition';
import type { FeedTracker } from '@framework/engagement/tracker';
import { use } from 'react';
import { followOwnLink, type PressedBlock, type PressRule } from './outcome';

/** Few blocks tell the tracker of their presses. */
type Pressed = Omit<PressedBlock, 'cardPosition'> & { plausibleService?: FeedTracker };

const withRule =
  (choose: (edition: BlockEdition) => PressRule) =>
  ({ plausibleService, ...block }: Pressed): (() => void) | undefined => {
    const rule = choose(useEdition());
    const card = use(CardContext);
    const { handleAction, contentType, cardPosition } = use(EngagementContext);
    const outcome = rule(card, { contentType, ...block, cardPosition });
    if (!outcome || !handleAction) return undefined;
    return () => {
      if (outcome.click) plausibleService?.trackClickEvent(outcome.click);
      if ('action' in outcome) handleAction(outcome.action);
      else card.handleStoryAction?.(outcome.story, outcome.tag);
    };
  };

// Each gives the press handler of a block, if there is something to do.

/** For a picture, a tile, an icon text or a title. */
export const useLinkPress = withRule(({ followLink }) => followLink);

export const useButtonPress = withRule(({ pressButton }) => pressButton);

/** For a text or a banner. */
export const useOwnLinkPress = withRule(
  ({ stamp }) =>
    (card, block) =>
      followOwnLink(card, block, stamp(card, block)),
);
