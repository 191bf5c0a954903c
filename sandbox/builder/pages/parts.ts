/*
 * Builds one page that serves every range: its address names the range and gives the rating, the
 * number taken and the reminder. The parts are constants that hold expressions, made once while
 * the module loads, and the page arranges them inside a single routing zone. They read `query`
 * fields, so they need to stay within that zone.
 */
import { type Expression, field, mixed, piped } from '../expressions.ts';
import { heading, INK, looks, member, text, view } from '../members.ts';
import type { Page, Part } from '../page.ts';

const SAND = '#E4C5A6';
/**
 * Used for the dividers and for the switch when it is off.
 */
const LINE = '#DBDBDB';

/**
 * For reading only: `drift` becomes `Drift`. Addresses of pictures take the field as it is.
 */
const range = piped(field('query.range'), ['titleCase']);
/**
 * Numbers in an address are text. With `rating=4.5`, `numberIn('rating')` gives the number 4.5
 * that the stars need.
 */
const numberIn = (name: string): Expression => piped(field(`query.${name}`), ['toNumber']);
/**
 * For `range=drift` and the room `stories` this makes `/images/stories/drift.jpg?sw=1000`, so each
 * range needs a picture of its name in both `stories` and `banners`.
 */
const photo = (room: string) => mixed(`/images/${room}/`, field('query.range'), '.jpg?sw=1000');

/** One below the other on phones, beside each other where there is room. */
const beside = (...parts: Part[]): Part =>
  member(
    'SerializableView',
    { style: { padding: 20, gap: 24 }, smStyle: { flexDirection: 'row' } },
    ...parts.map((part) => member('SerializableView', { smStyle: { flex: 1 } }, part)),
  );

/**
 * A `style` among the props would replace the whole default, height and colour included, as the
 * spread isn't deep.
 */
const divider = (props: object = {}): Part =>
  member('SerializableDivider', { style: { height: 1, backgroundColor: LINE }, ...props });

/**
 * `justifyContent` moves the white panel to the lower edge of the picture. The picture needs its
 * fixed height, since the panel alone would make it much lower.
 */
const cover = member(
  'SerializableBackgroundImage',
  {
    source: photo('stories'),
    accessibilityLabel: 'Three outfits of the range',
    style: { height: 480, margin: 20, marginBottom: 0, borderRadius: 24, justifyContent: 'flex-end' },
    smStyle: { height: 380 },
  },
  view(
    { margin: 12, padding: 16, gap: 4, borderRadius: 16, backgroundColor: 'white' },
    text('headline', mixed(range), heading),
    text('text', 'For the days between the days.'),
  ),
);

/**
 * The stars and the label read the same number, so they agree: 4.5 shows as "4.5 of 5". The 5 is
 * written in both places.
 */
const opinions = view(
  { gap: 8 },
  text('title', 'What others say', heading),
  view(
    { flexDirection: 'row', alignItems: 'center', gap: 12 },
    member('SerializableReviewIndicator', { value: mixed(numberIn('rating')), base: 5, itemSize: 24 }),
    text('label', mixed(numberIn('rating'), ' of 5')),
  ),
);

/**
 * With `taken=150` the bar is three quarters full. The total of 200 stands in the title and in
 * `max`, and both have to change together.
 */
const stock = view(
  { gap: 12 },
  text('title', mixed(numberIn('taken'), ' of 200 are taken'), heading),
  member('SerializableProgressBar', {
    value: mixed(numberIn('taken')),
    max: 200,
    barWidth: '100%',
    barBorderWidth: 0,
    barBackgroundColor: '#F1ECE8',
    progressColor: SAND,
    style: { overflow: 'hidden' },
  }),
);

/**
 * The title can be a list as well as a string, because `mixed` puts text and expressions together.
 * Props come last, so a question can set its `state` or replace the padding.
 */
const question = (title: string | object[], answer: string, props: object = {}): Part =>
  member(
    'SerializableAccordion',
    { title, titleTextStyle: looks.label, paddingHorizontal: 0, padding: 16, ...props },
    text('text', answer),
  );

