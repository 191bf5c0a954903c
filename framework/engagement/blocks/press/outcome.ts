import type { CardValue } from '@framework/engagement/blocks/contexts';
import type { BlockAction, StoryRecord } from '@framework/engagement/records';
import { withoutUndefined } from '@framework/without-undefined';

/** What comes of a press: the screen gets an action, or the card around the block opens a story. */
export type Outcome = ({ action: BlockAction } | { story: StoryRecord; tag?: string }) & {
  /** What the feed's tracker hears of it, where there is one. */
  click?: object;
};

/** What a press rule asks a block, and the screen that it is on. */
export interface PressedBlock {
  link?: string;
  actions?: BlockAction;
  /** "story" asks for that of the card. */
  action?: string;
  id?: string;
  name?: string;
  tag?: string;
  contentType?: string;
  feedType?: string;
  componentId?: string;
  cardPosition?: number;
}

/** Nothing when there is nothing to do: such a block leaves the press to the card around it. */
export type PressRule = (card: CardValue, block: PressedBlock) => Outcome | undefined;

/** A text or a banner follows its own link, whatever card it stands in. */
export const followOwnLink = (
  { id, name }: CardValue,
  { link, tag, feedType, componentId }: PressedBlock,
  stamp: Partial<BlockAction>,
): Outcome | undefined =>
  // Content may hold anything there.
  link && typeof link === 'string'
    ? {
        action: { type: 'deep-link', value: link, ...stamp },
        click: withoutUndefined({
          clickType: 'deep-link',
          postId: id,
          postTitle: name,
          feedType,
          componentTag: tag,
          componentId,
        }),
      }
    : undefined;

/** A card opens its story, unless its action is another one. Only that counts as a click by itself. */
export const pressCard = (
  { story, cardActions: actions }: CardValue,
  stamp: Partial<BlockAction>,
  { click, opensPages = false }: { click?: object; opensPages?: boolean } = {},
): Outcome | undefined => {
  // An action that an editor has begun, without a type, stands for nothing yet.
  const isForStory = !actions || actions.type === null || actions.type === 'story';
  if (story && isForStory) {
    return story.html && !opensPages
      ? { action: { type: 'blog-url', value: story.html.link } }
      : { story, tag: actions?.tag };
  }
  return actions?.type && actions.value ? { action: { ...actions, ...stamp }, click } : undefined;
};
