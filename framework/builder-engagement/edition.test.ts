/*
 * Sets the feed's edition of the blocks beside the builder's and pins down where they agree and
 * where they differ. The tables run the same card and block through both editions and compare the
 * outcomes, shortened by told to a word or two. Further tests cover a press on the card itself,
 * which takes no edition, the data that an action carries along, and the size of films.
 */
import type { CardValue } from '@framework/engagement/blocks/contexts';
import type { BlockEdition } from '@framework/engagement/blocks/edition';
import { feedEdition } from '@framework/engagement/blocks/feed-edition';
import { followOwnLink, type PressedBlock, pressCard } from '@framework/engagement/blocks/press/outcome';
import type { SizedFilm } from '@framework/engagement/blocks/videos/video-box';
import type { BlockAction } from '@framework/engagement/records';
import { builderEdition } from './edition';

/**
 * The fixtures differ in what decides an outcome: a story without html opens as a story, one with
 * html.link counts as an article. The values /own and /card show whose action has won.
 */
const story = { private_type: 'story' };
const article = { html: { link: 'https://article' } };
const own = { type: 'deep-link', value: '/own' };
const cards: BlockAction = { type: 'deep-link', value: '/card' };
const opensStory = { type: 'story' };

/** What was asked for, in a word: the value of an action, or "story". */
const told = (outcome: ReturnType<BlockEdition['followLink']>) =>
  outcome && ('story' in outcome ? 'story' : `${outcome.action.type} ${outcome.action.value}`);

// After the card and the block come the results expected of the feed and of the builder; a missing
// one means that the press leads nowhere. The builder lets the block's own action win over the
// card's, and an article win over both. An action of type "story" without a story or a value gives
// undefined there, where the feed falls back to the card's /card.
test.each<[string, CardValue, PressedBlock, feed?: string, builder?: string]>([
  ['outside a card', {}, { actions: own }, 'deep-link /own', 'deep-link /own'],
  ['without a type', {}, { actions: { value: '/own' } }, 'deep-link /own', undefined],
  ['without an action', {}, {}, undefined, undefined],
  ['in a card with an action', { cardActions: cards }, { actions: own }, 'deep-link /card', 'deep-link /own'],
  ['of a card with an action', { cardActions: cards }, {}, 'deep-link /card', 'deep-link /card'],
  ['in a card with a story', { story }, { actions: own }, 'deep-link /own', 'deep-link /own'],
  ['of a card with a story', { story }, {}, undefined, undefined],
  ['for the story', { story }, { actions: opensStory }, 'story', 'story'],
  [
    'for the story, beside an action',
    { story, cardActions: cards },
    { actions: opensStory },
    'story',
    'story',
  ],
  [
    'for a story that there is not',
    { cardActions: cards },
    { actions: opensStory },
    'deep-link /card',
    undefined,
  ],
  [
    'in a card with an article',
    { story: article },
    { actions: own },
    'deep-link /own',
    'blog-url https://article',
  ],
])('a button %s', (_case, card, block, feed, builder) => {
  expect(told(feedEdition.pressButton(card, block))).toBe(feed);
  expect(told(builderEdition.pressButton(card, block))).toBe(builder);
});

// The builder looks at the link alone, so its column is /own wherever there is a link and empty
// elsewhere. In the feed the card's action comes first, even one of type "phone" without a value,
// which then leads nowhere although the picture has a link.
test.each<[string, CardValue, link?: string, feed?: string, builder?: string]>([
  ['outside a card', {}, '/own', 'deep-link /own', 'deep-link /own'],
  ['in a card with an action', { cardActions: cards }, '/own', 'deep-link /card', 'deep-link /own'],
  [
    'in a card whose action goes nowhere',
    { cardActions: { type: 'phone' } },
    '/own',
    undefined,
    'deep-link /own',
  ],
  ['in a card that opens its story', { story, cardActions: opensStory }, '/own', 'story', 'deep-link /own'],
  ['without a link, in a card with a story', { story }, undefined, undefined, undefined],
  [
    'without a link, in a card with an action',
    { cardActions: cards },
    undefined,
    'deep-link /card',
    undefined,
  ],
])('a picture %s', (_case, card, link, feed, builder) => {
  expect(told(feedEdition.followLink(card, { link }))).toBe(feed);
  expect(told(builderEdition.followLink(card, { link }))).toBe(builder);
});

