import { startStore } from '@src/store/in-tests';
import { storesSelector } from './selectors';

const { dispatch, select } = startStore();

test('stores near the shopper are found, as many as are wanted', async () => {
  const { getNearbyStores } = await import('./thunks');
  const filters = { latitude: 40.71, longitude: -74.01, max_distance: 5000 };
  const all = await getNearbyStores({ dispatch, filters });
  expect(all.length).toBeGreaterThan(2);
  await getNearbyStores({ dispatch, filters, limit: 2 });
  expect(select(storesSelector)).toEqual(all.slice(0, 2));
});
