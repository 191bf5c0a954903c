import { untilQuiet, untilTouched } from '@platform/quiet';
import { startTransition, useEffect, useState } from 'react';
import { screenAppeared } from './commands';

/** Resolves once the first screen is there. What that one doesn't need comes after it. */
export const firstScreen = new Promise<void>((resolve) => {
  const stop = screenAppeared.subscribe(() => {
    stop();
    resolve();
  });
});

/** Resolves with a pause in what the page loads and the shopper does. What no screen needs comes then. */
export const quiet = firstScreen.then(untilQuiet);

/** Resolves once the first screen has what it shows, or is touched. What it lacks by then may move what is below. */
export const settled = Promise.race([quiet, firstScreen.then(untilTouched)]);

let isPast = false;
void settled.then(() => {
  isPast = true;
});

/** Whether that is past: for parts of the first screen that can't be seen yet. */
export function useSettled(): boolean {
  const [isSettled, setSettled] = useState(isPast);
  useEffect(() => {
    if (!isSettled) void settled.then(() => startTransition(() => setSettled(true)));
  }, [isSettled]);
  return isSettled;
}
