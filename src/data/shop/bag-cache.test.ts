/*
 * Follows one bag id through the cache and the device's storage: left under the former key,
 * replaced, emptied and cleared.
 */
import { setItem } from '@platform/storage';
import { getLatestBasketId, RNCache } from './bag-cache';

test('a former id of the bag leads to the one that it has by now, if any', async () => {
  const cache = RNCache.getInstance();
  // As earlier versions have left it.
  await setItem('ecommerce-template/basketId', 'kept');
  expect(await getLatestBasketId('old')).toBe('kept');
  cache.set('basketId', 'new');
  cache.set('couponCodes', '[]');
  expect(await getLatestBasketId('old')).toBe('new');
  await cache.remove('couponCodes');
  expect(await cache.getAll()).toStrictEqual({ basketId: 'new' });

  // Without a text an empty one is stored. It counts as no id, so the caller's own comes back.
  cache.set('basketId');
  expect(await getLatestBasketId('old')).toBe('old');
  await cache.clearAll();
  expect(await cache.peek('basketId')).toBeUndefined();
});
