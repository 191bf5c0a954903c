/*
 * Draws pages of zones and triggers and checks the words that appear on the screen. A page is a
 * nested array of parts, each with a component name, its props and its children; `text` and
 * `button` build the simple ones. Except in the first test, the store comes from `domains`, so the
 * tests press buttons and wait with `see` for the words that follow.
 */
import { ShopifyDataSource } from '@framework/adapters/shopify';
import { shopAt } from '@framework/adapters/shopify/in-tests';
import { Store } from '@framework/cellary';
import { forgetCustomer } from '@framework/domains/account';
import { startDomains } from '@framework/domains/in-tests';
import { drawPage, type Part } from '@framework/zones/in-tests';
import { press } from '@platform/in-tests';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

const domains = startDomains();

const text = (slot: string | undefined, words: string, props = {}): Part => [
  'SerializableText',
  { slot, text: words, ...props },
];
/**
 * `props` come last, so a caller can move a button to another slot, or pass `slot: undefined` for
 * a button inside a repeater.
 */
const button = (type: string, name: string, props = {}): Part => [
  type,
  { accessibilityRole: 'button', accessibilityLabel: name, slot: 'success', ...props },
];
/** Some of it only passes by: it may be gone as soon as it has been seen. */
const see = (words: string | RegExp) => screen.findByText(words);
/**
 * Each slot gets a text that says its own name, so the words on the screen tell the zone's state.
 */
const slots = ['idle', 'loading', 'failure', 'success'];

// `ProductZoneV2` is here twice because its state depends on the product id as well: failure
// without one, loading with one.
test.each<[zone: string, state: string, props?: object]>([
  ['AccountAddressesZone', 'failure'],
  ['AccountOrdersZone', 'failure'],
  ['AccountPaymentMethodsZone', 'failure'],
  ['CartZone', 'failure'],
  ['CategoryZoneV2', 'loading'],
  ['ContentModelZoneV2', 'loading'],
  ['ProductIndexZoneV2', 'loading'],
  ['ProductZoneV2', 'failure'],
  ['ProductZoneV2', 'loading', { productId: 'SB102' }],
  ['ReviewsZoneV2', 'success'],
  ['SearchZone', 'loading'],
])('without an instance a %s is in "%s"', async (zone, state, props = {}) => {
  await drawPage(new Store({}), [[zone, props, ...slots.map((slot) => text(slot, slot))]]);
  await see(state);
});

test('a shopper chooses of a product, buys it, and changes the bag', async () => {
  const { store } = await domains.openStore();
  // Picks a value by its position among those the product offers, counted from 0: index 1 is the
  // second colour.
  const value = (name: string, optionId: string, index: number) =>
    button('SelectProductOptionTrigger', name, {
      productId: '{{ productId }}',
      optionId,
      value: `{{ options.${optionId}.values[${index}].value }}`,
    });
  // Through `if` the zone depends on `query.style`. Moving to a page without it takes the zone
  // away, which the end of this test relies on.
  const product: Part = [
    'ProductZoneV2',
    { productId: '{{ query.style }}', if: '{{ query.style }}' },
    text('loading', 'Looking for {{ productId }}'),
    text('success', '{{ title }}: {{ selectedVariant.id | onFalsy :"choose" }}'),
    value('Colour', 'color', 1),
    value('Size', 'size', 2),
    button('AddToBagTrigger', 'Add', {
      productId: '{{ productId }}',
      variantId: '{{ selectedVariant.id }}',
    }),
  ];
  // Read for each line that the repeater draws, so the quantity triggers start from the number
  // that line has now.
  const line = { productId: '{{ productId }}', quantity: '{{ quantity }}' };
  const bag: Part = [
    'CartZone',
    {},
    text('success', '{{ totalItemQuantity }} in the bag'),
    [
      'SerializableRepeater',
      { type: 'list', slot: 'success' },
      text(undefined, '{{ productId }}'),
      button('IncrementCartItemQuantityTrigger', 'More', line),
      button('DecrementCartItemQuantityTrigger', 'Less', line),
      button('RemoveCartItemTrigger', 'Out', line),
    ],
  ];
  const shown = { query: { style: 'SB102' } };
  const { moveTo } = await drawPage(store, [['RoutingZone', {}, product, bag]], shown);
  await see('Looking for SB102');
  await see('0 in the bag');
  await see('Halo Strappy Sports Bra: choose');
  await press('Colour');
  await press('Size');
  // Once colour and size are chosen, `choose` has given way to a variant's id, which is the
  // product's with two more parts.
  await see(/: SB102_\w+_\w+$/);
  await press('Add');
  await see(/^SB102_\w+_\w+$/);
  // Each step builds on the one before: from the one piece added, 1 + 1 is 2, 2 - 1 is 1, and
  // removing the line leaves 0.
  for (const [name, quantity] of [
    ['More', 2],
    ['Less', 1],
    ['Out', 0],
  ] as const) {
    await press(name);
    await see(`${quantity} in the bag`);
  }
  // Who comes back begins anew.
  await moveTo({});
  await moveTo(shown);
  await see('Halo Strappy Sports Bra: choose');
});

