/*
 * These tests drive real stores and loaders through StoreManager, so the reducers, the middleware
 * and the loading order are exercised together rather than one by one.
 */
import { PROFILE_UPDATE, type ProfileState } from './profile';
import { StoreManager } from './store-manager';

const entry = (key: string, value: string) => ({ key, value, type: 'string' });

test('a profile update puts its attributes first and keeps one of each key', () => {
  const attributes = [entry('b', 'old'), entry('c', 'old')];
  const store = new StoreManager({ initialState: { profile: { attributes } } }).getReduxStore();
  // Key a comes twice in one update, and its first value wins; b displaces its old entry, while c,
  // which the update lacks, moves to the end.
  store.dispatch({ type: PROFILE_UPDATE, value: [entry('a', 'new'), entry('b', 'new'), entry('a', 'late')] });
  expect((store.getState().profile as ProfileState).attributes).toEqual([
    entry('a', 'new'),
    entry('b', 'new'),
    entry('c', 'old'),
  ]);
});

test('the loaders extend the initial state one after the other, the uncached one only when asked for', async () => {
  // Each loader records how many keys it was handed, so the numbers prove the order: cached sees
  // only own and writes 1, uncached sees both and writes 2.
  const add = (name: string) => async (input: { initialState: object }) => ({
    initialState: { ...input.initialState, [name]: Object.keys(input.initialState).length },
  });
  const manager = new StoreManager({
    initialState: { own: 0 },
    cachedData: add('cached'),
    uncachedData: add('uncached'),
  });
  expect(await manager.updatedInitialState()).toEqual({ own: 0, cached: 1, uncached: 2 });
  expect(await manager.updatedInitialState(false)).toEqual({ own: 0, cached: 1 });
});

test('a function that is dispatched gets the store', () => {
  const store = new StoreManager({
    reducers: { count: (state = 0, { type }) => (type === 'ADD' ? state + 1 : state) },
  }).getReduxStore();
  store.dispatch((dispatch) => dispatch({ type: 'ADD' }));
  expect(store.getState().count).toBe(1);
});
