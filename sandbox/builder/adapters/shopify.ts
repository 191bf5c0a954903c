import { field, mixed, piped } from '../expressions.ts';
import { heading, looks, member, notice, quietButton, text, view } from '../members.ts';
import type { Page } from '../page.ts';
import { thumbnail, tile, turnTriggers } from '../shop-parts.ts';

/** The shop's number among the integrations. */
const commerceDataSource = { selectedSource: '4' };

const collections = member(
  'CategoryZone',
  { commerceDataSource },
  notice('loading', 'One moment, we are opening the doors …'),
  notice('failure', 'The store can’t be reached at the moment.'),
  member(
    'SerializableView',
    { slot: 'success', style: { paddingLeft: 20 } },
    member(
      'SerializableRepeater',
      { type: 'carousel', itemWidth: 132, hidePageIndicator: true },
      view(
        { gap: 8, paddingRight: 12 },
        thumbnail(mixed(field('image.uri'))),
        text('label', mixed(field('title')), { numberOfLines: 1 }),
      ),
    ),
  ),
);

/** Where the colours of a product differ in price, this shop tells none. */
const price = piped(field('price'), ['currency'], ['onError', 'In several prices']);

const listing = member(
  'ProductIndexZone',
  { commerceDataSource, limit: 8, pagination: 'replace' },
  notice('loading', 'One moment, we are looking through the rails …'),
  notice('failure', 'The rails can’t be reached at the moment.'),
  member(
    'SerializableView',
    { slot: 'success', style: { paddingHorizontal: 20, gap: 12 } },
    view(
      { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
      text('title', 'Everything', heading),
      quietButton('SortTrigger', 'Sort', { textStyle: looks.text, selectedTextStyle: looks.label }),
    ),
    member(
      'SerializableRepeater',
      { type: 'grid', style: { marginHorizontal: -6 } },
      tile(mixed('/adapters/shopify/', field('handle')), price),
    ),
    view({ flexDirection: 'row', justifyContent: 'center', gap: 8 }, ...turnTriggers),
  ),
);

export const page: Page = {
  path: '/adapters/shopify',
  name: 'Our American store',
  about: 'Collections and products of a shop on another platform.',
  parts: [
    view(
      { padding: 20, gap: 4 },
      text('headline', 'From our American store', heading),
      text('text', 'It stands on another platform. Its shelves are the same.'),
    ),
    collections,
    view({ height: 32 }),
    listing,
    view({ height: 40 }),
  ],
};