test('of two sizes in the bag, the one that is drawn is changed', async () => {
  // The bag is filled through the same source that the store is then opened with, so the page
  // finds two lines from the start.
  const shop = new ShopifyDataSource(shopAt(domains.sandbox));
  const [tank] = (await shop.search('ridge fitted tank')).products;
  const [first, second] = tank?.variants ?? [];
  if (!tank || !first || !second) throw new Error('The shop has no such tank');
  await shop.addToCart(first.id);
  await shop.addToCart(second.id);
  const { store } = await domains.openStore(shop);
  // Both lines are of one product, so this id fits either. Only the line being drawn tells
  // `useLineId` which is meant.
  const line = { productId: '{{ productId }}', quantity: '{{ quantity }}' };
  await drawPage(store, [
    [
      'CartZone',
      {},
      text('success', '{{ cart.payload.items[0].quantity }} of {{ totalItemQuantity }}'),
      [
        'SerializableRepeater',
        { type: 'list', slot: 'success' },
        button('IncrementCartItemQuantityTrigger', 'More', { ...line, slot: undefined }),
        button('RemoveCartItemTrigger', 'Out', { ...line, slot: undefined }),
      ],
    ],
  ]);
  await see('1 of 2');
  // Buttons are found in the order they are drawn, so the second one belongs to the second line.
  const pressSecond = async (name: string) => {
    const [, button] = screen.getAllByRole('button', { name });
    if (button) await userEvent.press(button);
  };
  await pressSecond('More');
  await see('1 of 3');
  // The second line holds two by now and goes as a whole: 3 - 2 leaves 1.
  await pressSecond('Out');
  await see('1 of 1');
});

test('a listing begins as its editors want, and goes on as the shopper does', async () => {
  const { store } = await domains.openStore();
  const id = { productIndexId: '{{ productIndexId }}' };
  // Without `isSelected` the same props take the colour away again, as the button `All colours`
  // does.
  const black = { ...id, refinementId: 'c_color', value: 'Black', willFetchProductIndex: true };
  // Counts on from the page of the last answer. The ten products of the next page join the ten
  // already shown, which makes 20.
  const more = { ...id, limit: 10, page: '{{ productIndex.payload.page | add :1 }}' };
  await drawPage(store, [
    [
      'ProductIndexZoneV2',
      {
        productIndexId: '',
        productIndexDefaultId: 'clothing-tights_and_leggings',
        limit: '10',
        refinements: { c_color: 'Black' },
      },
      text('loading', 'One moment'),
      text('failure', 'Nothing, for {{ productIndex.failure }}'),
      text('success', '{{ products.length }} of {{ productIndex.payload.total }}, {{ selectedSort.id }}'),
      button('ProductIndexTrigger', 'More', more),
      button('ProductIndexTrigger', 'Too early', { ...more, slot: 'loading' }),
      button('ProductIndexTrigger', 'Anew', { ...id, limit: 5, nextCursor: '' }),
      button('RefinementTrigger', 'Black', { ...black, isSelected: true }),
      button('RefinementTrigger', 'All colours', black),
      button('SortTriggerV2', 'By price', {
        ...id,
        sortId: '{{ sortOptions[1].id }}',
        willFetchProductIndex: true,
      }),
    ],
    ['ProductIndexZoneV2', {}, text('success', 'The same {{ products.length }}')],
  ]);
  await see('One moment');
  await see(/^10 of 54/);
  // The second zone names no listing, yet shows the one that the first has loaded.
  await see('The same 10');
  await press('More');
  await see(/^20 of 54/);
  await press('Black');
  // A refinement starts from the first page again, so the 20 shown become 10.
  await see(/^10 of 16/);
  // The delay keeps the zone loading long enough for the button in that slot to be pressed.
  await domains.sandbox.fault({ match: 'sort=', delay: 1000 });
  await press('By price');
  await press('Too early');
  await see(/^10 of 16, price/);
  const asked = (await domains.sandbox.requests()).map(({ query }) => query);
  // A sorted request that starts at 10 would be a second page, asked for by the early press while
  // the first was still on its way.
  expect(asked).not.toContainEqual(expect.objectContaining({ sort: expect.anything(), start: '10' }));
  await press('Anew');
  await see(/^5 of 16, price/);
  await press('All colours');
  // The limit of 5 and the order by price outlast the removal of the colour; only the total
  // returns to 54.
  await see(/^5 of 54, price/);
  await domains.sandbox.fault({ match: '/product_search', status: 500 });
  await press('Black');
  // The status that the shop failed with has to reach the words on the page.
  await see(/^Nothing, for .*500/);
});

