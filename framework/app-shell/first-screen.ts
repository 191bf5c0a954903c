import { screenAppeared } from '@platform/navigation';

/** Resolves once the first screen is there. What that one doesn't need comes after it. */
export const firstScreen = new Promise<void>((resolve) => {
  const stop = screenAppeared.subscribe(() => {
    stop();
    resolve();
  });
});
