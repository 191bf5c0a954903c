/*
 * Decides for the builder's package what a press leads to, how stories open and close, and how
 * large a film is. The press rules only return an outcome, either an action or a story, and open
 * nothing themselves. openStory then chooses between a modal over the card, a path of the app's
 * own navigator and a push onto the screen's navigator; closeStory has to choose by the same
 * discoverPath to leave the right one.
 */
import { NAVIGATOR_TOKEN } from '@framework/app-shell/router';
import { attempt } from '@framework/attempt';
import type { BlockEdition } from '@framework/engagement/blocks/edition';
import { heightAt } from '@framework/engagement/blocks/pictures/picture-size';
import type { PressRule } from '@framework/engagement/blocks/press/outcome';
import { roomForFilm } from '@framework/engagement/blocks/videos/video-box';
import type { BlockAction } from '@framework/engagement/records';
import { Injector } from '@framework/injector';
import { withoutUndefined } from '@framework/without-undefined';
import type { Options } from '@platform/navigation';
import { STORY_SCREEN } from './StoryScreen';

/** Of a story that comes over its card. */
const seeThrough: Options = {
  topBar: { visible: false },
  bottomTabs: { visible: false },
  layout: { backgroundColor: 'transparent' },
  modalPresentationStyle: 'overCurrentContext',
  // It moves by itself.
  animations: { showModal: { enabled: false } },
};

/** A button follows its own action. Only where it has none does the card's serve. */
const pressButton: PressRule = (card, { action, actions, id, name, cardPosition: position }) => {
  const { story, cardActions } = card;
  const wantsStory = action === 'story';
  if (story || wantsStory) {
    // Comes before the button's own action is looked at, so each button in a card with an article
    // opens that article.
    if (story?.html)
      return { action: withoutUndefined({ type: 'blog-url', value: story.html.link, position }) };
    // A type of null counts as a wish for the story, a missing type does not.
    const isForStory = actions && (actions.type === null || actions.type === 'story');
    if (wantsStory || isForStory) return story && { story };
    // Beside a story, a button without an action does nothing, even if the card has an action that
    // could serve.
    if (!actions) return undefined;
  }
  // The type alone settles whose action is followed. A button with a type but no value therefore
  // ends in undefined and does not fall back to the card's.
  const followed: BlockAction | undefined = actions?.type ? actions : cardActions;
  return followed?.type && followed.value
    ? { action: { ...followed, ...withoutUndefined({ name, id, position }) } }
    : undefined;
};

/** The blocks as the builder's package draws them. */
export const builderEdition: BlockEdition = {
  followLink: (_card, { link }) => (link ? { action: { type: 'deep-link', value: link } } : undefined),
  pressButton,
  stamp: () => ({}),
  // Tells whether there was a navigator to open the story with, not whether it opened: attempt
  // runs on unawaited, and a failure there is only logged.
  openStory({ postId: id, json, title: name, dynamicData, path: discoverPath }, screen, over) {
    const { navigator, language } = screen;
    if (over) {
      const passProps = { json, backButton: true, language, name, id, ...over };
      const component = { name: STORY_SCREEN, options: seeThrough, passProps };
      void attempt(() => navigator?.showModal({ component }));
      return navigator !== undefined;
    }
    if (discoverPath) {
      // One trailing slash is dropped and the id is encoded: "/discover/" with the id "a b"
      // becomes "/discover/a%20b".
      const data = { json, backButton: true, name, discoverPath };
      const path = `${discoverPath.replace(/\/$/, '')}/${encodeURIComponent(id)}`;
      void attempt(() => Injector.require(NAVIGATOR_TOKEN).open(path, data));
      return true;
    }
    const passProps = withoutUndefined({ json, backButton: true, name, id, dynamicData });
    const options = { topBar: { visible: false } };
    void attempt(() => navigator?.push({ component: { name: STORY_SCREEN, options, passProps } }));
    return navigator !== undefined;
  },
  closeStory({ discoverPath }, { navigator }) {
    void attempt(() => (discoverPath ? Injector.require(NAVIGATOR_TOKEN) : navigator)?.pop());
  },
  barred: {},
  emptyButtons: true,
  slidesKeepTouches: false,
  // A known ratio goes before a height in style, and a height of 0 counts as none and gives 200.
  // Width and height set on the film itself stay in film and reach roomForFilm only.
  videoBox({ source, style, parentWidth, ...film }, window) {
    const width = roomForFilm(parentWidth || window.width, film);
    return { width, height: heightAt(source?.ratio, width) ?? (style?.height || 200) };
  },
  slidesFillScreen: false,
  playsInCards: false,
  isCounted: false,
  keepsOwnNames: true,
  indentsLinkedRows: false,
};
