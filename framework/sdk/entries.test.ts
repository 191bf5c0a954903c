import * as builder from '.';
import * as primary from './app';

test("the builder's entry lacks what only the app draws, and shares what looks alike in both", () => {
  const missing = Object.keys(primary).filter((name) => !(name in builder));
  expect(missing.sort()).toEqual(['Alert', 'ShareButton']);
  expect(Object.keys(builder).filter((name) => !(name in primary))).toEqual([]);
  expect(builder.Accordion).toBe(primary.Accordion);
  expect(builder.ProductItem).not.toBe(primary.ProductItem);
});
