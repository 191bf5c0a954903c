import type { AsyncState } from '@framework/cellary/async';
import type { ZoneModel } from '@framework/zones/zone';
import { useEffect, useMemo } from 'react';

/** What a zone publishes once its answer is there. */
export type Answer = Pick<ZoneModel, 'value' | 'list'>;

/**
 * A zone that asks a data source for one thing. It tells what it waits for, and what has failed. Before anything has been
 * asked for it waits, too.
 */
export function usePublishedAnswer(
  name: string,
  { status, payload, failure }: AsyncState<Answer>,
  subject?: object,
): ZoneModel {
  const hasFailed = status === 'failure';
  useEffect(() => {
    if (hasFailed) console.error(`${name} has no answer`, failure);
  }, [name, hasFailed, failure]);
  const progress = useMemo(
    () => (hasFailed ? { message: String(failure), ...subject } : { ...subject, loading: true }),
    [hasFailed, failure, subject],
  );
  const state = status === 'idle' ? 'loading' : status;
  return { state, tags: [name, state], value: progress, ...(status === 'success' && payload) };
}
