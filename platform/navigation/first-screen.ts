import { untilQuiet } from '@platform/quiet';
import { screenAppeared } from './commands';

/** Resolves once the first screen is there. What that one doesn't need comes after it. */
export const firstScreen = new Promise<void>((resolve) => {
  const stop = screenAppeared.subscribe(() => {
    stop();
    resolve();
  });
});

/** Resolves once the first screen has what it shows, or is touched. What no screen waits for comes then. */
export const settled = firstScreen.then(untilQuiet);
