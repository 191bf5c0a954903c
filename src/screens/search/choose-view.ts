export type SearchView = 'idle' | 'results' | 'no-results';

interface Situation {
  /** What stands on the screen so far. */
  showing: SearchView;
  hasText: boolean;
  hasResults: boolean;
  /** The last search found nothing. */
  isInVain: boolean;
  isLoading: boolean;
}

/** What to show below the search bar. Nobody reads "0 Results" before there is an answer. */
export function chooseView({ showing, hasText, hasResults, isInVain, isLoading }: Situation): SearchView {
  if (!hasText && !isInVain) return 'idle';
  if (isLoading && showing === 'idle') return 'idle';
  if (!hasResults || isInVain || (isLoading && showing === 'no-results')) return 'no-results';
  return 'results';
}
