import type { AsyncState } from '@framework/cellary/async';
import { useEffect, useMemo } from 'react';
import type { ZoneModel } from './zone';

/** What a zone publishes once its answer is there. */
export type Answer = Pick<ZoneModel, 'value' | 'list'> & Partial<Pick<ZoneModel, 'tags'>>;

const isLoading = { loading: true };

/**
 * For a zone that asks a data source for one thing. The subject of its question stands beside the reason of a failure, too.
 * Before anything has been asked for it waits.
 */
export function usePublishedAnswer(
  name: string,
  { status, payload, failure }: AsyncState<Answer>,
  subject?: object,
  whileWaiting: object = isLoading,
): ZoneModel {
  const hasFailed = status === 'failure';
  useEffect(() => {
    if (hasFailed) console.error(`${name} has no answer`, failure);
  }, [name, hasFailed, failure]);
  const progress = useMemo(
    () => (hasFailed ? { message: String(failure), ...subject } : { ...subject, ...whileWaiting }),
    [hasFailed, failure, subject, whileWaiting],
  );
  const state = status === 'idle' ? 'loading' : status;
  return { state, tags: [name, state], value: progress, ...(status === 'success' && payload) };
}
