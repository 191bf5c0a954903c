import { field, mixed, piped } from '../expressions.ts';
import { heading, INK, looks, member, text, view } from '../members.ts';
import type { Page, Part } from '../page.ts';
import { notice, option, productDetails, thumbnail } from '../shop-parts.ts';

const SHOP = '1';
const LINE = '#DBDBDB';

const trigger = (type: string, accessibilityLabel: string, props: object, ...parts: Part[]): Part =>
  member(type, { accessibilityRole: 'button', accessibilityLabel, ...props }, ...parts);

const round = { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' };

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

const button = (name: string): Part =>
  trigger(
    'AddToCartTrigger',
    name,
    { style: { height: 52, borderRadius: 26, justifyContent: 'center', backgroundColor: INK } },
    text('label', name, { style: { ...looks.label, color: 'white', textAlign: 'center' } }),
  );

const product = productDetails(option(1, 'size'), quantity, button('Add one in the first size'));

/** Each has a quantity of its own. */
const other = view(
  { gap: 8, paddingRight: 12 },
  thumbnail('images[0].uri'),
  text('label', mixed(field('title')), { numberOfLines: 1 }),
  text('note', mixed(piped(field('price'), ['currency']))),
  quantity,
  button('Add'),
);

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
    ),
    others,
  ],
};
