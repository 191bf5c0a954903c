/*
 * Opens whole pages with listings and categories against a sandboxed shop, or a mocked one, and
 * reads the outcome from the texts on the screen and from the requests counted. `listing` builds a
 * zone whose loading, failure and success slots print different words, so a test can tell its
 * state by the text alone. `shown` counts the products and `searches` the requests, which together
 * reveal a page that is fetched twice or by the wrong zone.
 */
import { type Part, startPages } from '@framework/zones/in-tests';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

const { sandbox, openPage } = startPages();

const text = (words: string, props = {}): Part => ['SerializableText', { text: words, ...props }];
const more: Part = ['NextPageTrigger', { slot: 'success', accessibilityRole: 'button' }, text('More')];
/**
 * `value` serves when the address names no category, as in the tests of the paging. With
 * `shouldUseRoute` a `categoryId` in the address wins over it.
 */
const source = {
  selectedSource: 'shop',
  id: { value: 'clothing-tights_and_leggings', shouldUseRoute: true },
};

const listing = (props: object, ...parts: Part[]): Part => [
  'ProductIndexZone',
  { commerceDataSource: source, ...props },
  text('Looking for {{ categoryId }}', { slot: 'loading' }),
  text('Nothing, for {{ message }}', { slot: 'failure' }),
  text('{{ total }} of {{ title }}{{ keyword }}', { slot: 'success' }),
  ['SerializableRepeater', { type: 'list', slot: 'success' }, text('Product {{ id }}')],
  ...parts,
];
const at = (categoryId: string) => ({ params: { categoryId } });
/**
 * Counts over the whole screen, so nested listings add up.
 */
const shown = () => screen.queryAllByText(/^Product/).length;
/**
 * Only product searches count here; the page's other requests, such as those for categories, have
 * other paths.
 */
const searches = async () =>
  (await sandbox.requests()).filter(({ path }) => path.endsWith('/product_search')).length;

// The category has 54 products in pages of 24, so the last page holds 6. Concatenated they add up
// to 24, 48 and 54; replaced, each page stands alone with 24, 24 and 6. Without a setting the zone
// concatenates.
test.each([
  ['concatenate', [24, 48, 54]],
  ['replace', [24, 24, 6]],
  [undefined, [24, 48, 54]],
])('with the paging "%s" there are %j products', async (pagination, [first, second, third]) => {
  await openPage([listing({ pagination }, more)]);
  await waitFor(() => expect(shown()).toBe(first));
  // Opening the page must lead to a single request, though the store and the zone both start up
  // then.
  expect(await searches()).toBe(1);
  for (const expected of [second, third]) {
    await userEvent.press(screen.getByRole('button'));
    await waitFor(() => expect(shown()).toBe(expected));
  }
});

test('of two categories the one in the address is shown, though the other comes later', async () => {
  // Holds back the answer for the first category, so that it arrives after the one for the second.
  await sandbox.fault({ match: 'product_search.*tights', delay: 1000 });
  const { moveTo } = await openPage([listing({})], at('clothing-tights_and_leggings'));
  await screen.findByText('Looking for clothing-tights_and_leggings');
  await moveTo(at('clothing-tanks'));
  await screen.findByText(/^23 of/);
  // Longer than the delay of 1000 ms: by now the late answer would have replaced the 23 products,
  // if it still counted.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1200)));
  expect(await searches()).toBe(2);
  expect(screen.getByText(/^23 of/)).toBeOnTheScreen();
});

// Only the inner listing has a button. Both show 24 products at first, which makes 48, and the
// press adds 24 to the inner one, which makes 72. That takes two requests and one more; a fourth
// would mean that the outer listing had reacted to the inner one's actions, too.
test('a listing within another one asks for its own pages alone', async () => {
  const inner = listing({ slot: 'success' }, more);
  await openPage([listing({}, inner)]);
  await waitFor(() => expect(shown()).toBe(48));
  await userEvent.press(screen.getByRole('button'));
  await waitFor(() => expect(shown()).toBe(72));
  expect(await searches()).toBe(3);
});

// Kinds of shops number their pages differently: the first one is 0 for "shopify" and 1 for the
// others listed here.
test.each([
  ['salesforce', 1],
  ['salesforceHeadless', 1],
  ['cmsCategories', 1],
  ['shopify', 0],
])('a shop of the kind %s is asked for the page %i first', async (type, page) => {
  const fetchProductIndex = jest.fn(async () => ({ products: [] }));
  const shop = { id: 'shop', name: 'Shop', type, applicableTo: '', implementation: { fetchProductIndex } };
  await openPage([listing({})], { host: { dataSources: { shop } } });
  expect(fetchProductIndex).toHaveBeenCalledTimes(1);
  expect(fetchProductIndex).toHaveBeenCalledWith(expect.objectContaining({ page }));
});

test('the address may tell what to search for, as the app reads it', async () => {
  const search: Part = listing({
    commerceDataSource: { ...source, id: null, query: { shouldUseRoute: true } },
  });
  // Both fields stand in the address, but the default schema only reads `keyword`. So the title
  // ends with "tank", and `q` goes unread.
  await openPage([search], { query: { keyword: 'tank', q: 'bra' } });
  await screen.findByText(/tank$/);
});

// An emptied id must not be taken for a missing setting or sent as it is: both values load the
// category "root".
test.each(['', null])(
  'a category whose id its editors have emptied (%j) is that above all others',
  async (value) => {
    const commerceDataSource = { selectedSource: 'shop', id: { value } };
    await openPage([['CategoryZone', { commerceDataSource }, text('{{ id }}', { slot: 'success' })]]);
    await screen.findByText('root');
  },
);

test('a category is shown with those in it, or what went wrong', async () => {
  const category: Part = [
    'CategoryZone',
    { commerceDataSource: source },
    text('{{ $(CategoryZone).categoryId }} is on its way', { slot: 'loading' }),
    text('{{ $(CategoryZone).message }} for {{ categoryId }}', { slot: 'failure' }),
    text('{{ $(CategoryZoneClassic).title }}', { slot: 'success' }),
    ['SerializableRepeater', { type: 'list', slot: 'success' }, text('In it: {{ title }}')],
  ];
  // The failure below is expected. The spy keeps it out of the output and lets the test count that
  // it is logged just once.
  const log = jest.spyOn(console, 'error').mockReturnValue();
  await sandbox.fault({ match: '/categories/clothing-tops', status: 500, times: 2 });
  // Leaves the loading text on the screen long enough to be found.
  await sandbox.fault({ match: '/categories/clothing', delay: 500 });
  const { moveTo } = await openPage([category], at('clothing'));
  await screen.findByText('clothing is on its way');
  await screen.findByText('Clothing');
  expect(screen.getAllByText(/^In it/).length).toBeGreaterThan(1);
  await moveTo(at('clothing-tops'));
  await screen.findByText(/500 for clothing-tops$/);
  expect(log).toHaveBeenCalledTimes(1);
  // Gives the real `console.error` back, so that later tests aren't silenced.
  log.mockRestore();
});
