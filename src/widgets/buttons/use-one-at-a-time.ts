import { logError } from '@src/common/log-error';
import { useRef } from 'react';

/** Of a double tap the first counts: until what a press has begun is over, others do nothing. */
export function useOneAtATime<Args extends unknown[]>(answerPress: (...args: Args) => Promise<unknown>) {
  const isAnswering = useRef(false);
  return (...args: Args): void => {
    if (isAnswering.current) return;
    isAnswering.current = true;
    answerPress(...args)
      .catch(logError)
      .finally(() => {
        isAnswering.current = false;
      });
  };
}
