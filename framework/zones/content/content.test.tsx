import { BazaarvoiceDataSource } from '@framework/adapters/services/reviews/bazaarvoice';
import { signedIn, signedOut } from '@framework/commerce/customer-changes';
import { type Part, startPages } from '@framework/zones/in-tests';
import { act, screen } from '@testing-library/react-native';

const { sandbox, openPage } = startPages();

const text = (slot: string | undefined, words: string): Part => ['SerializableText', { slot, text: words }];
const list = (...parts: Part[]): Part => [
  'SerializableRepeater',
  { slot: 'success', type: 'list' },
  ...parts,
];

const notices = [text('loading', 'Waiting'), text('failure', 'Nothing, for {{ message }}')];

const record = (implementation: object) => ({
  id: 'source',
  name: 'Source',
  type: 'source',
  applicableTo: '',
  implementation,
});

/** Can be asked for anything, and answers when it is told to. */
function makeSource() {
  const questions: Array<{
    asked: unknown[];
    answer: (value: unknown) => void;
    fail: (error: Error) => void;
  }> = [];
  const ask = (...asked: unknown[]) =>
    new Promise((answer, fail) => {
      questions.push({ asked, answer, fail });
    });
  const implementation = { fetchContentModelData: ask, fetchProductGroups: ask, fetchProductLists: ask };
  return { questions, host: { dataSources: { source: record(implementation) } } };
}

const choice = { selectedSource: 'source', id: { value: 'tanks', shouldUseRoute: true } };
const groups = { black: { products: [{ id: 'TK1' }, { id: 'TK2' }] }, sage: { products: [{ id: 'TK3' }] } };
const lists = [
  { type: 'gift_registry', name: 'Gifts', items: [{ productId: 'TK1' }] },
  { type: 'wish_list', name: 'Wishes', items: [{ productId: 'TK2' }] },
];
const productsOfList = [text('success', '{{ name }}'), list(text(undefined, '{{ productId }}'))];

describe.each<
  [type: string, props: object, asked: unknown[], answer: object, parts: Part[], shown: string[]]
>([
  [
    'ContentModelZone',
    { layoutDataSource: choice },
    ['tanks'],
    { title: 'Tanks', body: 'Light' },
    [text('success', '{{ title }}: {{ body }}')],
    ['Tanks: Light'],
  ],
  [
    'ProductGroupsZone',
    { productGroupDataSource: choice, groupBy: 'color', limit: 9 },
    [{ groupBy: 'color', categoryId: 'tanks', limit: 9 }],
    { groups },
    [list(['SerializableRepeater', { type: 'list' }, text(undefined, '{{ id }} x {{ quantity }}')])],
    ['TK1 x 1', 'TK2 x 1', 'TK3 x 1'],
  ],
  ['ProductListZone', { commerceDataSource: choice }, [], lists, productsOfList, ['Wishes', 'TK2']],
  [
    'ProductListZone',
    { commerceDataSource: choice, listType: 'gift_registry' },
    [],
    lists,
    productsOfList,
    ['Gifts', 'TK1'],
  ],
])('%s with %j', (type, props, asked, answer, parts, shown) => {
  const open = async () => {
    const { questions, host } = makeSource();
    await openPage([[type, props, ...notices, ...parts]], { host });
    expect(screen.getByText('Waiting')).toBeOnTheScreen();
    expect(questions.map((question) => question.asked)).toEqual([asked]);
    return questions[0];
  };

  test('shows the answer', async () => {
    const question = await open();
    await act(async () => question?.answer(answer));
    for (const words of shown) expect(screen.getByText(words)).toBeOnTheScreen();
    expect(screen.queryByText('Waiting')).toBeNull();
  });

  test('tells why there is none', async () => {
    const error = jest.spyOn(console, 'error').mockReturnValue();
    const question = await open();
    await act(async () => question?.fail(new Error('closed')));
    expect(screen.getByText('Nothing, for Error: closed')).toBeOnTheScreen();
    expect(error).toHaveBeenCalledTimes(1);
    error.mockRestore();
  });
});

