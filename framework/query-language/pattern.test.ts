import { loadPatterns, Pattern } from './pattern';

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
])('%s is in "%s" and not in "%s"', ({ source, flags }, text, other) => {
  const pattern = new Pattern({ source, flags });
  expect([text, other].map((one) => pattern.isIn(one))).toEqual([true, false]);
});
