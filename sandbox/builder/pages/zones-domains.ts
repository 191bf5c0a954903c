/*
 * Puts the shop's zones on one page: a product to try on, the bag, a search, reviews, the
 * customer's own records, a delivery note and a listing. Zones supply data, fields inside them
 * read it by path, and triggers carry the ids that say what they act on. The small builders at the
 * top are shared, so a change to one shows in several zones. Where data is read again, the old
 * content stays in view, paler, instead of giving way to a message. A path is read from what
 * surrounds it, so moving a part into another zone or repeater changes what its fields find.
 */
import { type Expression, field, mixed, pattern, piped } from '../expressions.ts';
import { button, heading, INK, looks, member, pill, section, text, view } from '../members.ts';
import type { Page, Part } from '../page.ts';
import { tile } from '../shop-parts.ts';

const LINE = '#8A8585';
/**
 * The listing's zone and its triggers must name the same index, so they all take it from here.
 */
const LEGGINGS = 'clothing-tights_and_leggings';

const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 };
/**
 * A chosen value adds only a background to this. The border stays in both states, so choosing does
 * not change the size.
 */
const outline = { ...pill, minWidth: 44, paddingHorizontal: 14, borderWidth: 1, borderColor: INK };
const onInk = { ...looks.label, color: 'white', textAlign: 'center' };

/**
 * The role comes before the props, so a caller can replace it by passing its own.
 */
const trigger = (type: string, props: object, ...parts: Part[]): Part =>
  member(type, { accessibilityRole: 'button', ...props }, ...parts);

/**
 * For lists that lie at a path of their own. The repeaters written out without data, such as the
 * grid, are left to the list their surroundings give them.
 */
const repeat = (items: Expression, style: object, ...parts: Part[]): Part =>
  member('SerializableRepeater', { type: 'list', data: mixed(items), style }, ...parts);

/**
 * Only a failure is an alert, which screen readers announce at once. Other slots get no role. The
 * value may be plain text or the outcome of mixed, where a field belongs in the sentence.
 */
const notice = (slot: string, value: string | object[]): Part =>
  text('text', value, { slot, role: slot === 'failure' ? 'alert' : undefined });

/** What stays in view while it is being read again, only paler, and when that fails. */
const lasting = (props: object, ...parts: Part[]): Part[] => [
  member('SerializableView', { ...props, slot: 'loading', style: { gap: 16, opacity: 0.4 } }, ...parts),
  ...['failure', 'success'].map((slot) =>
    member('SerializableView', { ...props, slot, style: { gap: 16 } }, ...parts),
  ),
];

/** One of several values, dark once it is chosen. */
const choice = (type: string, name: string, props: object): Part =>
  trigger(
    type,
    props,
    member(
      'SerializableView',
      { if: mixed(field('isSelected')), style: { ...outline, backgroundColor: INK } },
      text('label', mixed('✓ ', field(name)), { style: onInk }),
    ),
    member(
      'SerializableView',
      { else: mixed(field('isSelected')), style: outline },
      text('label', mixed(field(name)), { style: { ...looks.label, textAlign: 'center' } }),
    ),
  );

/** The colours of a listing, or of what a search has found. */
const colours = (type: string, filters: Expression, list: object): Part =>
  repeat(
    filters,
    {},
    member(
      'SerializableView',
      { if: mixed(piped(field('id'), ['isEqualTo', 'c_color'])) },
      repeat(
        field('values'),
        row,
        choice(type, 'title', {
          ...list,
          refinementId: 'c_color',
          value: mixed(field('value')),
          isSelected: mixed(piped(field('isSelected'), ['isEqualTo', false])),
        }),
      ),
    ),
  );

/**
 * Sends the id of the option that was pressed as sortId, next to whatever ties the trigger to its
 * list. A colour also sends isSelected as the opposite of its present state, so that a second
 * press takes it back: true becomes false. An order has nothing to take back and sends no such
 * value.
 */
