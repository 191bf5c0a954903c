import type { CommerceProductIndex } from '@framework/commerce/records';
import equal from 'fast-deep-equal';
import { useEffect, useEffectEvent, useRef } from 'react';
import { nextPage, progressOf } from './pages';
import type { Listing, ListingProps } from './use-listing';

export interface LoadCompleteProps extends Pick<ListingProps, 'commerceLoads'> {
  /** Told with every page that has come. The number of products up to its end comes twice. */
  onLoadComplete?: (loadMore: () => void, hasMore: boolean, loaded: number, again: number) => void;
}

export function useLoadComplete(
  { data, loadPage }: Listing,
  { commerceLoads: loads, onLoadComplete }: LoadCompleteProps,
): void {
  const told = useRef<{ data: CommerceProductIndex; loads: number }>(undefined);
  const tell = useEffectEvent((shown: CommerceProductIndex) => {
    // Some owners give a copy each time that they are drawn.
    if (loads === told.current?.loads && equal(shown, told.current.data)) return;
    told.current = { data: shown, loads };
    const { hasMore, loaded } = progressOf(shown);
    onLoadComplete?.(() => loadPage(nextPage(shown)), hasMore, loaded, loaded);
  });
  useEffect(() => {
    if (data) tell(data);
  }, [data]);
}
