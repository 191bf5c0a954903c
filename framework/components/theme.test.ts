/*
 * Checks both shading functions on hex, rgb and named colours. In the first row 0x22 is 34, which
 * loses round(5.1) = 5 and becomes 29, or 1d.
 */
import { darken, lighten } from './theme';

test.each([
  [darken, '#227d74', 15, '#1d6a63'],
  [lighten, '#227d74', 15, '#439189'],
  [darken, '#FFFFFF', 0, '#ffffff'],
  [darken, '#000001', 0, '#000001'],
  [lighten, '#343434', 100, '#ffffff'],
  [lighten, 'rgb(100,50,0)', 10, 'rgb(116,71,26)'],
  [darken, 'rgb(10, 20, 30)', 50, 'rgb(5,10,15)'],
  [darken, 'transparent', 15, 'transparent'],
  [darken, 'black', 15, 'black'],
])('%p of %s by %i is %s', (shade, colour, amount, expected) => {
  expect(shade(colour, amount)).toBe(expected);
});
