/*
 * Opens pages built from nested parts and checks which texts the repeaters draw for a list that
 * travels as JSON in the address. The item limit, the keys and the featured widths are tested
 * directly, without a page.
 */
import { type Part, startPages } from '@framework/zones/in-tests';
import { renderHook, screen, userEvent, waitFor } from '@testing-library/react-native';
import { DEFAULT_KEY_EXTRACTOR } from './key-extractor';
import { withinLimit } from './repeats';
import { useFeaturedWidth } from './use-featured-width';

const { openPage } = startPages();

const text = (words: string, props = {}): Part => ['SerializableText', { text: words, ...props }];
/**
 * In the order they are drawn. Throws if there is no text at all, so tests wait for one first.
 */
const texts = () => screen.getAllByText(/./).map(({ props }) => props.children);

/** Repeats what the address tells. */
const repeater = (props: object, ...template: Part[]): Part => [
  'RoutingZone',
  {},
  ['SerializableRepeater', { data: '{{ query.items | parseJSON }}', ...props }, ...template],
];
const items = (...list: unknown[]) => ({ query: { items: JSON.stringify(list) } });
/**
 * Bears the mark that `markItems` would set, so the repeater wraps it in a `ProductProvider`.
 */
const product = (id: string) => ({ id, __type: 'product' });

test('each product of a list has choices of its own, and the one in its place begins anew', async () => {
  const trigger = (type: string, name: string): Part => [type, { accessibilityRole: 'button' }, text(name)];
  const template = [
    text('{{ id }} {{ quantity }}'),
    trigger('IncrementQuantityTrigger', '+'),
    trigger('AddToCartTrigger', 'Add'),
  ];
  const { actions, moveTo } = await openPage(
    [repeater({ type: 'list' }, ...template)],
    items(product('tank'), product('bra')),
  );
  const press = async (place: number, name: string) => {
    // `place` counts only the buttons of that name. A place past the last one presses nothing,
    // which the next expectation has to notice.
    const button = screen.getAllByRole('button', { name })[place];
    if (button) await userEvent.press(button);
  };
  await screen.findByText('tank 1');
  // From 1, three presses lead to 4, while the other product stays at 1.
  for (let times = 0; times < 3; times += 1) await press(0, '+');
  expect(texts()).toEqual(['tank 4', '+', 'Add', 'bra 1', '+', 'Add']);
  await press(1, 'Add');
  expect(actions.at(-1)).toMatchObject({ payload: { product: { id: 'bra', quantity: 1 } } });
  // The first place changes its key from "tank" to "jacket", so what it held is mounted anew and
  // the 4 is gone. "bra" keeps its key and its quantity, which the press below takes from 1 to 2.
  await moveTo(items(product('jacket'), product('bra')));
  await press(1, '+');
  expect(texts()).toEqual(['jacket 1', '+', 'Add', 'bra 2', '+', 'Add']);
});

test.each([
  ['list', ['5', 'a']],
  ['grid', ['Above', '5', 'a']],
  ['carousel', ['5', 'a']],
  ['Grid', ['5', 'a']],
])('the layout "%s" draws %j', async (type, expected) => {
  // Only the grid sorts its children by slot. The other layouts take all of them as the template
  // and would repeat the header for each item.
  const header = type === 'grid' ? [text('Above', { slot: 'header' })] : [];
  await openPage([repeater({ type }, text('{{ $(Container) }}'), ...header)], items(5, 'a'));
  await screen.findByText('a');
  expect(texts()).toEqual(expected);
});

test('a row takes nothing that is set for another layout', async () => {
  // `propsOfView` drops both zeros before they reach the `FlatList`. The text "3" is no number, so
  // it makes a single column.
  const other = { windowSize: 0, initialNumToRender: 0, numColumns: '3' };
  await openPage([repeater(other, text('{{ $(Container) }}'))], items(5, 'a'));
  await screen.findByText('a');
  expect(texts()).toEqual(['5', 'a']);
});

