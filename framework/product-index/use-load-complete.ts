import { useEffect, useEffectEvent } from 'react';
import { nextPage, progressOf } from './pages';
import type { Listing, ListingProps } from './use-listing';

export interface LoadCompleteProps extends Pick<ListingProps, 'commerceLoads'> {
  /** Told with every page that has come. The number of products up to its end comes twice. */
  onLoadComplete?: (loadMore: () => void, hasMore: boolean, loaded: number, again: number) => void;
}

export function useLoadComplete(
  { data, loadPage }: Listing,
  { commerceLoads, onLoadComplete }: LoadCompleteProps,
): void {
  const tell = useEffectEvent(() => {
    if (!data) return;
    const { hasMore, loaded } = progressOf(data);
    onLoadComplete?.(() => loadPage(nextPage(data)), hasMore, loaded, loaded);
  });
  const hasData = data !== undefined;
  // Not by the data: some owners give a copy each time that they are drawn.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each load is told
  useEffect(() => tell(), [hasData, commerceLoads]);
}