const orders = (type: string, options: Expression, list: object): Part =>
  repeat(options, row, choice(type, 'title', { ...list, sortId: mixed(field('id')) }));

/**
 * Takes two paths, not numbers. With 24 products loaded and a total of 60 it reads "24 of 60", and
 * the polite live region lets a screen reader finish its sentence before it tells of a change.
 */
const progress = (products: string, total: string): Part =>
  text('label', mixed(field(products), ' of ', field(total)), { accessibilityLiveRegion: 'polite' });

/**
 * Takes the path of the listing and reads its page below that, so 'results' becomes
 * 'results.page'. On page 1 this gives 2. Whether there is a next page is left to the caller,
 * whose button asks hasNextPage first.
 */
const nextPage = (listing: string) => mixed(piped(field(`${listing}.page`), ['add', 1]));

/**
 * One part for both the listing and the search results. It names no data, so it has to stand where
 * the surrounding zone provides the products, and each tile links to the demo page of its own
 * product id.
 */
const grid = member(
  'SerializableRepeater',
  { type: 'grid', style: { marginHorizontal: -6 } },
  tile(mixed('/demo/zones/product/', field('id'))),
);

/**
 * Holds a product id and no looks, so it can be spread beside a style prop without replacing it.
 * The zone is addressed by name because the triggers in a repeater have the single value nearest
 * to them, not the product.
 */
const style = { productId: mixed(field('$(ProductZoneV2).productId')) };

/**
 * The id serves three times: option('color') reads options.color.name for the label,
 * options.color.values for the list, and sends "color" as optionId. The values are shown by their
 * name, where the filters use a title. One that is not selectable keeps its trigger and gets "sold
 * out" below it.
 */
const option = (id: string): Part =>
  view(
    { gap: 8 },
    text('label', mixed(field(`options.${id}.name`))),
    repeat(
      field(`options.${id}.values`),
      { ...row, alignItems: 'flex-start' },
      view(
        { alignItems: 'center', gap: 2 },
        choice('SelectProductOptionTrigger', 'name', {
          ...style,
          optionId: id,
          value: mixed(field('value')),
        }),
        text('note', 'sold out', { else: mixed(field('isSelectable')) }),
      ),
    ),
  );

/**
 * Left as a bare field so that it can stand alone in mixed as well as in the middle of the
 * button's label.
 */
const variantId = field('selectedVariant.id');

/**
 * Nothing can be added until colour and size lead to a variant: the button and the line asking for
 * a choice test the same id, one with if and one with else, so one replaces the other. The options
 * and the button belong inside this zone, as they look up its product id by the zone's name.
 */
const product = member(
  'ProductZoneV2',
  { productId: 'SB102' },
  notice('loading', 'One moment, we are getting it from the shelf …'),
  notice('failure', 'We can’t find this one at the moment.'),
  member(
    'SerializableView',
    { slot: 'success', style: { gap: 16 } },
    member('SerializableImage', {
      source: mixed(field('images[0].uri')),
      alt: 'The product from the front',
      style: { width: '100%', aspectRatio: 4 / 5, borderRadius: 12 },
    }),
    text('title', mixed(field('title'), ', ', piped(field('price'), ['currency']))),
    option('color'),
    option('size'),
    trigger(
      'AddToBagTrigger',
      {
        ...style,
        if: mixed(variantId),
        variantId: mixed(variantId),
        style: { ...pill, backgroundColor: INK },
      },
      text('label', mixed('Add ', variantId, ' to the bag'), { style: onInk }),
    ),
    text('text', 'Choose a colour and a size.', { else: mixed(variantId) }),
  ),
);

/**
 * Read anew for each item, so it only works inside the repeater of the bag. The quantity is the
 * one the line has now, not the one wanted: adding, removing one and taking out all send the same
 * pair.
 */
const line = { productId: mixed(field('productId')), quantity: mixed(field('quantity')) };

