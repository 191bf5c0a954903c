import { getChunksReducer, setKeyExtractor } from './lists';

test('items are laid out in rows', () => {
  const rows = [1, 2, 3, 4, 5, 6, 7].reduce<number[][]>(getChunksReducer(3), []);
  expect(rows).toEqual([[1, 2, 3], [4, 5, 6], [7]]);
});

test('an item without the key field is known by its position', () => {
  const items = [{ id: 'a' }, { id: 0 }, { id: '' }, null, { id: 7 }];
  expect(items.map(setKeyExtractor('id'))).toEqual(['a', '1', '2', '3', '7']);
});
