import { getAmount, isOnOffer } from './denomination';

test.each([
  ['19.99', 19.99, false],
  ['20', 20, true],
  ['120.7', 120.7, true],
  ['300.', 300, true],
  ['300.01', 300.01, false],
  // There is no half cent, nor any other way to write an amount.
  ['25.505', 0, false],
  ['1e2', 0, false],
  ['fifty', 0, false],
  ['', 0, false],
])('"%s" is an amount of %s, which can be had: %s', (typed, amount, canBeHad) => {
  expect(getAmount({ typed })).toBe(amount);
  expect(isOnOffer(amount)).toBe(canBeHad);
});
