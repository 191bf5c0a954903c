/*
 * Builds a product page from zones and triggers alone: the product with its size, quantity and
 * reviews, and a shelf of others below. The quantity part is used both for the main product and
 * for each one on the shelf, and its triggers act on whichever product surrounds them. Moving it
 * out of a product would leave it nothing to count.
 */
import { field, mixed, piped } from '../expressions.ts';
import { button, heading, looks, member, notice, text, trigger, view } from '../members.ts';
import type { Page, Part } from '../page.ts';
import { option, productDetails, review, thumbnail } from '../shop-parts.ts';

/**
 * The product and the shelf read from this one source. The reviews have their own.
 */
const SHOP = '1';
const LINE = '#DBDBDB';

/**
 * The radius is half of width and height, which makes a circle, so the three numbers change
 * together.
 */
const round = { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' };

/**
 * The label is what a screen reader says, the text is the sign on the button.
 */
const sign = (type: string, label: string, text: string): Part =>
  trigger(
    type,
    label,
    { style: { ...round, borderWidth: 1, borderColor: LINE } },
    member('SerializableText', { text, style: looks.title }),
  );

/** How many of the product around it. */
const quantity = view(
  { flexDirection: 'row', alignItems: 'center', gap: 4 },
  sign('DecrementQuantityTrigger', 'One less', '−'),
  text('title', mixed(field('quantity')), {
    style: { ...looks.title, minWidth: 32, textAlign: 'center' },
    accessibilityLiveRegion: 'polite',
  }),
  sign('IncrementQuantityTrigger', 'One more', '+'),
);

/**
 * Has two layers of slots. Its own slot belongs to the product zone, so the reviews appear once
 * the product is there, and the slots inside it follow the reviews' own loading. The average is
 * cut to one decimal: 4.67 from 12 shoppers reads "4.7 of 5, by 12 shoppers".
 */
const reviews = member(
  'ReviewsZone',
  { slot: 'success', reviewDataSource: { selectedSource: '3' }, limit: 2, sort: 'SubmissionTime:desc' },
  notice('loading', 'One moment, we are asking who has it …'),
  notice('failure', 'What others say of it can’t be had at the moment.'),
  member(
    'SerializableView',
    { slot: 'success', style: { padding: 20, gap: 12 } },
    text('title', 'What others say', heading),
    text(
      'note',
      mixed(
        piped(field('statistics.averageRating'), ['toFixed', 1]),
        ' of 5, by ',
        field('total'),
        ' shoppers',
      ),
    ),
    member(
      'SerializableRepeater',
      { type: 'list' },
      review({ paddingVertical: 16, borderTopWidth: 1, borderColor: LINE }),
    ),
  ),
);

/**
 * Size, quantity and button go in together, so that all of them stand within the same product.
 */
const product = productDetails(
  option(1, 'size'),
  quantity,
  button('AddToCartTrigger', 'Add one in the first size'),
);

/** Each has a quantity of its own. */
const other = view(
  { gap: 8, paddingRight: 12 },
  thumbnail(mixed(field('images[0].uri'))),
  text('label', mixed(field('title')), { numberOfLines: 1 }),
  text('note', mixed(piped(field('price'), ['currency']))),
  quantity,
  button('AddToCartTrigger', 'Add'),
);

/**
 * There is padding on the left only, so the shelf runs off the right edge. The empty text tests
 * the first product, since an empty list counts as true.
 */
const others = member(
  'ProductIndexZone',
  { commerceDataSource: { selectedSource: SHOP, id: { value: 'clothing-tights_and_leggings' } }, limit: 8 },
  notice('loading', 'Looking for what goes with it …'),
  notice('failure', 'What goes with it can’t be had at the moment.'),
  member(
    'SerializableView',
    { slot: 'success', style: { paddingLeft: 20, paddingVertical: 32, gap: 16 } },
    text('title', 'What goes with it', heading),
    text('text', 'Nothing yet. It goes with everything you have.', { else: mixed(field('products[0]')) }),
    member('SerializableRepeater', { type: 'carousel', itemWidth: 172, hidePageIndicator: true }, other),
  ),
);

/**
 * The reviews sit in the product zone because they fill its success slot. The others stand
 * outside, so they load by themselves and are still there when the product can't be found, as the
 * failure message promises.
 */
export const page: Page = {
  path: '/demo/zones/product/:productId',
  example: '/demo/zones/product/TK201_BLK',
  name: 'A tank, and what goes with it',
  about: 'Choose, count and buy, put together without a script.',
  parts: [
    member(
      'ProductZone',
      { commerceDataSource: { selectedSource: SHOP, id: { value: 'TK201_BLK', shouldUseRoute: true } } },
      notice('loading', 'One moment, we are getting it from the shelf …'),
      notice('failure', 'We can’t find this one at the moment. Have a look at the others.'),
      product,
      reviews,
    ),
    others,
  ],
};