/**
 * The sign alone says little when read aloud, so the label carries the meaning for screen readers.
 */
const step = (type: string, label: string, sign: string): Part =>
  trigger(
    type,
    { ...line, accessibilityLabel: label, style: { ...outline, alignItems: 'center' } },
    text('title', sign),
  );

/**
 * The first time there is no payload, so the loading text shows. Later the payload is still there
 * while the bag loads, the text gives way, and the pale copy of the lines stays. After a failure
 * the message appears above the last known lines, if there are any. A total quantity of 0 counts
 * as false and brings up the empty text.
 */
const bag = member(
  'CartZone',
  { style: { gap: 16 } },
  text('text', 'One moment …', { slot: 'loading', else: mixed(field('cart.payload')) }),
  notice('failure', mixed('That didn’t work. ', field('cart.failure'))),
  ...lasting(
    { if: mixed(field('cart.payload')) },
    repeat(
      field('cart.payload.items'),
      { gap: 16 },
      view(
        { borderTopWidth: 1, borderColor: LINE, paddingTop: 16, gap: 8 },
        text('label', mixed(field('title'))),
        text('note', mixed('#', field('productId'), ', ', piped(field('totalPrice'), ['currency']))),
        view(
          row,
          step('DecrementCartItemQuantityTrigger', 'One less', '−'),
          text('title', mixed(field('quantity')), {
            style: { ...looks.title, minWidth: 32, textAlign: 'center' },
          }),
          step('IncrementCartItemQuantityTrigger', 'One more', '+'),
          trigger(
            'RemoveCartItemTrigger',
            { ...line, style: { ...pill, paddingHorizontal: 8 } },
            text('note', 'Take it out', { style: { ...looks.note, textDecorationLine: 'underline' } }),
          ),
        ),
      ),
    ),
    text('text', 'Nothing in it yet.', { else: mixed(field('totalItemQuantity')) }),
  ),
);

/**
 * Spread into the colour and the order triggers, so that both act on this index and ask for it to
 * be fetched.
 */
const index = { productIndexId: LEGGINGS, willFetchProductIndex: true };

/**
 * Loads and fails as the bag does: text before the first payload, the old products afterwards. The
 * limit of 24 stands in the zone, in "Load again" and in "Show more", and has to agree in all
 * three, as a page number only means something for a given page size: page 2 starts at the 25th
 * product.
 */
const listing = member(
  'ProductIndexZoneV2',
  { productIndexId: LEGGINGS, limit: 24, style: { gap: 16 } },
  notice('failure', mixed('The rails can’t be reached. ', field('productIndex.failure'))),
  button('ProductIndexTrigger', 'Load again', { slot: 'failure', productIndexId: LEGGINGS, limit: 24 }),
  text('text', 'One moment, we are looking through the rails …', {
    slot: 'loading',
    else: mixed(field('productIndex.payload')),
  }),
  ...lasting(
    { if: mixed(field('productIndex.payload')) },
    colours('RefinementTrigger', field('refinements'), index),
    orders('SortTriggerV2', field('sortOptions'), index),
    progress('products.length', 'productIndex.payload.total'),
    grid,
    button('ProductIndexTrigger', 'Show more', {
      if: mixed(field('productIndex.payload.hasNextPage')),
      productIndexId: LEGGINGS,
      limit: 24,
      page: nextPage('productIndex.payload'),
    }),
  ),
);

/**
 * The visible label is hidden from screen readers because the field carries the same words, which
 * would otherwise be heard twice. The name decides where the form keeps the value: 'term' is read
 * as values.term. Props come last, so a style passed in replaces the whole style here and is not
 * merged with it. The undefined lineHeight drops the one from the text looks.
 */
const input = (name: string, label: string, props: object = {}): Part =>
  view(
    { gap: 6 },
    text('label', label, { 'aria-hidden': true }),
    member('SerializableTextInput', {
      name,
      accessibilityLabel: label,
      style: { ...looks.text, lineHeight: undefined, padding: 14, borderWidth: 1, borderColor: LINE },
      ...props,
    }),
  );

