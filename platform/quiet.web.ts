import type { SamePort } from './port';

export type Port = SamePort<typeof import('./quiet'), typeof import('./quiet.web')>;

/** In milliseconds. An answer on a phone's line takes a fraction of it, a picture little more. */
const PAUSE = 600;
/** Some pages are never quiet, such as one with a film. */
const PATIENCE = 15_000;

function onTouch(callback: () => void, options: AddEventListenerOptions): void {
  for (const sign of ['pointerdown', 'keydown', 'wheel'])
    window.addEventListener(sign, callback, { capture: true, passive: true, ...options });
}

/** Ends with a pause in what the page loads. Whoever touches the page goes on to something, which comes first. */
export const untilQuiet = () =>
  new Promise<void>((resolve) => {
    const listening = new AbortController();
    const finish = () => {
      listening.abort();
      loading.disconnect();
      resolve();
    };
    let pause = setTimeout(finish, PAUSE);
    const wait = () => {
      clearTimeout(pause);
      pause = setTimeout(finish, PAUSE);
    };
    const loading = new PerformanceObserver(wait);
    loading.observe({ type: 'resource' });
    onTouch(wait, { signal: listening.signal });
    setTimeout(finish, PATIENCE);
  });

export const untilTouched = () => new Promise<void>((resolve) => onTouch(resolve, { once: true }));
