import AsyncStorage from '@react-native-async-storage/async-storage';
import {
  checkLoggedIn,
  getAppBootCountdown,
  getOnboarded,
  getStorageValue,
  resetAppBootCountdown,
  setOnboarded,
  setStorageValue,
} from './device-entries';

beforeEach(() => AsyncStorage.clear());

test.each([
  [{ a: [1] }, '{"a":[1]}'],
  [null, 'null'],
  [5, '5'],
  [false, 'false'],
  ['text', 'text'],
  ['', undefined],
])('%j is kept as %j', async (value, stored) => {
  await setStorageValue('key', value);
  expect(await getStorageValue('key')).toBe(stored);
});

test('a value that has no text is refused', async () => {
  await setStorageValue('key', 'before');
  for (const value of [undefined, () => {}]) {
    await expect(setStorageValue('key', value)).rejects.toThrow('Unsupported value');
  }
  expect(await getStorageValue('key')).toBe('before');
});

test('entries have a meaning before they are written', async () => {
  expect([await checkLoggedIn(), await getOnboarded(), await getAppBootCountdown()]).toEqual([
    false,
    false,
    5,
  ]);

  await setStorageValue('loggedIn', true);
  await setOnboarded('Y');
  await resetAppBootCountdown(true);
  expect([await checkLoggedIn(), await getOnboarded(), await getAppBootCountdown()]).toEqual([
    true,
    true,
    -1,
  ]);

  await setStorageValue('loggedIn', false);
  await setOnboarded('N');
  await resetAppBootCountdown();
  expect([await checkLoggedIn(), await getOnboarded(), await getAppBootCountdown()]).toEqual([
    false,
    false,
    5,
  ]);
});
