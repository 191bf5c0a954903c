/*
 * Checks the fallback from `id` to `key` to place, and doubled names.
 */
import { keysOf } from './keys-of';

test('each record of a list has a key of its own, whatever they share', () => {
  const records = [{ id: 'a', key: 'k' }, { id: 'b', key: 'k' }, { key: 'k' }, { id: 'a' }, {}];
  // The second `a` stands at place 3, hence `a/3`.
  expect(keysOf(records)).toEqual(['a', 'b', 'k', 'a/3', '4']);
});
