import { createContext } from 'react';

interface FeedValue {
  /** No film plays, whatever the reader has chosen. */
  isPaused?: boolean;
}

export const FeedContext = createContext<FeedValue>({});