/**
 * Only the first question is given a state, so it begins open.
 */
const questions = view(
  {},
  question(mixed('How does ', range, ' fit?'), 'Close, with room to breathe. Take your usual size.', {
    state: 'open',
  }),
  question('How do I wash it?', 'Cold, inside out, and with nothing that has a zip.'),
);

/**
 * The text `true` from the address is converted before it sets the switch. The label has `flex: 1`
 * and takes the free width, which keeps the switch at the far edge.
 */
const reminder = view(
  { flexDirection: 'row', alignItems: 'center', gap: 16 },
  text('label', mixed('Tell me when there is more of ', range), { style: { ...looks.label, flex: 1 } }),
  member('SerializableToggleButton', {
    state: mixed(piped(field('query.remind'), ['toBoolean'])),
    accessibilityLabel: 'Tell me when there is more',
    containerActiveColor: INK,
    containerInactiveColor: LINE,
  }),
);

/**
 * Each pair is a picture's id and its label: `TK201_WHT` leads to
 * `/images/products/TK201_WHT_1_front.jpg?sw=400`. The right margin of 12 also follows the last
 * tile, and with the list's own 8 it makes the 20 that the left side has.
 */
const tiles = [
  ['TK201_WHT', 'Breeze Racerback Tank'],
  ['TP303_SKY', 'A light blue tee'],
  ['LG402_SGE', 'Halo 7/8 Leggings'],
  ['TK201_BLK', 'The tank in black'],
].map(([id, name]) =>
  member('SerializableImage', {
    source: `/images/products/${id}_1_front.jpg?sw=400`,
    accessibilityLabel: name,
    style: { width: 140, height: 210, marginRight: 12, borderRadius: 12 },
  }),
);

/**
 * A radius of 28 is half of the 56 in width and height, which makes a circle. Change the three
 * together.
 */
const sizes = ['XS', 'S', 'M', 'L', 'XL', 'XXL', '3XL', '4XL'].map((size) =>
  view(
    { width: 56, height: 56, borderRadius: 28, borderWidth: 1, borderColor: INK, justifyContent: 'center' },
    text('label', size, { style: { ...looks.label, textAlign: 'center' } }),
  ),
);

/**
 * The eight sizes take 572 in width: 448 for the circles, 84 for seven gaps and 40 for the
 * padding. That is wider than a phone held upright, so they sit in a horizontal scroll view.
 */
export const page: Page = {
  path: '/demo/parts',
  example: '/demo/parts?range=drift&rating=4.5&taken=150&remind=true',
  name: 'One page for every range',
  about: 'Its address tells which one. Pictures, stars and switches follow.',
  parts: [
    member(
      'RoutingZone',
      {},
      cover,
      beside(opinions, stock),
      divider({ mode: 'insetLeft', insetWidth: 20 }),
      beside(
        member('SerializableImage', {
          source: photo('banners'),
          accessibilityLabel: 'The same outfits in the open air',
          style: { width: '100%', aspectRatio: 5 / 3, borderRadius: 12 },
        }),
        questions,
      ),
      divider({ mode: 'insetRight', insetWidth: 20 }),
      view({ padding: 20 }, reminder),
      divider(),
      view({ padding: 20, paddingBottom: 12 }, text('title', 'Goes well with it', heading)),
      member(
        'AnimatedFlatList',
        { horizontal: true, contentContainerStyle: { paddingLeft: 20, paddingRight: 8 } },
        ...tiles,
      ),
      view({ padding: 20, paddingBottom: 12 }, text('title', 'Made in eight sizes', heading)),
      member(
        'SerializableScrollView',
        { horizontal: true, style: { flexDirection: 'row', alignItems: 'center' } },
        view({ flexDirection: 'row', gap: 12, paddingHorizontal: 20 }, ...sizes),
      ),
      member(
        'SerializableSafeAreaView',
        { style: { padding: 20 } },
        text('note', 'Nothing here needed a new version of the app.'),
      ),
    ),
  ],
};
