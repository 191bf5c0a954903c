/*
 * Checks which chart a category leads to, and that the rows of every chart are complete.
 */
import { SIZE_CHARTS, sizeChartOf } from './size-charts';

test.each([
  ['clothing-sports_bras', 'SPORTS BRA'],
  ['clothing-tights_and_leggings', 'LEGGINGS'],
  ['sports_bra_and_tights_and_leggings', 'SPORTS BRA'],
  ['clothing-tanks', 'GENERAL'],
  [undefined, 'GENERAL'],
])('products of the category %s have the chart "%s"', (category, chart) => {
  expect(sizeChartOf(category)).toBe(chart);
});

test.each(Object.entries(SIZE_CHARTS))('each row of the chart "%s" has a value for every size', (_, html) => {
  // What precedes the first row is dropped. Eight cells are one label and seven sizes.
  const counts = html
    .split('<tr>')
    .slice(1)
    .map((row) => row.match(/<t[hd]>/g)?.length);
  expect(new Set(counts)).toEqual(new Set([8]));
});
