export type SearchView = 'idle' | 'results' | 'no-results';

interface Situation {
  /** What is in the search bar. */
  text: string;
  /** The last text for which it is known what the shop suggests. */
  settledText: string;
  /** The shop suggests something for it. */
  hasSuggestions: boolean;
  /** The last search found nothing. */
  isInVain: boolean;
}

/**
 * What to show below the search bar. "0 Results" is said of a text that was looked for, and stays while letters are
 * added to it. Nobody reads it of another word.
 */
export function chooseView({ text, settledText, hasSuggestions, isInVain }: Situation): SearchView {
  if (isInVain) return 'no-results';
  if (!text) return 'idle';
  if (hasSuggestions) return 'results';
  return settledText && text.startsWith(settledText) ? 'no-results' : 'idle';
}