/** The triggers in the zone find the search by its name. */
const search = { searchComponentId: 'floor' };
/**
 * For the triggers that change results already found, by colour or by order. A search that is
 * submitted takes the plain name instead.
 */
const found = { ...search, willFetchSearchIndex: true };

/**
 * Asks for the first entry, since an empty list would still count as true, so a kind without
 * suggestions leaves no empty block. A press searches for the title that is shown.
 */
const suggestions = (kind: string): Part =>
  member(
    'SerializableView',
    { if: mixed(field(`${kind}[0]`)) },
    repeat(
      field(kind),
      row,
      trigger(
        'SubmitSearchTrigger',
        { ...search, searchTerm: mixed(field('title')), limit: 4, style: outline },
        text('label', mixed(field('title'))),
      ),
    ),
  );

/**
 * The form is the outer zone, because the search reads its term from the form's values. Typing
 * waits 300 milliseconds before it counts, which spares a request per letter. The suggestions and
 * results are built with no condition of their own and so stay through loading, pale, and through
 * failure. Both buttons ask for 4 at a time, which keeps the page numbers in step: page 2 starts
 * with the fifth product.
 */
const finder = member(
  'FormZone',
  { style: { gap: 16 } },
  input('term', 'Search', { debounceMilliseconds: 300, autoCapitalize: 'none' }),
  member(
    'SearchZone',
    {
      ...search,
      term: mixed(field('values.term')),
      fetchBrand: true,
      fetchCategory: true,
      fetchProduct: true,
      fetchQuery: true,
    },
    notice('failure', 'We can’t look for it at the moment.'),
    ...lasting(
      {},
      button('SubmitSearchTrigger', 'Find it', {
        ...search,
        if: mixed(field('searchTerm')),
        searchTerm: mixed(field('searchTerm')),
        limit: 4,
      }),
      ...['category', 'brand', 'query', 'product'].map((kind) => suggestions(`${kind}Suggestions`)),
      member(
        'SerializableView',
        { if: mixed(field('results')), style: { gap: 16 } },
        progress('results.products.length', 'results.total'),
        colours('RefinementSearchTrigger', field('results.refinements'), found),
        orders('SortSearchTrigger', field('results.sortingOptions'), found),
        grid,
        button('SubmitSearchTrigger', 'Find more', {
          ...search,
          if: mixed(field('results.hasNextPage')),
          limit: 4,
          page: nextPage('results'),
        }),
      ),
    ),
  ),
);

/**
 * The list comes from the zone, but rating, title, text and user.name are read from the single
 * review being repeated. At most 2 are asked for.
 */
const reviews = member(
  'ReviewsZoneV2',
  { reviewListId: 'TK201', limit: 2 },
  member(
    'SerializableView',
    { slot: 'success' },
    repeat(
      field('reviewList.reviews'),
      { gap: 20 },
      view(
        { gap: 4 },
        member('SerializableReviewIndicator', { value: mixed(field('rating')) }),
        text('label', mixed(field('title'))),
        text('text', mixed(field('text'))),
        text('note', mixed(field('user.name'))),
      ),
    ),
    text('text', 'Nobody has said anything here yet.', { else: mixed(field('reviewList')) }),
  ),
);

/**
 * Its listId is the reviewListId of the list above, so both speak of the same product. An input
 * gives text, hence toNumber: "4" is sent as 4. The names of the inputs are the paths under
 * values, and the button must stay inside the form to read them.
 */
const review = member(
  'FormZone',
  { style: { gap: 16, marginTop: 32 } },
  input('rating', 'Stars', { keyboardType: 'number-pad', maxLength: 1 }),
  input('title', 'Title'),
  input('body', 'Review', { multiline: true }),
  button('SubmitReviewTrigger', 'Send', {
    listId: 'TK201',
    rating: mixed(piped(field('values.rating'), ['toNumber'])),
    title: mixed(field('values.title')),
    body: mixed(field('values.body')),
  }),
  { type: 'ReviewAnswerV1', props: { thanks: 'Your review has been sent' } },
);

