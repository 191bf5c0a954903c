import { isSameArea } from './postal-codes';

test.each([
  ['K1A 0B1', 'k1a0b1', true],
  ['90210-1234', '90210', true],
  ['0800', '4005', false],
  [undefined, '4005', false],
])('%s and %s stand for the same area: %s', (one, other, isSame) => {
  expect(isSameArea(one, other)).toBe(isSame);
});
