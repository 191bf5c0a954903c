import { LayoutBuilder } from '@framework/builder/layout/LayoutBuilder';
import { useActionCreator } from '@framework/cellary';
import { type Part, startPages } from '@framework/zones/in-tests';
import type { DataSourceChoice } from '@framework/zones/use-data-source';
import { press } from '@platform/in-tests';
import { act, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ProductFetch } from './actions';

const { sandbox, openPage } = startPages();

const text = (slot: string | undefined, words: string): Part => ['SerializableText', { slot, text: words }];
const button = (type: string, name: string, props = {}): Part => [
  type,
  { slot: 'success', accessibilityRole: 'button', accessibilityLabel: name, ...props },
];

const productZone = (choice: DataSourceChoice = {}, props = {}): Part => [
  'ProductZone',
  { commerceDataSource: { selectedSource: 'shop', ...choice }, ...props },
  text('loading', 'Looking for {{ productId }}'),
  text('failure', 'Nothing, for {{ message }}'),
  text('idle', 'Without a shop'),
  text('success', '{{ id }}, {{ quantity }} of {{ selectedVariants[0].id }}'),
  button('IncrementQuantityTrigger', 'More'),
  button('DecrementQuantityTrigger', 'Less'),
  button('SelectOptionTrigger', 'Medium', { name: 'size', value: '{{ options[1].values[2].value }}' }),
  button('AddToCartTrigger', 'Add'),
];

test('a shopper chooses of a product, and begins anew with the next one', async () => {
  const { actions, moveTo } = await openPage([productZone({ id: { shouldUseRoute: true } })], {
    params: { productId: 'TK201_BLK' },
  });
  expect(await screen.findByText('Looking for TK201_BLK')).toBeOnTheScreen();
  expect(await screen.findByText('TK201_BLK, 1 of TK201_BLK_XS')).toBeOnTheScreen();
  for (const name of ['Less', 'More', 'More', 'Less', 'Medium']) await press(name);
  expect(await screen.findByText('TK201_BLK, 2 of TK201_BLK_M')).toBeOnTheScreen();
  await press('Add');
  expect(actions.at(-1)).toMatchObject({ payload: { product: { id: 'TK201_BLK', quantity: 2 } } });
  await moveTo({ params: { productId: 'TK202_BLK' } });
  expect(await screen.findByText(/TK202_BLK, 1 of/)).toBeOnTheScreen();
});

test.each([
  ['the address', { id: { value: 'TK202_BLK', shouldUseRoute: true } }, 'TK201_BLK'],
  [
    'the address, though its switch is off',
    { id: { value: 'TK202_BLK', shouldUseRoute: false } },
    'TK201_BLK',
  ],
  ['the editors', { id: { value: 'TK202_BLK' } }, 'TK202_BLK'],
  [
    'the editors, who have emptied the switch',
    { id: { value: 'TK202_BLK', shouldUseRoute: null } },
    'TK202_BLK',
  ],
  ['the editors, by the older name', { fixedID: 'TK202_BLK' }, 'TK202_BLK'],
])('%s can tell which product is shown', async (_, choice, expected) => {
  await openPage([productZone(choice)], { params: { productId: 'TK201_BLK' } });
  expect(await screen.findByText(new RegExp(`^${expected}, 1`))).toBeOnTheScreen();
});

test('a product that can’t be had is followed by the next, and one that comes too late never shows', async () => {
  const zone = productZone({ id: { shouldUseRoute: true } }, { idParam: 'code' });
  await sandbox.fault({ match: 'TK201_BLK', status: 500, times: 2 });
  const { moveTo } = await openPage([zone], { params: { code: 'TK201_BLK' } });
  expect(await screen.findByText(/^Nothing, for .*500/)).toBeOnTheScreen();
  await sandbox.fault({ match: 'TK202_BLK', delay: 1000 });
  await moveTo({ params: { code: 'TK202_BLK' } });
  await moveTo({ params: { code: 'TK201_BLK' } });
  expect(await screen.findByText(/^TK201_BLK, 1/)).toBeOnTheScreen();
  await act(() => new Promise((resolve) => setTimeout(resolve, 1200)));
  expect(screen.getByText(/^TK201_BLK, 1/)).toBeOnTheScreen();
});

test('a script asks for another product, whatever the zone around it shows', async () => {
  LayoutBuilder.registerComponent('NextV1', ({ id }) => {
    const fetch = useActionCreator(ProductFetch);
    return <Text onPress={() => fetch(String(id))}>Next</Text>;
  });
  await sandbox.fault({ match: 'TK201_BLK', status: 500, times: 2 });
  const [type, props, ...parts] = productZone({ fixedID: 'TK201_BLK' });
  const next = (slot: string, id: string): Part => ['Next', { slot, id }];
  await openPage([[type, props, ...parts, next('failure', 'TK202_BLK'), next('success', 'TK201_BLK')]]);
  await userEvent.press(await screen.findByText('Next'));
  expect(await screen.findByText(/^TK202_BLK, 1/)).toBeOnTheScreen();
  await userEvent.press(screen.getByText('Next'));
  expect(await screen.findByText(/^TK201_BLK, 1/)).toBeOnTheScreen();
});

test('without a shop nothing is asked for', async () => {
  await openPage([productZone({ selectedSource: 'none' })]);
  expect(screen.getByText('Without a shop')).toBeOnTheScreen();
});
