/*
 * Holds the style helpers to worked examples: which keys go to which of the nested views, what
 * fills the gap a moved size leaves, and how a text style becomes a CSS font.
 */
import {
  conditionalStyle,
  extractContainerStyles,
  extractFont,
  extractHostStyles,
  extractSandwichedStyles,
} from './style-helpers';

const systemFonts = '-apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, Helvetica, Arial, sans-serif';

// The key patterns heed case: `maxHeight` goes to the host, while `minHeight` and `borderTopWidth`
// stay inside. Only a moved `height` or `width` leaves '100%' behind. Arrays are flattened first,
// so the later width, 20, wins.
test.each([
  [
    { flex: 1, marginTop: 8, height: 40, backgroundColor: 'red', padding: 4 },
    [
      { flex: 1, marginTop: 8, height: 40 },
      { backgroundColor: 'red', padding: 4, height: '100%' },
    ],
  ],
  [{ maxHeight: 100, minHeight: 20 }, [{ maxHeight: 100 }, { minHeight: 20 }]],
  [
    [{ width: 10 }, undefined, { width: 20 }],
    [{ width: 20 }, { width: '100%' }],
  ],
  [
    { borderTopWidth: 1, flexDirection: 'row', paddingLeft: 2, alignSelf: 'center' } as const,
    [{ alignSelf: 'center' }, { borderTopWidth: 1, flexDirection: 'row', paddingLeft: 2 }],
  ],
  [[], [{}, {}]],
  [undefined, [{}, {}]],
])('the host of %j', (style, expected) => {
  expect(extractHostStyles(style)).toEqual(expected);
});

// A bare `flex` isn't layout of the children, since the pattern wants a further character after
// it, as in `flexDirection`.
test('the layout of the children is taken apart, also from between host and background', () => {
  expect(extractContainerStyles({ flex: 1, flexDirection: 'row', alignItems: 'center', padding: 4 })).toEqual(
    [
      { flexDirection: 'row', alignItems: 'center' },
      { flex: 1, padding: 4 },
    ],
  );
  expect(extractSandwichedStyles({ width: 9, justifyContent: 'center', padding: 2 })).toEqual([
    { width: 9 },
    { padding: 2, width: '100%' },
    { justifyContent: 'center' },
  ]);
});

// Letter spacing widens the font size by four times its value: 14 + 4 * 0.5 = 16. The line height
// comes from the size before that, 1.2 * 14 = 16.8.
test.each([
  [{}, `400 16px/19.2px ${systemFonts}`],
  [{ fontSize: 12 }, `400 12px/14.399999999999999px ${systemFonts}`],
  [
    { fontSize: 14, letterSpacing: 0.5, fontWeight: 'bold', fontFamily: 'Inter' } as const,
    'bold 16px/16.8px Inter',
  ],
])('the font of %j is %s', (style, font) => {
  expect(extractFont(style)).toBe(font);
});

test('a style on a condition', () => {
  // An undefined `style` is returned as it is when the condition holds; the fallback isn't used
  // for it.
  expect(conditionalStyle(true, undefined, { margin: 1 })).toBeUndefined();
  expect(conditionalStyle(0, { margin: 1 }, { margin: 2 })).toEqual({ margin: 2 });
  expect(conditionalStyle(false, { margin: 1 })).toEqual({});
});
