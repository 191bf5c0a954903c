import { resolve } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser, Response } from 'playwright-core';
import { launchBrowser, wasHere } from '../journeys/browser.ts';
import { startServer } from '../sandbox/server.ts';
import { openDistantShop } from './distant-shop.ts';
import { run } from './processes.ts';
import { buildWebApp, webRoot } from './web-app.ts';

const ROUNDS = 9;
const SLOWDOWN = 4;
const emptyRoot = 'dist/five-tabs';

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

/** The time until a press on the Home tab would count, and the scripts loaded by then. */
interface Visit {
  time: number;
  size: number;
}

/** One visit with nothing loaded yet, by a shopper whom the welcome doesn't keep from Home. */
async function visit(browser: Browser, url: string): Promise<Visit> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'en-AU',
    storageState: wasHere(url),
  });
  const page = await context.newPage();
  const responses = new Map<string, Response>();
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') responses.set(response.url(), response);
  });
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.addInitScript(() => {
    const finish = () => {
      const scripts = performance.getEntriesByType('resource').map(({ name }) => name);
      Object.assign(window, { usable: { time: performance.now(), scripts } });
    };
    const look = () => {
      const home = document.querySelector('[role=tab][aria-selected=true]');
      // The frame after the one that draws the tab: by then its handlers are in place.
      requestAnimationFrame(home ? finish : look);
    };
    look();
  });
  await page.goto(url);
  const usable = await page.waitForFunction(
    () => (window as { usable?: { time: number; scripts: string[] } }).usable,
  );
  const { time = 0, scripts = [] } = (await usable.jsonValue()) ?? {};
  let size = 0;
  for (const script of scripts) {
    const body = await responses.get(script)?.body();
    if (body) size += gzipSync(body).length / 1000;
  }
  await context.close();
  return { time, size };
}

const medianOf = (visits: Visit[]): Visit => ({
  size: median(visits.map(({ size }) => size)),
  time: median(visits.map(({ time }) => time)),
});
const row = (name: string, { size, time }: Visit) => ({
  '': name,
  'first scripts (kB, compressed)': Math.round(size),
  [`Home usable, ${SLOWDOWN} times slower (ms)`]: Math.round(time),
});

/** What of the scripts a shopper loads who has been on Home and comes again to another page, in kB. */
async function measureReturn(browser: Browser, path: string): Promise<number> {
  const { page, look, close } = await openDistantShop(browser);
  for (const address of ['/', path]) {
    await page.goto(address);
    await look();
  }
  const sizes = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .map((entry) => (entry.name.endsWith('.js') ? (entry as PerformanceResourceTiming).transferSize : 0)),
  );
  await close();
  return Math.round(sizes.reduce((sum, size) => sum + size) / 1000);
}

/** Compares the first visit with that of an empty app. */
export async function benchStart(): Promise<void> {
  await buildWebApp();
  await run('expo', ['export', '--platform', 'web', '--output-dir', resolve(emptyRoot)], {
    folder: 'scripts/five-tabs',
  });
  const browser = await launchBrowser();
  const appServer = await startServer({ webRoot });
  const emptyServer = await startServer({ webRoot: emptyRoot });
  const appVisits: Visit[] = [];
  const emptyVisits: Visit[] = [];
  // In turns: whatever else the machine does slows both down.
  for (let round = 0; round < ROUNDS; round += 1) {
    appVisits.push(await visit(browser, appServer.url));
    emptyVisits.push(await visit(browser, emptyServer.url));
  }
  const returns = {
    Shop: await measureReturn(browser, '/shop'),
    'a product': await measureReturn(browser, '/shop/product/TK201_BLK'),
  };
  await browser.close();
  appServer.close();
  emptyServer.close();

  const app = medianOf(appVisits);
  const empty = medianOf(emptyVisits);
  console.table([row('this app', app), row('five empty tabs', empty)]);
  console.log(
    `${(app.size / empty.size).toFixed(2)} times the scripts, ${(app.time / empty.time).toFixed(2)} times the time`,
  );
  console.table({ 'scripts that a second visit loads (kB)': returns });
}
