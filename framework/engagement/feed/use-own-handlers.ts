import { useEffect } from 'react';
import type { FeedKit, ViewProps } from './kit';

/** A view that is given handlers of its own puts them in the place of those that all views of its kit have. */
export function useOwnHandlers(
  kit: FeedKit,
  content: keyof FeedKit['analytics'],
  { handleAnalytics, handleError }: Pick<ViewProps, 'handleAnalytics' | 'handleError'>,
): void {
  useEffect(() => {
    if (handleAnalytics) kit.analytics[content] = handleAnalytics;
    if (handleError) kit.handleError = handleError;
  }, [kit, content, handleAnalytics, handleError]);
}
