/*
 * Takes chooseView through its cases and pins the order of its checks: a search in vain goes
 * before suggestions, and even before an empty field.
 */
import { chooseView } from './choose-view';

const idle = { text: '', settledText: '', hasSuggestions: false, isInVain: false };

// "xylo" begins with the settled "xyl", so the view stays at "no-results". "tank" does not begin
// with "xylo", so it goes back to idle.
test.each([
  ['an empty field', idle, 'idle'],
  ['the first letters', { ...idle, text: 'ta' }, 'idle'],
  ['too few letters to ask', { ...idle, text: 'ta', settledText: 'ta' }, 'no-results'],
  ['suggestions', { ...idle, text: 'tank', settledText: 'tank', hasSuggestions: true }, 'results'],
  [
    'more letters after a word with suggestions',
    { ...idle, text: 'tanks', settledText: 'tank', hasSuggestions: true },
    'results',
  ],
  ['more letters after a word without any', { ...idle, text: 'xylo', settledText: 'xyl' }, 'no-results'],
  ['another word after one without any', { ...idle, text: 'tank', settledText: 'xylo' }, 'idle'],
  [
    'a search in vain for what has suggestions',
    { text: 'tank', settledText: 'tank', hasSuggestions: true, isInVain: true },
    'no-results',
  ],
  ['a popular word searched for in vain', { ...idle, isInVain: true }, 'no-results'],
] as const)('%s', (_, situation, expected) => {
  expect(chooseView(situation)).toBe(expected);
});
