/*
 * Checks the order, length and unique titles of the stored searches, and how damaged content is
 * dealt with.
 */
import { getItem, setItem } from '@platform/storage';
import { add, clear, read } from './search-history';

const KEY = 'SEARCH_MODAL_HISTORY_KEY';
const entry = (title: string) => ({ title, query: title });
const titles = async () => (await read()).map(({ title }) => title);

beforeEach(clear);

test('keeps five searches, newest first, each title once, whatever is added at the same time', async () => {
  // Nothing waits between these calls. If they didn't take turns, each could read the same empty
  // list, and the last write would leave one entry instead of five.
  await Promise.all(['one', 'two', 'three', 'four', 'five', 'six'].map((title) => add(entry(title))));
  expect(await titles()).toEqual(['six', 'five', 'four', 'three', 'two']);
  await add({ ...entry('four'), query: 'new' });
  await add(entry('Six'));
  // Titles are compared with their case, so "Six" joins "six" and pushes out "two", while the
  // second "four" replaced the first.
  expect(await titles()).toEqual(['Six', 'four', 'six', 'five', 'three']);
  expect(JSON.parse((await getItem(KEY)) ?? '')[1]).toEqual({ title: 'four', query: 'new' });
});

test('keeps a search without a title only for those who want it', async () => {
  expect(await add(entry(''), { skipUntitled: true })).toEqual([]);
  expect(await add(entry(''))).toEqual([entry('')]);
});

test('of what is stored only texts count', async () => {
  await setItem(
    KEY,
    '[null, { "title": { "en": "one" } }, { "title": "two", "query": 2 }, { "title": "three" }]',
  );
  expect(await titles()).toEqual(['three']);
});

test.each(['{"title":"one"}', 'no list'])('a damaged history, %s, becomes an empty one', async (stored) => {
  await setItem(KEY, stored);
  expect(await read()).toEqual([]);
  // Reading also repairs the storage.
  expect(await getItem(KEY)).toBe('[]');
});