// No action at all, type null and type "story" each open the story, but an action object without a
// type opens nothing. An action with another type and a value goes before the story.
test.each<[string, CardValue, expected?: string]>([
  ['a story', { story }, 'story'],
  ['a story and an action for it', { story, cardActions: opensStory }, 'story'],
  ['a story and an action of type null', { story, cardActions: { type: null } }, 'story'],
  ['a story and an action without a type', { story, cardActions: {} }, undefined],
  ['a story and another action', { story, cardActions: cards }, 'deep-link /card'],
  ['an article', { story: article }, 'blog-url https://article'],
  ['an action', { cardActions: cards }, 'deep-link /card'],
  ['neither', {}, undefined],
])('a card with %s', (_case, card, expected) => {
  expect(told(pressCard(card, {}))).toBe(expected);
});

// The same card without opensPages gives blog-url, as the table above shows.
test('a card that its story comes over opens an article, too, as a story', () => {
  expect(told(pressCard({ story: article }, {}, { opensPages: true }))).toBe('story');
});

test('an action tells of its post, and keeps what its editor has given it', () => {
  const card: CardValue = { id: 'p1', name: 'Summer', postPosition: 3 };
  const mail = { type: 'email', value: 'hi@solvane.example', subject: 'Q&A' };
  const block = {
    actions: mail,
    tag: 'hero',
    contentType: 'feed',
    cardPosition: 0,
    id: 'b1',
    name: 'Mail us',
  };
  // A strict comparison, so an extra key fails even if its value is undefined. The feed takes id
  // and name from the card, and the block's cardPosition 0 goes before the card's postPosition 3:
  // a zero must count as a position.
  expect(feedEdition.pressButton(card, block)).toStrictEqual({
    action: { ...mail, id: 'p1', name: 'Summer', tag: 'hero', contentType: 'feed', postPosition: 0 },
    click: {
      clickType: 'email',
      postId: 'p1',
      postTitle: 'Summer',
      componentTag: 'hero',
      destination: 'hi@solvane.example',
    },
  });
  // Here id and name are the block's, the position is called position, and there is no click to
  // report.
  expect(builderEdition.pressButton(card, block)).toStrictEqual({
    action: { ...mail, id: 'b1', name: 'Mail us', position: 0 },
  });
  // This link tells no cardPosition, so the card's own 3 remains.
  const link = { link: '/own', contentType: 'feed' };
  expect(followOwnLink(card, link, feedEdition.stamp(card, link))).toMatchObject({
    action: { type: 'deep-link', value: '/own', id: 'p1', postPosition: 3, contentType: 'feed' },
  });
});

/**
 * Takes 20 points from the width, which turns 400 into 380 in the table below.
 */
const box = { containerStyle: { paddingLeft: 10, paddingRight: 10 } };

// Sizes are width and height. In the box on a card, 400 - 20 of padding - 20 of margin leaves 360,
// and the ratio "2", given as a string, makes 180 in the builder. The builder reads a height from
// style only and falls back to 200, so it passes over the height of 120 and the "25", which the
// feed takes as a quarter of 800.
test.each<[string, SizedFilm, feed: [number, number], builder: [number, number]]>([
  ['that tells no size', box, [380, 562.5], [380, 200]],
  ['twice as wide as high', { source: { ratio: 2 } }, [400, 200], [400, 200]],
  [
    'in a box on a card',
    { ...box, source: { ratio: '2' }, outerContainerStyle: { marginLeft: 20 } },
    [360, 200],
    [360, 180],
  ],
  ['of a height', { height: 120, style: { height: 90 } }, [400, 120], [400, 90]],
  ['in hundredths of the window', { width: '50%', height: '25' }, [200, 200], [400, 200]],
  ['on a slide', { parentWidth: 300, source: { ratio: 1 } }, [300, 300], [300, 300]],
])('a film %s', (_case, film, ...sizes) => {
  const window = { width: 400, height: 800 };
  // The height may come as a string, hence Number; rounding to one decimal keeps tiny fractions of
  // the division out of the exact comparison.
  const measured = [feedEdition, builderEdition].map((edition) => {
    const { width, height } = edition.videoBox(film, window);
    return [width, Math.round(Number(height) * 10) / 10];
  });
  expect(measured).toEqual(sizes);
});
