import { gridRows } from './grid-rows';

const draw = (items: string[], layout: Parameters<typeof gridRows<string>>[1]) =>
  gridRows(items, layout).map((row) => row.map(({ item, width }) => `${item}${width}`).join(' '));

test.each([
  [{ columns: 2 }, ['a1 b1', 'c1 d1', 'e1']],
  [{ columns: 3, widths: { 1: 2, 2: 9 } }, ['a1 b2', 'c3', 'd1 e1']],
  [{ columns: 2, widths: { 1: 2 } }, ['a1', 'b2', 'c1 d1', 'e1']],
  [{ columns: 2, inserted: ['x', 'y', 'z', 'unused'] }, ['a1 b1', 'x2', 'c1 d1', 'y2', 'e1', 'z2']],
])('%j', (layout, rows) => {
  expect(draw(['a', 'b', 'c', 'd', 'e'], layout)).toEqual(rows);
});
