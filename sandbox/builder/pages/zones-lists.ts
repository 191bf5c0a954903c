/*
 * Lays out three zones that depend on nothing from each other: products sorted into groups, the
 * wishlist, and a note on delivery. Each has its own loading and failure message, so one can fail
 * while the others show. Groups and wishlist share the chapter, the shelf and the tile, and differ
 * in the paths they hand to them.
 */
import { type Expression, field, mixed, pattern, piped } from '../expressions.ts';
import { heading, looks, member, notice, text, view } from '../members.ts';
import type { Page, Part } from '../page.ts';
import { thumbnail } from '../shop-parts.ts';

/** What a zone shows once it has its data. */
const chapter = (title: string, ...parts: Part[]): Part =>
  member(
    'SerializableView',
    { slot: 'success', style: { padding: 20, gap: 16 } },
    text('title', title, heading),
    ...parts,
  );

/** Leads to the product with this id. */
const tile = (id: Expression, source: object[], name: object[]): Part =>
  member(
    'LinkTrigger',
    { href: mixed('/shop/product/', id), style: { gap: 8, paddingRight: 12 } },
    thumbnail(source),
    text('label', name, { numberOfLines: 1 }),
  );

/**
 * The margin of -20 undoes the chapter's padding of 20 on the right, so the shelf runs to the edge
 * of the screen. Change both together. It names no data and repeats what its surroundings hold.
 */
const shelf = (...parts: Part[]): Part =>
  member(
    'SerializableRepeater',
    { type: 'carousel', itemWidth: 148, hidePageIndicator: true, style: { marginRight: -20 } },
    ...parts,
  );

/** "clothing-sports_bras" as "Sports bras". */
const groupName = piped(
  field('id'),
  ['replace', pattern('^.*-'), ''],
  ['replaceAll', '_', ' '],
  ['sentenceCase'],
);

/**
 * A list within a list: next to the heading, id is that of the group, while inside the shelf it is
 * that of a product. In the group's name the pattern is greedy and cuts up to the last hyphen, so
 * only the final piece of the id is left to be made readable.
 */
const groups = member(
  'ProductGroupsZone',
  {
    productGroupDataSource: { selectedSource: 'groups', id: { value: 'clothing' } },
    groupBy: 'primaryCategoryId',
  },
  notice('loading', 'One moment, we are sorting the rails …'),
  notice('failure', 'The rails can’t be sorted at the moment.'),
  chapter(
    'New on every rail',
    member(
      'SerializableRepeater',
      { type: 'list', style: { gap: 24 } },
      view(
        { gap: 12 },
        view(
          { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'baseline' },
          text('label', mixed(groupName), heading),
          text('note', mixed(field('products.length'), ' new')),
        ),
        shelf(tile(field('id'), mixed(field('images[0].uri')), mixed(field('title')))),
      ),
    ),
  ),
);

/** The list tells sizes, the pictures are of colours. */
const picture = piped(field('productId'), ['replace', pattern('^([^_]+_[^_]+).*$'), '$1_1_front.jpg']);

/**
 * The picture's name is worked out from the id: "TK201_BLK_M" keeps its first two pieces and
 * becomes "TK201_BLK_1_front.jpg". An id without an underscore does not match and stays as it is,
 * without the ending. The empty text asks for the first item, as an empty list would count as
 * true.
 */
const wishlist = member(
  'ProductListZone',
  { commerceDataSource: { selectedSource: '1' }, style: { backgroundColor: '#F9F7F7' } },
  notice('loading', 'One moment, we are looking for your wishlist …'),
  notice(
    'failure',
    'Your wishlist is here as soon as you have signed in and opened this page again.',
    member(
      'LinkTrigger',
      { href: '/account' },
      text('label', 'Sign in', { style: { ...looks.label, textDecorationLine: 'underline' } }),
    ),
  ),
  chapter(
    'Your wishlist',
    text('text', 'Nothing yet. Touch a heart, and it is kept here.', { else: mixed(field('items[0]')) }),
    shelf(
      tile(field('productId'), mixed('/images/products/', picture), mixed(field('productDetailsLink.title'))),
    ),
  ),
);

/**
 * The body comes with tags and is shown as plain text, so they are taken out: "<b>Free</b>"
 * becomes "Free". The pattern needs its g flag, which JavaScript's replaceAll demands of a regular
 * expression.
 */
const delivery = member(
  'ContentModelZone',
  {
    layoutDataSource: { selectedSource: 'texts', fixedID: 'delivery-note' },
    style: { backgroundColor: '#DDE5DC' },
  },
  notice('loading', 'One moment, we are looking it up …'),
  notice('failure', 'Our note on delivery can’t be had at the moment.'),
  member(
    'SerializableView',
    { slot: 'success', style: { padding: 20, gap: 4 } },
    text('title', mixed(field('name')), heading),
    text('text', mixed(piped(field('customProperties.body'), ['replaceAll', pattern('<[^>]+>', 'g'), '']))),
  ),
);

/**
 * The headline stands outside the zones, so it is there before any of them has loaded.
 */
export const page: Page = {
  path: '/demo/zones/lists',
  name: 'Rails, wishes and small print',
  about: 'Lists within a list, what you have saved, and a text that others keep up to date.',
  parts: [
    view({ padding: 20, paddingBottom: 0 }, text('headline', 'All sorted', heading)),
    groups,
    wishlist,
    delivery,
  ],
};
