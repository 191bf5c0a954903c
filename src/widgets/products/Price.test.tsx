/*
 * Draws Price once for each case and compares the texts in the order they appear, then whether the
 * first of them has the sale colour.
 */
import { makeCurrency } from '@src/common/products';
import { palette } from '@src/theme';
import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Price } from './Price';

const price = makeCurrency('49.5', 'AUD');
const before = makeCurrency('79', 'AUD');
/**
 * The checks on price and before narrow their types, as a range needs both ends.
 */
const rangePrice = price && before && { min: price, max: before };

test.each<[string, ComponentProps<typeof Price>, string[], boolean]>([
  ['a reduced price', { price, originalPrice: before }, ['$49.50', '$79.00'], true],
  ['a promotion', { price, originalPrice: before, salesFromPromo: true }, ['$49.50', '$79.00'], false],
  ['a price that stayed', { price, originalPrice: price }, ['$49.50'], false],
  ['a range', { price, originalPrice: before, rangePrice }, ['$49.50 - $79.00'], false],
  ['a price with its currency', { price, withCurrency: true }, ['$49.50', ' AUD'], false],
  ['a price of nothing', { price: makeCurrency('0', 'AUD') }, ['$0.00'], false],
  ['no price', { originalPrice: before }, [], false],
])('%s', async (_, props, texts, isInSaleColour) => {
  await render(<Price {...props} />);
  // Only host elements are searched, so each text counts once. Its children are joined because the
  // currency's code is drawn as two of them, a space and "AUD".
  const drawn = screen.container.queryAll(({ type }) => type === 'Text');
  expect(drawn.map(({ children }) => children.join(''))).toEqual(texts);
  // With no price nothing is drawn, so the colour is undefined and the case expects false.
  expect(StyleSheet.flatten(drawn[0]?.props.style)?.color === palette.textError).toBe(isInSaleColour);
});
