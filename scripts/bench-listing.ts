import { resolve } from 'node:path';
import type { Browser, Page } from 'playwright-core';
import { launchBrowser } from '../journeys/browser.ts';
import { startServer } from '../sandbox/server.ts';
import { run } from './processes.ts';
import { buildWebApp, webRoot } from './web-app.ts';

const ROUNDS = 3;
const SLOWDOWN = 4;
const bareRoot = 'dist/bare-pictures';

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

async function open(browser: Browser, baseURL: string, path: string) {
  const context = await browser.newContext({
    baseURL,
    viewport: { width: 390, height: 844 },
    locale: 'en-AU',
  });
  const page = await context.newPage();
  await page.goto(path);
  return page;
}

/** Scrolls the listing from top to end, as fast as a thumb would, and gives how long each frame took. */
async function scroll(page: Page): Promise<number[]> {
  await page.locator('img[src*="/images/products/"]').nth(3).waitFor({ state: 'attached' });
  // What the app does after its start is another matter.
  await page.waitForTimeout(2000);
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  return page.evaluate(async () => {
    const POINTS_A_FRAME = 100;
    const nextFrame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve));
    let list = document.querySelector('img[src*="/images/products/"]');
    while (list && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
    if (!list) throw new Error('There is nothing to scroll');
    const frames: number[] = [];
    let last = await nextFrame();
    while (list.scrollTop + list.clientHeight < list.scrollHeight - 1) {
      list.scrollTop += POINTS_A_FRAME;
      const now = await nextFrame();
      frames.push(now - last);
      last = now;
    }
    return frames;
  });
}

async function measureScroll(browser: Browser, root: string, path: string) {
  const server = await startServer({ webRoot: root });
  const rounds = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const page = await open(browser, server.url, path);
    const frames = await scroll(page);
    await page.context().close();
    const slow = frames.filter((time) => time > 50).length;
    rounds.push({ slow: (100 * slow) / frames.length, longest: Math.max(...frames) });
  }
  server.close();
  return {
    slow: median(rounds.map(({ slow }) => slow)),
    longest: median(rounds.map(({ longest }) => longest)),
  };
}

/** Milliseconds from the press on a category to its first products, without those that the shop took to answer. */
async function press(page: Page): Promise<number> {
  const category = page.getByRole('link', { name: 'Tanks' });
  await category.waitFor();
  await page.waitForTimeout(2000);
  await page.evaluate(() => {
    performance.clearResourceTimings();
    const start = () => {
      const pressed = performance.now();
      const look = () => {
        const hasProducts = document.querySelector('[aria-label^="Wishlist: "]');
        if (hasProducts) Object.assign(window, { waited: performance.now() - pressed });
        else requestAnimationFrame(look);
      };
      look();
    };
    addEventListener('click', start, { capture: true, once: true });
  });
  await category.click();
  const waited = await page.waitForFunction(() => (window as { waited?: number }).waited);
  const answers = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.includes('/dw/shop/v20_4/product'))
      .reduce((sum, { duration }) => sum + duration, 0),
  );
  return Number(await waited.jsonValue()) - answers;
}

async function measurePress(browser: Browser) {
  const server = await startServer({ webRoot });
  const times = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const page = await open(browser, server.url, '/shop/category/clothing');
    times.push(await press(page));
    await page.context().close();
  }
  server.close();
  return median(times);
}

/** Compares scrolling a long listing with scrolling its pictures alone, and times the way into a listing. */
export async function benchListing(): Promise<void> {
  await buildWebApp();
  const options = ['export', '--platform', 'web', '--output-dir', resolve(bareRoot)];
  await run('expo', options, 'scripts/bare-pictures');
  const browser = await launchBrowser();
  const [listing, bare] = await Promise.all([
    measureScroll(browser, webRoot, '/shop/pindex/bench?limit=480'),
    measureScroll(browser, bareRoot, '/'),
  ]);
  const wait = await measurePress(browser);
  await browser.close();
  console.log(
    `Scrolling 480 products, ${SLOWDOWN} times slower: ${listing.slow.toFixed(1)} in 100 frames take over 50 ms ` +
      `(at most 4), the longest ${Math.round(listing.longest)} ms, ${(listing.longest / bare.longest).toFixed(2)} ` +
      `times that of bare pictures (at most 2)`,
  );
  console.log(
    `The first products of a category are there ${Math.round(wait)} ms after the press (at most 100)`,
  );
}
