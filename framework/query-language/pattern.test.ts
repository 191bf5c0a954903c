/*
 * Checks which texts a Pattern finds, at which lengths counted repeats start and stop matching,
 * and which expressions the constructor refuses. Only the source and the flags of each literal
 * reach Pattern, so JavaScript's own engine takes no part in the result.
 */
import { loadPatterns, Pattern } from './pattern';

// The constructor throws until the engine has been imported.
beforeAll(loadPatterns);

test.each([
  [/sale/i, 'Summer SALE', 'Sandals'],
  [/\bred\b/i, 'A Red dress', 'Hundreds'],
  [/x*y/, 'xxxy', 'xxx'],
  [/^leg/, 'leggings', 'a leg'],
  [/ings$/, 'leggings', 'leggings, long'],
  [/^\d+-\d+$/, '12-34', '12-'],
  [/^red$/m, 'blue\nred', 'blue\nreddish'],
  [/x.y/s, 'x\ny', 'xy'],
  [/tops|bras/i, 'Sports Bras', 'Shorts'],
  [/(?:sa|wa)le/, 'wale', 'ale'],
  [/[a-c][^a-c]\w/, 'bed', 'cab'],
  [/\s[XSML]+$/, 'Tee XL', 'Tee xl'],
  [/colou?r/, 'color', 'colr'],
  [/a{2,3}b/, 'aab', 'ab'],
  [/ÉTÉ/i, 'été', 'ete'],
  [/^(?=.*\d).{8,}$/, 'summer27', 'summertime'],
  [/^(?=.*\d).{8,}$/, 'summer27', 'sun27'],
  [/^(?=.*[a-z])(?=.*[A-Z])(?!.*\s)[\s\S]{8,2000}$/, 'SummerTime', 'Summer Time'],
  [/^(?=(.*[)\]]){2})\S+$/, 'a)b]', 'a)b'],
  [/^(?!red|blue)/i, 'green', 'Blue'],
  [/^.{2}$/, '🏃', 'run'],
])('%s is in "%s" and not in "%s"', ({ source, flags }, text, other) => {
  const pattern = new Pattern({ source, flags });
  expect([text, other].map((one) => pattern.isIn(one))).toEqual([true, false]);
});

// A row may be judged by length alone, as `^a{3,}$` is, or be split for the engine: `a{1001,}?`
// becomes `a{1000}?a{1}?a*?`.
test.each([
  [/^.{0,2000}$/, 0, 2000],
  [/^[\s\S]{10,20000}$/, 10, 20_000],
  [/^(?=a)\x61{1500}$/, 1500, 1500],
  [/^a{3,}$/, 3, 50_000],
  [/^(?:a{990,1010})$/, 990, 1010],
  [/^-?a{1001,}?$/, 1001, 1500],
  [/^a{2100}$|^b$/, 2100, 2100],
])('%s takes from %i to %i letters', ({ source, flags }, least, most) => {
  const pattern = new Pattern({ source, flags });
  const isIn = (length: number) => pattern.isIn('a'.repeat(length));
  expect([isIn(least), isIn(most)]).toEqual([true, true]);
  // With a least of 0 there is no shorter text, and `repeat(-1)` would throw.
  if (least > 0) expect(isIn(least - 1)).toBe(false);
});

// The last one has just 180 characters, but each `.{0,9999}` is split into 93, and 20 × 93 = 1860
// is over the limit of 1,000.
test.each([
  /a(?=b)/,
  /^a|(?=b)c/,
  /^(?=a)b/m,
  /^(?<=a)b/,
  /(?:ab){0,2000}/,
  /.b{0,99999}/,
  new RegExp('.{0,9999}'.repeat(20)),
])('the engine refuses %s', ({ source, flags }) => {
  expect(() => new Pattern({ source, flags })).toThrow();
});