/**
 * The name labels the group, heads it, and opens the failure message, as in "Orders can’t be had
 * at the moment." It should therefore be a plural that can start a sentence. The items path is
 * used for the list and for its length, where 0 brings up "None yet."
 */
const saved = (zone: string, name: string, items: string, item: object[]): Part =>
  member(
    zone,
    { accessibilityRole: 'group', accessibilityLabel: name, style: { gap: 4, marginVertical: 8 } },
    text('label', name, { slot: 'success' }),
    member(
      'SerializableView',
      { slot: 'success' },
      repeat(field(items), {}, text('text', item)),
      text('text', 'None yet.', { else: mixed(field(`${items}.length`)) }),
    ),
    notice('loading', 'One moment …'),
    notice('failure', `${name} can’t be had at the moment.`),
  );

/** Found by its name, as what is in it repeats elsewhere. */
const part = (name: string, about: string, ...parts: Part[]): Part =>
  member('SerializableView', { role: 'region', 'aria-label': name }, section(name, about, ...parts));

/**
 * The headline is given for loading, failure and success, so the page has a title in each state,
 * with the category's name added once it is known. The delivery note arrives with tags, which the
 * pattern takes out before it is shown as text: "<p>Two days</p>" becomes "Two days".
 */
export const page: Page = {
  path: '/demo/zones/domains',
  name: 'The whole floor',
  about: 'Try on, look around, ask others: all of the shop on one page.',
  parts: [
    member(
      'CategoryZoneV2',
      { categoryId: 'clothing', style: { padding: 20, gap: 16, backgroundColor: '#DDE5DC' } },
      text('headline', 'The whole floor', { ...heading, slot: 'loading' }),
      text('headline', 'The whole floor', { ...heading, slot: 'failure' }),
      member(
        'SerializableView',
        { slot: 'success', style: { gap: 16 } },
        text('headline', mixed('The whole floor: ', field('category.title')), heading),
        member(
          'SerializableRepeater',
          { type: 'list', style: row },
          member(
            'LinkTrigger',
            {
              href: mixed('/demo/zones/listing/', field('id')),
              style: { ...pill, backgroundColor: 'white' },
            },
            text('label', mixed(field('title'))),
          ),
        ),
      ),
    ),
    part('Try it on', 'A bra that stays where it is.', product),
    part('Your bag', 'What you have so far.', bag),
    part('Look for something', 'A word or two will do.', finder),
    part('What others say', 'About the Breeze tank, by those who run in it.', reviews, review),
    part('Yours', 'What we keep for you.', {
      type: 'CustomerV1',
      parts: [
        saved(
          'AccountAddressesZone',
          'Addresses',
          'addresses',
          mixed(field('id'), ': ', field('address1'), ', ', field('city')),
        ),
        saved('AccountOrdersZone', 'Orders', 'orders', mixed(field('id'), ': ', field('status'))),
        saved(
          'AccountPaymentMethodsZone',
          'Cards',
          'paymentMethods',
          mixed(field('paymentCard.cardType'), ' ', field('paymentCard.maskedNumber')),
        ),
      ],
    }),
    part(
      'On its way',
      'When it comes.',
      member(
        'ContentModelZoneV2',
        { contentEntryId: 'delivery-note' },
        notice('loading', 'One moment …'),
        notice('failure', 'We can’t say at the moment.'),
        text(
          'text',
          mixed(
            piped(field('selectedContent.value.customProperties.body'), [
              'replaceAll',
              pattern('<[^>]*>', 'g'),
              '',
            ]),
          ),
          { slot: 'success' },
        ),
      ),
    ),
    part('Every leg we have', 'By colour, and in your order.', listing),
  ],
};
