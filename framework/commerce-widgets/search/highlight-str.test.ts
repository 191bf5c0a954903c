import { highlightStr } from './highlight-str';

/** The parts, with those that stand out in brackets. */
const highlighted = (text: string, query: string) =>
  highlightStr(text, query)
    .map(({ str, isHighlight }) => (isHighlight ? `[${str}]` : str))
    .join('|');

test.each([
  ['Shorts & Shirts', 'sh', '[Sh]|orts & |[Sh]|irts'],
  ['Blue Tights', 'ti', 'Blue |[Ti]|ghts'],
  ['Linen', 'linen', '[Linen]'],
  ['Linen', 'wool', 'Linen'],
  ['Linen', '', 'Linen'],
  ['abc', 'a.c', '[abc]'],
  ['Linen', 'x*', 'Linen'],
  ['Linen', '[', 'Linen'],
  // As patterns, these would double letters, and never come to an end.
  ['Linen', '(n)', 'Linen'],
  [`${'n'.repeat(40)}!`, 'n*n*n*n*n*n*n*n*x', `${'n'.repeat(40)}!`],
])('in "%s", "%s" stands out as %s', (text, query, parts) => {
  expect(highlighted(text, query)).toBe(parts);
});
