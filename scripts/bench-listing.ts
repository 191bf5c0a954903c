/*
 * Measures the built web app in a real browser against sandbox servers of its own. Scrolling is
 * judged by the time between frames, next to a page that shows the same pictures and nothing else.
 * Presses are judged by the time until the next screen holds its content. Each figure is the
 * median of a few rounds, and each round has a fresh browser context. The limits are printed
 * beside the results and not enforced.
 */
import { resolve } from 'node:path';
import type { Browser, Locator, Page } from 'playwright-core';
import { launchBrowser } from '../journeys/browser.ts';
import { startServer } from '../sandbox/server.ts';
import { run } from './processes.ts';
import { buildWebApp, webRoot } from './web-app.ts';

const ROUNDS = 3;
const SLOWDOWN = 4;
const bareRoot = 'dist/bare-pictures';

/**
 * Sorts a copy. Of three values it takes the one at index 1, so 90, 70 and 80 give 80; of an even
 * number it takes the upper of the middle two.
 */
const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

/**
 * A context of its own keeps cache and storage from passing between rounds. Callers close the
 * context, which closes the page too.
 */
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
  // The Shop tab has such pictures as well, out of sight.
  await page.locator('img[src*="/images/products/"]:visible').nth(3).waitFor();
  // What the app does after its start is another matter.
  await page.waitForTimeout(2000);
  // Slowed down only now, so that loading and the wait above run at full speed.
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  return page.evaluate(async () => {
    const POINTS_A_FRAME = 100;
    const nextFrame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve));
    const pictures = [...document.querySelectorAll('img[src*="/images/products/"]')];
    // Starts at a picture that is on show and climbs to the nearest ancestor that scrolls, because
    // the app scrolls a list and not the document.
    let list = pictures.find((picture) => picture.checkVisibility()) ?? null;
    while (list && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
    if (!list) throw new Error('There is nothing to scroll');
    const frames: number[] = [];
    let last = await nextFrame();
    // The heights are read again for each frame, so a list that grows is followed to its new end.
    // The one point of tolerance is for fractions: scrollTop may have them while the heights are
    // rounded, and the sum might never reach the end.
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
    // Given as a share, since the two pages may differ in their number of frames: 3 slow ones of
    // 150 are 2 in 100.
    const slow = frames.filter((time) => time > 50).length;
    rounds.push({ slow: (100 * slow) / frames.length, longest: Math.max(...frames) });
  }
  server.close();
  return {
    slow: median(rounds.map(({ slow }) => slow)),
    longest: median(rounds.map(({ longest }) => longest)),
  };
}

/** Milliseconds from the press until `metAt` gives the time at which the screen holds what it is to hold. */
async function press(page: Page, pressed: Locator, metAt: () => number | undefined): Promise<number> {
  await pressed.waitFor();
  await page.waitForTimeout(2000);
  // Clearing the timings leaves those of requests after this point, which pressCategory adds up.
  // The listener captures the click at the window, before the app's own handlers run, so their
  // work is counted.
  await page.evaluate(() => {
    performance.clearResourceTimings();
    const start = () => Object.assign(window, { pressedAt: performance.now() });
    addEventListener('click', start, { capture: true, once: true });
  });
  // Starts watching before the click, so that a quick screen isn't noticed late. The function runs
  // inside the page and can't use variables of this module; undefined means to keep waiting.
  const met = page.waitForFunction(metAt);
  await pressed.click();
  const pressedAt = await page.evaluate(() => (window as { pressedAt?: number }).pressedAt);
  // Both times come from the page's own clock, which leaves out the way between this script and
  // the browser. It also means that the press mustn't load a new document.
  return Number(await (await met).jsonValue()) - Number(pressedAt);
}

/** The way into a category, without the time that the shop took to answer. */
async function pressCategory(page: Page): Promise<number> {
  const wait = await press(page, page.getByRole('link', { name: 'Tanks' }), () =>
    document.querySelector('[aria-label^="Wishlist: "]') ? performance.now() : undefined,
  );
  // Takes the shop's answers off the wait: 480 ms with 400 ms of answers leave 80 ms.
  const answers = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.includes('/dw/shop/v20_4/product'))
      .reduce((sum, { duration }) => sum + duration, 0),
  );
  return wait - answers;
}

/** The way to a product's name, price and first picture, while the shop takes a second for each answer. */
async function pressProduct(page: Page): Promise<number> {
  const fault = { match: '/dw/shop/', delay: 1000, times: 100 };
  await page.request.post('/_sandbox/faults', { data: fault });
  return press(page, page.getByRole('button', { name: /^Breeze Racerback Tank/ }).first(), () => {
    const headings = [...document.querySelectorAll('[role=heading]')];
    const name = headings.find(({ textContent }) => textContent === 'Breeze Racerback Tank');
    const picture = document.querySelector<HTMLImageElement>('[aria-label^="Breeze Racerback Tank, "] img');
    // The price is looked for as a dollar sign beside the heading. A picture's naturalWidth is 0
    // until it has loaded, so an empty frame doesn't count.
    const isThere = name?.parentElement?.textContent?.includes('$') && picture?.naturalWidth;
    return isThere ? performance.now() : undefined;
  });
}

async function measurePress(browser: Browser, path: string, pressIt: typeof pressProduct) {
  const server = await startServer({ webRoot });
  const times = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const page = await open(browser, server.url, path);
    times.push(await pressIt(page));
    // The rounds share one server, so the faults that pressProduct sets are cleared between them.
    await page.request.post('/_sandbox/reset');
    await page.context().close();
  }
  server.close();
  return Math.round(median(times));
}

/** Compares scrolling a long listing with scrolling its pictures alone, and times the way into a listing. */
export async function benchListing(): Promise<void> {
  await buildWebApp();
  // An absolute path, so that it doesn't depend on the folder given to run.
  const options = ['export', '--platform', 'web', '--output-dir', resolve(bareRoot)];
  await run('expo', options, { folder: 'scripts/bare-pictures' });
  const browser = await launchBrowser();
  // Both scroll at the same time, so whatever else burdens the machine burdens both. The presses
  // follow one by one, as they are held to fixed times.
  const [listing, bare] = await Promise.all([
    measureScroll(browser, webRoot, '/shop/pindex/bench?limit=480'),
    measureScroll(browser, bareRoot, '/'),
  ]);
  const category = await measurePress(browser, '/shop/category/clothing', pressCategory);
  const product = await measurePress(browser, '/shop/pindex/clothing-tanks', pressProduct);
  await browser.close();
  console.log(
    `Scrolling 480 products, ${SLOWDOWN} times slower: ${listing.slow.toFixed(1)} in 100 frames take over 50 ms ` +
      `(at most 4), the longest ${Math.round(listing.longest)} ms, ${(listing.longest / bare.longest).toFixed(2)} ` +
      `times that of bare pictures (at most 2)`,
  );
  console.log(`The first products of a category are there ${category} ms after the press (at most 100)`);
  console.log(`A product of a listing is there ${product} ms after the press (at most 100)`);
}
