import Decimal from 'decimal.js';
import { isPlain } from './plain-data';

const circle: Record<string, unknown> = {};
circle.self = [circle];
const size = { id: 'M' };

test.each([
  [
    { title: 'Returns', uri: '/returns.html', total: 3, fromSearch: true, filter: undefined, next: null },
    true,
  ],
  [{ sizes: [size, size] }, true],
  [{ product: { price: new Decimal(12) } }, false],
  [{ backButtonOverride: () => {} }, false],
  [{ orders: [{ date: new Date(0) }] }, false],
  [circle, false],
])('%p is plain: %s', (data, expected) => {
  expect(isPlain(data)).toBe(expected);
});
