import { useEffect, useState } from 'react';

/**
 * What `ask` brings: at first, whenever a key changes, and after `retry`. Only the answer to the last question counts. Until
 * it is there, and when it fails, the one before stays. Where there is nothing to ask, `ask` returns nothing.
 */
export function useAnswer<Value>(
  ask: () => Promise<Value> | undefined,
  keys: readonly unknown[],
  /** Hears of every failure, for those who don't show it. */
  report?: (error: unknown) => void,
) {
  const [value, setValue] = useState<Value>();
  const [hasFailed, setFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the linter holds the keys against what the caller's `ask` takes
  useEffect(() => {
    let isCurrent = true;
    if (hasFailed) setFailed(false);
    ask()?.then(
      (answer) => isCurrent && setValue(() => answer),
      (error) => {
        report?.(error);
        if (isCurrent) setFailed(true);
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [...keys, attempt]);
  return { value, hasFailed, retry: () => setAttempt((count) => count + 1) };
}
