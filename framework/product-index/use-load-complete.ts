import type { CommerceProductIndex } from '@framework/commerce/records';
import equal from 'fast-deep-equal';
import { useEffect, useEffectEvent, useRef } from 'react';
import { nextPage, progressOf } from './pages';
import type { Listing } from './use-listing';

export interface LoadCompleteProps {
  /** Told with every page that has come. The number of products up to its end comes twice. */
  onLoadComplete?: (loadMore: () => void, hasMore: boolean, loaded: number, again: number) => void;
}

export function useLoadComplete(
  { data, loading, moreLoading, loadPage }: Listing,
  { onLoadComplete }: LoadCompleteProps,
): void {
  const told = useRef<CommerceProductIndex>(undefined);
  const tell = useEffectEvent((shown: CommerceProductIndex) => {
    // Some owners give a copy each time that they are drawn.
    if (equal(shown, told.current)) return;
    told.current = shown;
    const { hasMore, loaded } = progressOf(shown);
    onLoadComplete?.(() => loadPage(nextPage(shown)), hasMore, loaded, loaded);
  });

  const isComplete = Boolean(data) && !loading && !moreLoading;
  useEffect(() => {
    // What was loaded anew counts, even if it is what was there.
    if (isComplete) told.current = undefined;
  }, [isComplete]);
  useEffect(() => {
    if (data) tell(data);
  }, [data]);
}
