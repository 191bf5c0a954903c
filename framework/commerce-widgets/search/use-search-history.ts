import { useEffect, useState } from 'react';
import type { SearchHistoryEntry } from './search-history';
import * as searchHistory from './search-history';

type Entries = SearchHistoryEntry[];

/** What can't be read or written leaves the screen as it is. */
function show(entries: Promise<Entries>, on: (entries: Entries) => void) {
  entries.then(on).catch((error) => console.warn('The search history failed', error));
}

/** The searches kept on the device, for a screen that shows them and adds to them. */
export function useSearchHistory(options?: Parameters<typeof searchHistory.add>[1]) {
  const [history, setHistory] = useState<Entries>([]);
  useEffect(() => show(searchHistory.read(), setHistory), []);
  return {
    history,
    addToHistory: (entry: SearchHistoryEntry) => show(searchHistory.add(entry, options), setHistory),
    clearHistory: () =>
      show(
        searchHistory.clear().then(() => []),
        setHistory,
      ),
  };
}
