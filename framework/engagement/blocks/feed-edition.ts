/*
 * Decides what a press or a story does when blocks are drawn in the feed, as the default of
 * EditionContext. A press goes through stamp, which settles the name, id and tag, and then through
 * follow, which turns card, block and stamp into an outcome or into nothing. Of './edition' just
 * the types are imported, because that module loads this object at run time and a value import
 * would close a circle.
 */
import { withoutUndefined } from '@framework/without-undefined';
import type { CardValue } from './contexts';
import type { BlockEdition } from './edition';
import type { BlockKey } from './keys';
import type { Outcome, PressedBlock } from './press/outcome';
import { videoBox } from './videos/video-box';

/** A block may name a post of its own. */
const stamp: BlockEdition['stamp'] = (card, { actions, tag, contentType }) =>
  withoutUndefined({
    name: actions?.name ?? card.name,
    id: actions?.id ?? card.id,
    tag: actions?.tag ?? tag,
    contentType,
    postPosition: card.postPosition,
  });

/** In a card whose action has a type, every press is one on the card. */
function follow(
  { cardActions, story }: CardValue,
  { link, actions, feedType }: PressedBlock,
  about: ReturnType<typeof stamp>,
): Outcome | undefined {
  // A destination is passed for a block's own link alone, so clicks on a card's action go without
  // one.
  const click = (clickType?: string | null, destination?: string) =>
    withoutUndefined({
      clickType: clickType ?? undefined,
      postId: about.id,
      postTitle: about.name,
      feedType,
      componentTag: about.tag,
      destination,
    });
  if (cardActions?.type) {
    const { type, value } = cardActions;
    // Without a loaded story, a card of type 'story' falls through to its value; with neither, the
    // press does nothing, even if the block has a link.
    if (type === 'story' && story) return { story, click: click(type) };
    return value ? { action: { ...cardActions, ...about }, click: click(type) } : undefined;
  }
  // An empty link still counts as given: it hides the action's value, and the press then leads
  // nowhere.
  const value = link ?? actions?.value;
  const type = actions?.type ?? 'deep-link';
  // The default type goes into the action but not into the click: a bare link is sent as
  // 'deep-link' with no clickType.
  return value
    ? { action: { ...actions, type, value, ...about }, click: click(actions?.type, value) }
    : undefined;
}

const interactive: BlockKey[] = [
  'InteractiveCountdown',
  'InteractivePoll',
  'InteractiveQuiz',
  'InteractiveLike',
  'InteractiveShare',
];

/** The blocks as the app's feed draws them. */
export const feedEdition: BlockEdition = {
  followLink: (card, block) => follow(card, block, stamp(card, block)),
  pressButton(card, block) {
    const opensStory = card.story && block.actions?.type === 'story';
    // Stands in for the card's own action, so that follow takes its story branch even where the
    // card has no action or one of another type.
    const around = opensStory ? { ...card, cardActions: { type: 'story' } } : card;
    return follow(
      around,
      block,
      withoutUndefined({ ...stamp(card, block), postPosition: block.cardPosition }),
    );
  },
  stamp,
  openStory(event, { handleNavigateToPost }) {
    handleNavigateToPost?.(event);
    // True means that there is a handler, not that the post was opened.
    return handleNavigateToPost !== undefined;
  },
  closeStory: ({ id }, { handleBackPress }) => handleBackPress?.(id),
  barred: {
    Container: ['Container', 'FlexView'],
    overlay: ['ImageWithOverlay', 'FlexView', ...interactive],
    banner: ['DismissibleBanner', 'FlexView', ...interactive],
  },
  emptyButtons: false,
  slidesKeepTouches: true,
  videoBox,
  slidesFillScreen: true,
  playsInCards: true,
  isCounted: true,
  keepsOwnNames: false,
  indentsLinkedRows: true,
};
