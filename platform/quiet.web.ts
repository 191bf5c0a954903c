import type { SamePort } from './port';

export type Port = SamePort<typeof import('./quiet'), typeof import('./quiet.web')>;

/** In milliseconds. An answer on a phone's line takes a fraction of it, a picture little more. */
const PAUSE = 600;
/** Some pages are never quiet, such as one with a film. */
const PATIENCE = 15_000;

/** Ends with a pause in what the page loads. Whoever touches the page goes on to something: then it ends at once. */
export const untilQuiet = () =>
  new Promise<void>((resolve) => {
    const listening = new AbortController();
    const finish = () => {
      listening.abort();
      loading.disconnect();
      resolve();
    };
    let pause = setTimeout(finish, PAUSE);
    const loading = new PerformanceObserver(() => {
      clearTimeout(pause);
      pause = setTimeout(finish, PAUSE);
    });
    loading.observe({ type: 'resource' });
    setTimeout(finish, PATIENCE);
    for (const sign of ['pointerdown', 'keydown', 'wheel'])
      window.addEventListener(sign, finish, { capture: true, passive: true, signal: listening.signal });
  });
