import { NAVIGATOR_TOKEN } from '@framework/app-shell/router';
import type { BlockEdition } from '@framework/engagement/blocks/edition';
import type { PressRule } from '@framework/engagement/blocks/press/outcome';
import { type BlockAction, known } from '@framework/engagement/records';
import { Injector } from '@framework/injector';

/** The screen that shows a story, registered by the host. */
export const STORY_SCREEN = 'EngagementComp';

/** A button follows its own action. Only where it has none does the card's serve. */
const pressButton: PressRule = (card, { action, actions, id, name, cardPosition: position }) => {
  const { story, cardActions } = card;
  const wantsStory = action === 'story';
  if (story || wantsStory) {
    if (story?.html) return { action: known({ type: 'blog-url', value: story.html.link, position }) };
    const isForStory = actions && (actions.type === null || actions.type === 'story');
    if (wantsStory || isForStory) return story && { story };
    if (!actions) return undefined;
  }
  const followed: BlockAction | undefined = actions?.type ? actions : cardActions;
  return followed?.type && followed.value
    ? { action: { ...followed, ...known({ name, id, position }) } }
    : undefined;
};

/** The blocks as the builder's package draws them. */
export const builderEdition: BlockEdition = {
  followLink: (_card, { link }) => (link ? { action: { type: 'deep-link', value: link } } : undefined),
  pressButton,
  stamp: () => ({}),
  openStory({ postId: id, json, title: name, dynamicData, path: discoverPath }, { navigator }) {
    if (discoverPath) {
      const data = { json, backButton: true, name, discoverPath };
      void Injector.require(NAVIGATOR_TOKEN).open(`${discoverPath}/${encodeURIComponent(id)}`, data);
      return;
    }
    const passProps = { json, backButton: true, name, id, dynamicData };
    const options = { topBar: { visible: false } };
    navigator
      ?.push({ component: { name: STORY_SCREEN, options, passProps } })
      .catch((error) => console.warn('A story could not be opened', error));
  },
  barred: {},
  emptyButtons: true,
  slidesKeepTouches: false,
  indentsLinkedRows: false,
};
