import type { CardValue } from '@framework/engagement/blocks/contexts';
import type { BlockEdition } from '@framework/engagement/blocks/edition';
import { feedEdition } from '@framework/engagement/blocks/feed-edition';
import { followOwnLink, type PressedBlock, pressCard } from '@framework/engagement/blocks/press/outcome';
import type { BlockAction } from '@framework/engagement/records';
import { builderEdition } from './edition';

const story = { private_type: 'story' };
const article = { html: { link: 'https://article' } };
const own = { type: 'deep-link', value: '/own' };
const cards: BlockAction = { type: 'deep-link', value: '/card' };
const opensStory = { type: 'story' };

/** What was asked for, in a word: the value of an action, or "story". */
const told = (outcome: ReturnType<BlockEdition['followLink']>) =>
  outcome && ('story' in outcome ? 'story' : `${outcome.action.type} ${outcome.action.value}`);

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
  expect(builderEdition.pressButton(card, block)).toStrictEqual({
    action: { ...mail, id: 'b1', name: 'Mail us', position: 0 },
  });
  const link = { link: '/own', contentType: 'feed' };
  expect(followOwnLink(card, link, feedEdition.stamp(card, link))).toMatchObject({
    action: { type: 'deep-link', value: '/own', id: 'p1', postPosition: 3, contentType: 'feed' },
  });
});
