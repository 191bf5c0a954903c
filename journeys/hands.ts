import type { Locator, Page } from 'playwright-core';
import { type LoggedRequest, requests } from '../sandbox/request-log.ts';

/** How often in a row a page has nothing to do before it counts as at rest. */
const CALM = 3;

const PATIENCE = 20_000;

/** A page, a part of it, or a page within it. */
type Part = Pick<Page, 'getByRole'>;

/** The button of exactly this name. */
export const button = (
  within: Part,
  name: string | RegExp,
  state?: { pressed?: boolean; disabled?: boolean },
) => within.getByRole('button', { name, exact: true, ...state });

/** The field of exactly this name, and with what is said of its entry. */
export const field = (within: Part, name: string, description?: string) =>
  within.getByRole('textbox', { name, description, exact: true });

/**
 * Waits until a page has done what it had to do, and nothing fades in or out any more. A task of the usual priority
 * comes after that also while a test has stopped the clock. One that waits for an idle page never comes on a busy one.
 */
const pause = (page: Page) =>
  page.waitForFunction(() =>
    scheduler.postTask(
      () =>
        !document.getAnimations().some(({ playState, effect }) => {
          const { endTime } = effect?.getComputedTiming() ?? {};
          return playState === 'running' && endTime !== Number.POSITIVE_INFINITY;
        }),
      { delay: 20 },
    ),
  );

/** Nobody waits for what a fault holds back: the test looks at the page meanwhile. */
const isAwaited = ({ status, delay }: LoggedRequest) => status === undefined && !delay;

/** Waits until a page has come to rest: its requests are answered, and it has done all that follows from that. */
export async function settled(page: Page): Promise<void> {
  const end = performance.now() + PATIENCE;
  for (let calm = 0; calm < CALM; ) {
    await pause(page);
    const awaited = requests.filter(isAwaited).map(({ method, path }) => `${method} ${path}`);
    calm = awaited.length > 0 ? 0 : calm + 1;
    if (performance.now() > end) throw new Error(`The page doesn't come to rest: ${awaited.join(', ')}`);
  }
}

/**
 * What can be used, once it can be and the page has come to rest. The browser's own `press` and `focus` wait for
 * neither: a key is lost on a button that is still busy, and what comes late may take the keyboard away.
 */
async function ready(target: Locator): Promise<Locator> {
  const usable = target.and(target.page().locator(':not(:disabled, [aria-disabled=true])'));
  await usable.waitFor();
  await settled(target.page());
  return usable;
}

export const press = async (target: Locator, key = 'Enter') => (await ready(target)).press(key);

export const focus = async (target: Locator) => (await ready(target)).focus();

/** Draws a finger over a page, so many points down, or up with a negative number. */
export async function drawFinger(page: Page, { x, y }: { x: number; y: number }, down: number) {
  const system = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...places: number[]) =>
    system.send('Input.dispatchTouchEvent', { type, touchPoints: places.map((place) => ({ x, y: place })) });
  await touch('touchStart', y);
  await touch('touchMove', y + 0.4 * down);
  await touch('touchMove', y + down);
  await touch('touchEnd');
}

/** Stops the time that a page knows. What it waits for comes with `page.clock.runFor`, and never before. */
export const stopClock = (page: Page) => page.clock.pauseAt(Date.now() + 60_000);
