/*
 * Makes a trigger whose press announces the next page and then asks for it, with quick repeats
 * held back by the debounce.
 */
import { useActionCreator } from '@framework/cellary';
import { trigger } from '@framework/zones/trigger';
import { useCallback } from 'react';
import { ProductIndexNextPage, ProductIndexNextPageStart } from './actions';
import { useDebounce } from './use-debounce';

export interface PageTriggerProps {
  /** Milliseconds, in which only the first press counts. */
  debounceInterval?: number;
}

function useNextPage({ debounceInterval }: PageTriggerProps) {
  const start = useActionCreator(ProductIndexNextPageStart);
  const turn = useActionCreator(ProductIndexNextPage);
  // Both actions go out in one press, start first; the callback changes only when one of the
  // creators does.
  const startAndTurn = useCallback(() => {
    start();
    turn();
  }, [start, turn]);
  return useDebounce(startAndTurn, debounceInterval);
}

export const NextPageTrigger = trigger({}, useNextPage);
