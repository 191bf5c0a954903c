/*
 * Runs the store search against the sandbox, to see that a limit cuts the result and that the
 * newest search wins.
 */
import { startStore } from '@src/store/in-tests';
import { storesSelector } from './selectors';

const { sandbox, dispatch, select } = startStore();

test('stores near the shopper are found, as many as are wanted', async () => {
  const { getNearbyStores } = await import('./thunks');
  const filters = { latitude: 40.71, longitude: -74.01, max_distance: 5000 };
  const all = await getNearbyStores({ dispatch, filters });
  // With two stores or fewer, the comparison with the first two would prove nothing about the
  // limit.
  expect(all.length).toBeGreaterThan(2);
  await getNearbyStores({ dispatch, filters, limit: 2 });
  expect(select(storesSelector)).toEqual(all.slice(0, 2));
});

test('a late answer to an older search does not push out the newest one', async () => {
  const { getNearbyStores } = await import('./thunks');
  const newYork = { latitude: 40.71, longitude: -74.01 };
  const austin = { latitude: 30.27, longitude: -97.74 };
  await sandbox.fault({ match: 'GET .*/stores.*latitude=40.71', delay: 500 });
  const older = getNearbyStores({ dispatch, filters: newYork });
  await getNearbyStores({ dispatch, filters: austin });
  // The delayed answer has to have come in before the check, or the test would pass without it.
  await older;
  expect(select(storesSelector)[0]).toMatchObject({ id: 'US301' });
});
