import * as application from 'expo-application';
import * as keychain from 'expo-secure-store';
import { secureStorage } from './secure-storage';

test('an area lists what it holds under the names that it was given', async () => {
  const shop = secureStorage('Shop');
  await Promise.all([shop.set('e-mail@home', 'a'), shop.set('e-mail_home', 'b'), shop.set('token', 'c')]);
  await shop.set('token', 'd');
  await shop.remove('e-mail_home');
  await secureStorage('Feed').set('token', 'e');

  // Another user of the same area sees the same entries.
  expect(await secureStorage('Shop').entries()).toEqual([
    ['e-mail@home', 'a'],
    ['token', 'd'],
  ]);
  expect(await shop.get('e-mail_home')).toBeUndefined();
});

test('what an iPhone keeps of a deleted app is gone after the next installation, and stays after an update', async () => {
  jest.doMock('expo-secure-store', () => keychain);
  const start = async (installedAt: number) => {
    jest.resetModules();
    const getInstallationTimeAsync = async () => new Date(installedAt);
    jest.doMock('expo-application', () => ({ ...application, getInstallationTimeAsync }));
    return (await import('./secure-storage')).secureStorage('Customer');
  };
  // Written by a version that noted no installation.
  keychain.setItem('_index', '["token"]', { keychainService: 'Customer' });
  keychain.setItem('token', 'a', { keychainService: 'Customer' });
  expect(await (await start(1)).get('token')).toBe('a');
  expect(await (await start(1)).get('token')).toBe('a');

  const reinstalled = await start(2);
  await Promise.all([reinstalled.set('e-mail', 'b'), reinstalled.get('token')]);
  expect(await reinstalled.entries()).toEqual([['e-mail', 'b']]);
  expect(await (await start(2)).entries()).toEqual([['e-mail', 'b']]);
});
