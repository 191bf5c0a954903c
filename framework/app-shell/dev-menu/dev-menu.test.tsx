/*
 * Drives the developer menu inside a started app and checks what a restart and the inspector do to
 * stored data. The app is bootstrapped once for both tests, while the stored items, the cookie and
 * the opened menu are set up before each.
 */
import type { AppConfig } from '@framework/app-shell/app-config';
import * as cookies from '@platform/cookies';
import { press } from '@platform/in-tests';
import { NavigationRoot } from '@platform/navigation';
import { secureStorage } from '@platform/secure-storage';
import * as storage from '@platform/storage';
import { act, render, screen } from '@testing-library/react-native';
import { reloadAppAsync } from 'expo';
import { getItem } from 'expo-secure-store';
import { Alert } from 'react-native';

// Only the reload is replaced, so that it can be counted instead of carried out; the rest of expo
// is real.
jest.mock('expo', () => ({ ...jest.requireActual('expo'), reloadAppAsync: jest.fn() }));

const shop = 'https://shop.example/';
const secrets = secureStorage('Shop');
const onDestroy = jest.fn();
const home = { path: 'home', component: () => null };
const config: AppConfig = {
  router: { routes: [{ initialPath: home.path, tab: { id: 'HOME', text: 'Home' }, children: [home] }] },
  secureItems: async () => secrets,
  onDestroy,
};

beforeAll(async () => {
  // Read when the app's modules load.
  process.env.EXPO_PUBLIC_SHOW_DEV_MENU = 'true';
  // Imported here and not at the top, because static imports would run before the variable above
  // is set. The environments are loaded before the app that uses them.
  const { loadEnvironment } = await import('@framework/app-shell/environment');
  loadEnvironment({ store: { hiddenEnvs: ['old'] }, staging: {}, old: {} });
  const { TLAppBeta } = await import('@framework/app-shell');
  await TLAppBeta.bootstrap(config);
});

beforeEach(async () => {
  await storage.setItem('basketId', '7');
  await secrets.set('password', 'Solvane!23');
  await cookies.setFromResponse(shop, 'session=abc');
  await render(<NavigationRoot />);
  await press('development menu');
});

// The environment named old is in the hiddenEnvs of store, so it must be missing from the list.
test('the app starts anew in another environment, without what it kept in the last one', async () => {
  await press('Env Switcher');
  expect(screen.getByText('store [active]')).toBeOnTheScreen();
  expect(screen.queryByText(/^old/)).toBeNull();
  await press(/^staging/);
  await press('Switch to [staging] env');
  expect(screen.queryByText('Close')).toBeNull();
  expect(onDestroy).not.toHaveBeenCalled();
  // DevMenu closes at once but restarts after 1000 ms, so 1100 ms lets its timer fire. That is
  // also why onDestroy must not have been called just before.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1100)));
  // The contexts hold the `this` of each call, so this proves one call, made on the config itself.
  expect(onDestroy.mock.contexts).toEqual([config]);
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
  expect(await Promise.all([storage.keys(), secrets.entries(), cookies.getCookies(shop)])).toEqual([
    [],
    [],
    [],
  ]);
  expect(getItem('name', { keychainService: 'Environment' })).toBe('staging');
});

test('the inspector tells what it has cleared, and lists cookies without their values', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
  await press('Cookie / AsyncStorage Manager');
  await press('Cookies - View (iOS only)');
  expect(screen.getByText(/"name": "session"/)).toHaveTextContent(/"value": "\*+"/);
  await press('OK');
  // The second round for Sensitive Info finds the items already cleared, hence the last text below
  // names none.
  for (const name of ['Cookies', 'AsyncStorage', 'Sensitive Info', 'Sensitive Info'])
    await press(`${name} - Clear`);
  const texts = alert.mock.calls.map(([text]) => text);
  expect(texts).toEqual(['Cookie cleared.', 'AsyncStorage cleared.', 'Cleared: password', 'Cleared: ']);
});
