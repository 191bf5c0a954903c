import { createContext, type Ref } from 'react';
import type { ScrollViewInstance } from 'react-native';

interface FeedValue {
  /** No film plays, whatever the reader has chosen. */
  isPaused?: boolean;
  /** What the posts are turned in. */
  feedsRef?: Ref<ScrollViewInstance>;
}

export const FeedContext = createContext<FeedValue>({});
