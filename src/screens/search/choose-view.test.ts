import { chooseView } from './choose-view';

const idle = {
  showing: 'idle',
  hasText: false,
  hasResults: false,
  isInVain: false,
  isLoading: false,
} as const;
const typed = { ...idle, hasText: true };

test.each([
  ['an empty field', idle, 'idle'],
  ['the first letters', { ...typed, isLoading: true }, 'idle'],
  ['too few letters to ask', typed, 'no-results'],
  ['results', { ...typed, hasResults: true }, 'results'],
  [
    'more letters after a word without results',
    { ...typed, showing: 'no-results', hasResults: true, isLoading: true },
    'no-results',
  ],
  [
    'more letters after a word with results',
    { ...typed, showing: 'results', hasResults: true, isLoading: true },
    'results',
  ],
  ['a search in vain for what has suggestions', { ...typed, hasResults: true, isInVain: true }, 'no-results'],
  ['a popular word searched for in vain', { ...idle, isInVain: true }, 'no-results'],
] as const)('%s', (_, situation, expected) => {
  expect(chooseView(situation)).toBe(expected);
});