test('a group of products is a list in a list', async () => {
  const groups = [{ title: 'Tops', products: [product('tank'), product('bra')] }, { title: 'Socks' }];
  // Has no `data`, so it takes the products of the group around it. "Socks" has none and draws
  // just its title.
  const list: Part = ['SerializableRepeater', { type: 'list' }, text('{{ id }}, {{ $parent[1].title }}')];
  await openPage(
    [repeater({ type: 'list' }, text('{{ title }}'), list)],
    items(...groups.map((group) => ({ ...group, __type: 'product-group' }))),
  );
  await screen.findByText('Socks');
  expect(texts()).toEqual(['Tops', 'tank, Tops', 'bra, Tops', 'Socks']);
});

// A repeat count of 1 cuts nothing, even above 10,000 items. With 20,000 repeats the share rounds
// down to 0 and is raised to 1, so a list with items never comes out empty.
test.each([
  ['one long list', 1, 20_000],
  ['a list in a long one', 5_000, 2],
  ['a list in one that is longer than all may be', 20_000, 1],
])('of 20,000 items, %s draws its share', (_, repeats, expected) => {
  expect(withinLimit(Array(20_000).fill('a'), repeats)).toHaveLength(expected);
});

// With 5,000 items around it, a list that counted them would be cut to two and lose its "c".
// Neither place counts them: the header restores the outer count, and a sideways row multiplies it
// by 1.
test.each([
  ['above a grid', 'grid', 'header'],
  ['in a row that draws what is near', undefined, undefined],
])('a list %s stays whole, however long that is', async (_, type, slot) => {
  const list: Part = [
    'SerializableRepeater',
    { type: 'list', data: ['a', 'b', 'c'], slot },
    text('{{ $this }}'),
  ];
  await openPage([repeater({ type }, list)], items(...Array(5_000).fill(1)));
  // How many rows a virtual list draws depends on what is near, so the test compares "c" with "a"
  // instead of expecting a fixed number.
  expect(await screen.findAllByText('c')).toHaveLength(screen.getAllByText('a').length);
});

// An `id` of null gives way to `key`. The array and the plain text have neither, so their place,
// 3, is used.
test.each([
  [{ id: 7 }, '7'],
  [{ id: '', key: 'k' }, ''],
  [{ id: null, key: 'k' }, 'k'],
  [['a'], '3'],
  ['a', '3'],
])('the key of %j is "%s"', (item, key) => {
  expect(DEFAULT_KEY_EXTRACTOR(item, 3)).toBe(key);
});

// In the second case the table's own width for place 3 wins over the featured one. An expression
// that can't be parsed features nothing, and a width of 0 returns the table as it was given, here
// undefined.
test.each([
  [
    { featureItemsWidth: 2, featuredItemsKey: '{{ isNew }}' },
    { 0: 2, 3: 2 },
  ],
  [
    { featureItemsWidth: 2, featuredItemsKey: '{{ isNew }}', columnWidthTable: { 3: 1 } },
    { 0: 2, 3: 1 },
  ],
  [{ featureItemsWidth: 2, featuredItemsKey: '{{ $this | matches :/^a/ }}' }, { 2: 2 }],
  [{ featureItemsWidth: 2, featuredItemsKey: '{{ isNew' }, {}],
  [{ featureItemsWidth: 2 }, {}],
  [{ featureItemsWidth: 0, featuredItemsKey: '{{ isNew }}' }, undefined],
])('with %j the widths are %j', async (options, widths) => {
  // `isNew` holds at places 0 and 3, as 1 counts as true. The pattern matches the text at place 2.
  const list = [{ isNew: true }, {}, 'a', { isNew: 1 }];
  const { result } = await renderHook(() => useFeaturedWidth(list, options));
  await waitFor(() => expect(result.current).toEqual(widths));
});