test('a search suggests and finds, and is narrowed down', async () => {
  const { store, actions } = await domains.openStore();
  const search: Part = [
    'SearchZone',
    { term: '{{ query.term }}', fetchCategory: true, fetchProduct: true },
    text('loading', 'One moment'),
    text('failure', 'Nothing'),
    text('success', '{{ categorySuggestions[0].title | onFalsy :"No idea" }}'),
    text(
      'success',
      '{{ results.products.length }} of {{ results.total }}, {{ results.selectedSortingOption }}',
    ),
    button('SubmitSearchTrigger', 'Find', { searchTerm: '{{ searchTerm }}', limit: 4 }),
    button('SubmitSearchTrigger', 'More', { limit: 4, page: 2 }),
    button('RefinementSearchTrigger', 'Black', {
      refinementId: 'c_color',
      value: 'Black',
      isSelected: true,
      willFetchSearchIndex: true,
    }),
    button('SortSearchTrigger', 'By price', {
      sortId: '{{ results.sortingOptions[1].id }}',
      willFetchSearchIndex: true,
    }),
  ];
  const { moveTo } = await drawPage(store, [['RoutingZone', {}, search]]);
  await see('No idea');
  await moveTo({ query: { term: 'leggings' } });
  await see('Tights & Leggings');
  await press('Find');
  await see(/^4 of 54/);
  await press('More');
  // The second page of four is added to the first: 4 + 4 is 8.
  await see(/^8 of 54/);
  await press('Black');
  // Narrowing down drops the added page, so four are shown again, now of 16.
  await see(/^4 of 16/);
  await press('By price');
  await see(/^4 of 16, price/);
  // Counts the actions that have no `subtype` and a key ending in `Suggestions`, over the whole
  // test so far. Finding, refining and sorting must not push the number beyond three.
  expect(actions.filter(({ actionKey, subtype }) => /Suggestions$/.test(actionKey) && !subtype)).toHaveLength(
    3,
  );
  await moveTo({ query: {} });
  await see('No idea');
});

test('a customer finds what the shop keeps for them, until they are gone', async () => {
  const { store, shop } = await domains.openStore();
  const list = (zone: string, words: string): Part => [
    zone,
    {},
    text('success', words),
    text('failure', 'Nobody is signed in'),
    ['SerializableRepeater', { type: 'list', slot: 'success' }, text(undefined, 'One: {{ id }}')],
  ];
  await shop.login('ada@solvane.example', 'Solvane!23');
  await drawPage(store, [
    list('AccountAddressesZone', '{{ addresses.length }} addresses'),
    list('AccountOrdersZone', '{{ orders.length }} orders'),
    list('AccountPaymentMethodsZone', '{{ paymentMethods.length }} card'),
  ]);
  await see('2 addresses');
  await see('2 orders');
  await see('1 card');
  // Two orders and one card make three. The two addresses are missing here because their zone
  // offers repeaters no list.
  expect(screen.getAllByText(/^One: /)).toHaveLength(3);
  // The shop's session ends before the store forgets the customer, so what is read after that is
  // read as a guest.
  await shop.logout();
  await act(() => store.dispatch(forgetCustomer.create()));
  // A guest can have orders, too.
  await see('0 orders');
  // Addresses and payment methods fail for a guest, while the orders succeed with an empty list.
  // That makes two notices from three zones.
  await waitFor(() => expect(screen.getAllByText('Nobody is signed in')).toHaveLength(2));
});

test('reviews, texts and categories come as soon as they are shown', async () => {
  const { store } = await domains.openStore();
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const review = { listId: 'TK201', body: 'Stays in place' };
  await drawPage(store, [
    [
      'ReviewsZoneV2',
      { reviewListId: 'TK201', limit: 2 },
      text('success', '{{ reviewList.reviews.length }} reviews'),
    ],
    [
      'CategoryZoneV2',
      { categoryId: '', categoryDefaultId: 'clothing' },
      text('loading', 'One moment'),
      text('success', '{{ category.title }}, with {{ category.categories.length }}'),
    ],
    [
      'ContentModelZoneV2',
      { contentEntryId: 'delivery-note' },
      text('success', '{{ selectedContent.value.id }}'),
    ],
    ['ContentModelZoneV2', {}, text('success', 'The text of another: {{ selectedContent.value.id }}')],
    button('SubmitReviewTrigger', 'Send without stars', review),
    button('SubmitReviewTrigger', 'Send', { ...review, rating: 4 }),
  ]);
  await see('2 reviews');
  await see(/^Clothing, with \d/);
  await see('delivery-note');
  // The store holds an entry by now, but a zone without an id must not pick it up.
  expect(screen.queryByText(/^The text of another/)).toBeNull();
  // No zone on this page shows how the sending went, so the status is read from the first review
  // instance in the store.
  const answer = () => {
    const [service] = Object.values(store.state.integrations.domains.review.instances.entities);
    return service?.submitReviewData.status;
  };
  await press('Send without stars');
  // Without a rating there is one warning, and the status is still idle because nothing was sent.
  expect([warn.mock.calls, answer()]).toEqual([[['Needs a rating']], 'idle']);
  // Keeps the first review on its way while the button is pressed again; of the two presses only
  // one may reach the service.
  await domains.sandbox.fault({ match: 'submitreview', delay: 500 });
  await press('Send');
  await press('Send');
  await waitFor(() => expect(answer()).toBe('success'));
  const sent = (await domains.sandbox.requests()).filter(({ path }) => path.includes('submitreview'));
  expect(sent).toHaveLength(1);
});