test('of two answers the one to the latest question counts', async () => {
  const { questions, host } = makeSource();
  const zone: Part = [
    'ContentModelZone',
    { layoutDataSource: choice },
    ...notices,
    text('success', '{{ title }}'),
  ];
  const { moveTo } = await openPage([zone], { host, params: { slotId: 'first' } });
  await moveTo({ params: { slotId: 'second' } });
  await act(async () => questions[1]?.answer({ title: 'Second' }));
  await act(async () => questions[0]?.answer({ title: 'First' }));
  expect(screen.getByText('Second')).toBeOnTheScreen();
});

test.each([
  ['signed in', signedIn],
  ['signed out', signedOut],
])('a list is that of the shopper, also when they have %s since', async (_, change) => {
  const { questions, host } = makeSource();
  await openPage([['ProductListZone', { commerceDataSource: choice }, ...notices, ...productsOfList]], {
    host,
  });
  await act(async () => questions[0]?.answer(lists));
  await act(() => change.emit());
  expect(screen.queryByText('TK2')).toBeNull();
  await act(async () => questions[1]?.answer([{ ...lists[1], items: [{ productId: 'TK3' }] }]));
  expect(screen.getByText('TK3')).toBeOnTheScreen();
});

test('nothing is asked for without an id', async () => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  const { questions, host } = makeSource();
  const noId = { selectedSource: 'source' };
  await openPage(
    [
      ['ContentModelZone', { layoutDataSource: noId }],
      ['ProductGroupsZone', { productGroupDataSource: noId, groupBy: 'color' }],
      ['ReviewsZone', { reviewDataSource: noId }, text('idle', 'No reviews yet')],
    ],
    { host },
  );
  expect(questions).toEqual([]);
  expect(warn.mock.calls.flat()).toEqual([
    'Attempted to query BaseContentModelZone without an id',
    'Attempted to query BaseProductGroupsZone without a groupId or categoryId',
    'selected source or query not found',
  ]);
  expect(screen.getByText('No reviews yet')).toBeOnTheScreen();
  warn.mockRestore();
});

test('reviews follow the product around them', async () => {
  const reviews = new BazaarvoiceDataSource({ endpoint: `${sandbox.url}/reviews-api/`, passkey: 'test' });
  const host = { dataSources: { reviews: record(reviews) } };
  const zone: Part = [
    'ProductZone',
    { commerceDataSource: { selectedSource: 'shop', id: { shouldUseRoute: true } } },
    [
      'ReviewsZone',
      { slot: 'success', reviewDataSource: { selectedSource: 'reviews' }, limit: 1 },
      text('loading', 'Asking for {{ productReviewId }}'),
      text('failure', 'Nobody says anything'),
      text('success', '{{ id }} has {{ summary.reviewCount }}'),
      list(text(undefined, '{{ rating }} stars')),
    ],
  ];
  // Long enough to see what is asked for.
  await sandbox.fault({ match: 'reviews.json', delay: 500 });
  const { moveTo } = await openPage([zone], { host, params: { productId: 'TK201_BLK' } });
  expect(await screen.findByText('Asking for TK201_BLK')).toBeOnTheScreen();
  expect(await screen.findByText('TK201_BLK has 3')).toBeOnTheScreen();
  expect(screen.getAllByText(/stars$/)).toHaveLength(1);
  // The answer has everything but the summary.
  const asked = (await sandbox.requests()).filter(({ path }) => path.includes('reviews-api'));
  expect(asked.map(({ path }) => path.split('/').at(-1))).toEqual(['reviews.json', 'statistics.json']);
  await sandbox.fault({ match: 'reviews.json', status: 500 });
  await moveTo({ params: { productId: 'TK202_BLK' } });
  expect(await screen.findByText('Nobody says anything')).toBeOnTheScreen();
});
