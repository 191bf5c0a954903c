import { type Expression, field, mixed } from './expressions.ts';
import { heading, looks, member, notice, quietButton, text, view } from './members.ts';
import type { Page, Part } from './page.ts';
import { option, productDetails, thumbnail, tile, turnTriggers } from './shop-parts.ts';

/** A shop on another platform, as its two pages show it. */
export interface Store {
  path: string;
  /** Its number among the integrations. */
  source: string;
  name: string;
  headline: string;
  text: string;
  /** The field of a product that its page is found by. */
  key: 'handle' | 'id';
  /** What a product of a listing costs. */
  price?: Expression;
  /** What it calls the options of a product, in their order. */
  options: readonly string[];
  /** Products at once. */
  limit: number;
  /** Whether its listings can be sorted, and have more than one page. */
  hasPages: boolean;
}

const categories = (commerceDataSource: object): Part =>
  member(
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

const sortTrigger = quietButton('SortTrigger', 'Sort', {
  textStyle: looks.text,
  selectedTextStyle: looks.label,
});

const listing = ({ path, key, price, limit, hasPages }: Store, commerceDataSource: object): Part =>
  member(
    'ProductIndexZone',
    { commerceDataSource, limit, pagination: 'replace' },
    notice('loading', 'One moment, we are looking through the rails …'),
    notice('failure', 'The rails can’t be reached at the moment.'),
    member(
      'SerializableView',
      { slot: 'success', style: { paddingHorizontal: 20, gap: 12 } },
      view(
        { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
        text('title', 'Everything', heading),
        ...(hasPages ? [sortTrigger] : []),
      ),
      member(
        'SerializableRepeater',
        { type: 'grid', style: { marginHorizontal: -6 } },
        tile(mixed(`${path}/`, field(key)), price),
      ),
      ...(hasPages
        ? [view({ flexDirection: 'row', justifyContent: 'center', gap: 8 }, ...turnTriggers)]
        : []),
    ),
  );

/** Its categories and its products. */
export function storePage(store: Store): Page {
  const commerceDataSource = { selectedSource: store.source };
  return {
    path: store.path,
    name: store.name,
    about: 'Categories and products of a shop on another platform.',
    parts: [
      view({ padding: 20, gap: 4 }, text('headline', store.headline, heading), text('text', store.text)),
      categories(commerceDataSource),
      view({ height: 32 }),
      listing(store, commerceDataSource),
      view({ height: 40 }),
    ],
  };
}

/** One of its products. */
export const storeProductPage = ({ path, source, headline, options }: Store): Page => ({
  path: `${path}/:productId`,
  name: headline,
  parts: [
    member(
      'ProductZone',
      { commerceDataSource: { selectedSource: source, id: { shouldUseRoute: true } } },
      notice('loading', 'One moment, we are getting it from the shelf …'),
      notice('failure', 'This one isn’t on our shelves any longer.'),
      productDetails(
        ...options.map((name, place) => option(place, name)),
        text('text', mixed(field('description'))),
      ),
    ),
  ],
});
