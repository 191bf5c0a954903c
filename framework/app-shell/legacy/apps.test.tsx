import { NAVIGATOR_TOKEN } from '@framework/app-shell/router';
import { Injector } from '@framework/injector';
import * as navigation from '@platform/navigation';
import { setItem } from '@platform/storage';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Platform, Text } from 'react-native';
import type { BaseLegacyNavigator } from './base-navigator';
import type { LegacyAppConfig } from './config';

// Read when the shell is loaded.
process.env.EXPO_PUBLIC_SHOW_DEV_MENU = 'true';
const { TLApp } = require('./shell') as typeof import('./shell');
const { TLLegacyShim } = require('./shim') as typeof import('./shim');

interface ScreenProps {
  navigator: BaseLegacyNavigator;
}

const Home = ({ navigator }: ScreenProps) => {
  const passProps = {
    price: 20,
    onBuy: (price: number) => navigator.push({ name: 'Bag', passProps: { price } }),
  };
  return (
    <Text onPress={() => navigator.push({ component: { name: 'Product', passProps } }, null)}>Open</Text>
  );
};

interface ProductProps extends ScreenProps {
  price: number;
  onBuy?: (price: number) => void;
}

const Product = ({ navigator, price, onBuy }: ProductProps) => (
  <>
    <Text>{`for ${price}`}</Text>
    <Text onPress={() => onBuy?.(price + 1)}>Buy</Text>
    <Text onPress={() => navigator.pop()}>Leave</Text>
  </>
);

const Bag = ({ price = 0 }: { price?: number }) => <Text>{`to pay: ${price}`}</Text>;

const newConfig = (over?: Partial<LegacyAppConfig>): LegacyAppConfig => ({
  version: '1.2.3',
  env: { engagement: { baseURL: 'https://pages.example', appId: '1' } },
  screens: { Home, Product, Bag },
  tabs: [
    { name: 'Home', id: 'HOME', options: { bottomTab: { text: 'Home' } } },
    { name: 'Bag', id: 'BAG', options: { bottomTab: { text: 'Bag' } } },
  ],
  ...over,
});

const press = (name: string) => userEvent.press(screen.getByText(name));
const pressTab = async (name: string) => {
  await press(name);
  await act(() => new Promise<unknown>(requestAnimationFrame));
};

async function start(config: LegacyAppConfig) {
  await render(<navigation.NavigationRoot />);
  await act(async () => void new TLApp(config));
}

test('an app starts on the screen that it was left on, above the first of its first tab', async () => {
  await setItem('devKeepPage', 'true');
  await start(newConfig());
  await press('Open');
  await start(newConfig());
  screen.getByText('for 20');
  await press('Leave');
  screen.getByText('Open');
  await setItem('devKeepPage', '');
});

test.each([
  ['leads to its first screen, if the app says so', true, 0],
  ['changes nothing else', undefined, 1],
])('on Android, a second press on a tab %s', async (_, popToRootOnTabPressAndroid, left) => {
  const phone = jest.replaceProperty(Platform, 'OS', 'android');
  await start(newConfig({ popToRootOnTabPressAndroid }));
  await press('Open');
  await pressTab('Bag');
  await pressTab('Home');
  expect(screen.getAllByText('for 20')).toHaveLength(1);
  await pressTab('Home');
  expect(screen.queryAllByText('for 20')).toHaveLength(left);
  phone.restore();
});

test('the version on a screen opens the developer menu, which takes it off all of them', async () => {
  await start(newConfig());
  await press('1.2.3 env:prod');
  screen.getByText('TESSEL Dev Menu');
  expect(screen.queryByText('1.2.3 env:prod')).toBeNull();
  await press('Hide Dev Menu');
  await pressTab('Bag');
  screen.getByText('to pay: 0');
  expect(screen.queryByText('1.2.3 env:prod')).toBeNull();
});

test('a press on a button does all that the screen has for it', async () => {
  const button = { id: 'pay', text: 'Pay' };
  const tell = (field: 'title' | 'subtitle') => ({
    button,
    action: (navigator: BaseLegacyNavigator) =>
      navigator.mergeOptions({ topBar: { [field]: { text: field } } }),
  });
  const Paying = Object.assign(() => null, {
    options: { topBar: { title: { text: 'Paying' } } },
    leftButtons: [tell('title')],
    rightButtons: [tell('subtitle')],
  });
  await start(newConfig({ appType: 'singleScreen', screen: { name: 'Paying' }, screens: { Paying } }));
  await userEvent.press(screen.getAllByText('Pay')[0] as never);
  screen.getByText('title');
  screen.getByText('subtitle');
});

test('what an app cannot start without is told', async () => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  await start(newConfig({ tabs: [] }));
  await start(newConfig({ appType: 'singleScreen' }));
  expect(warn.mock.calls.map(([, error]) => error.message)).toEqual([
    'One or more tabs must be defined in the app config to start a tabbed app',
    'screen must be defined in the app config to start a singleScreen app',
  ]);
  warn.mockRestore();
});

test.each<[string, Partial<LegacyAppConfig>]>([
  ['with tabs', {}],
  ['without tabs', { appType: 'singleScreen' }],
])('the same app, %s, runs on the router, where its screens have paths', async (_, over) => {
  await render(<navigation.NavigationRoot />);
  await act(async () => {
    const { router } = await TLLegacyShim.bootstrap(newConfig(over));
    await router.isStable();
  });
  await press('Open');
  await press('Buy');
  screen.getByText('to pay: 21');
  await act(() => Injector.require(NAVIGATOR_TOKEN).open('/_s/Product?price=5&navigator=none&ref=mail'));
  screen.getByText('for 5');
  await press('Leave');
  screen.getByText('to pay: 21');
});
