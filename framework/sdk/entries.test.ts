/*
 * Compares the two kits by name and by identity: appKit has exactly four names more, and a
 * component bound to an edition is a different one in each.
 */
import { builderKit } from '.';
import { appKit } from './app';

test("the builder's entry lacks what only the app draws, and shares what looks alike in both", () => {
  const missing = Object.keys(appKit).filter((name) => !(name in builderKit));
  expect(missing.sort()).toEqual(['Alert', 'LoginForm', 'ShareButton', 'withDigitalWallet']);
  expect(Object.keys(builderKit).filter((name) => !(name in appKit))).toEqual([]);
  expect(builderKit.Accordion).toBe(appKit.Accordion);
  expect(builderKit.ProductItem).not.toBe(appKit.ProductItem);
});
