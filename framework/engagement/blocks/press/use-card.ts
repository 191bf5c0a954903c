import { type CardValue, EngagementContext } from '@framework/engagement/blocks/contexts';
import { type StoryOverCard, useEdition } from '@framework/engagement/blocks/edition';
import type { BlockProps } from '@framework/engagement/blocks/props';
import { viewStory } from '@framework/engagement/events';
import type { BlockAction, StoryGradient, StoryRecord } from '@framework/engagement/records';
import type { FeedTracker } from '@framework/engagement/tracker';
import { withoutUndefined } from '@framework/without-undefined';
import { use, useRef } from 'react';
import { type Outcome, pressCard } from './outcome';

export interface CardProps extends BlockProps {
  actions?: BlockAction;
  story?: StoryRecord;
  /** That of the screen, which the stories opened from it take over. */
  storyGradient?: StoryGradient;
}

/** Milliseconds in which a second tap still means the story that the first has opened. */
const DOUBLE_TAP = 500;

export interface CardManners {
  /** Hears of presses on the card. */
  tracker?: FeedTracker;
  /** Every press opens the story, an empty one if there is none. The card has no action. */
  isOnlyForStory?: boolean;
  /** The feed doesn't count its stories as viewed. */
  isUncounted?: boolean;
  /** Its stories have the gradient of the screen, also where that has none. */
  handsOnGradient?: boolean;
  /** Begins to make room when a press has opened the story. */
  makeRoom?: () => void;
  /** The story comes over the card, even one that is a page of the web. */
  over?: StoryOverCard;
}

/**
 * What a card offers the blocks inside it, and its own press handler, if there is something to do. That tells whether
 * something was opened.
 */
export function useCard(
  card: CardProps,
  {
    tracker,
    isOnlyForStory = false,
    isUncounted = false,
    handsOnGradient = false,
    makeRoom,
    over,
  }: CardManners = {},
): { value: CardValue; press?: () => boolean } {
  const { id, name, story, position, feedType, discoverPath } = card;
  const { componentId = '', storyGradient } = card;
  const actions = isOnlyForStory ? undefined : card.actions;
  const edition = useEdition();
  const screen = use(EngagementContext);
  const { handleAction, contentType, dynamicData } = screen;
  const post = { postId: id ?? '', postTitle: name ?? '' };

  const handleStoryAction = (opened: StoryRecord, tag?: string) => {
    viewStory.emit(
      withoutUndefined({
        title: name,
        id,
        tag,
        contentType: isUncounted ? undefined : contentType,
        postPosition: isOnlyForStory ? undefined : position,
      }),
    );
    tracker?.trackClickEvent(withoutUndefined({ componentId, ...post, path: discoverPath, tag, feedType }));
    const gradient = { storyGradient };
    const json = { ...opened, ...(handsOnGradient ? gradient : withoutUndefined(gradient)) };
    return edition.openStory(
      withoutUndefined({
        postId: post.postId,
        json,
        title: post.postTitle,
        dynamicData,
        path: discoverPath,
        tag,
      }),
      screen,
      over,
    );
  };
  const value: CardValue = {
    ...withoutUndefined({ story, cardActions: actions, id, name, postPosition: position }),
    handleStoryAction,
    isCard: true,
  };

  const openedAt = useRef(0);
  const outcome: Outcome | undefined = isOnlyForStory
    ? { story: story ?? {} }
    : pressCard(value, edition.stamp(value, { tag: actions?.tag, contentType }), {
        click: withoutUndefined({ componentId, feedType, ...post }),
        opensPages: over !== undefined,
      });
  if (!outcome || !handleAction) return { value };
  return {
    value,
    press() {
      if ('story' in outcome) {
        if (Date.now() - openedAt.current < DOUBLE_TAP) return false;
        const isOpen = handleStoryAction(outcome.story, outcome.tag);
        if (isOpen) {
          openedAt.current = Date.now();
          makeRoom?.();
        }
        return isOpen;
      }
      if (outcome.click) tracker?.trackClickEvent(outcome.click);
      handleAction(outcome.action);
      return true;
    },
  };
}
