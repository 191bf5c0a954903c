import type { Page } from 'playwright-core';
import { launchBrowser } from '../journeys/browser.ts';
import { signIn } from '../journeys/shopper.ts';
import { openDistantShop } from './distant-shop.ts';
import { buildWebApp } from './web-app.ts';

interface Lot {
  prepare?: (page: Page) => Promise<unknown>;
  act: (page: Page) => Promise<unknown>;
  /** How many requests for anything but code it may take, and how many megabytes of memory. */
  requests: number;
  memory: number;
}

/** Opens one product from another's shelves, again and again. */
async function openProducts(page: Page) {
  await page.goto('/shop/product/TK201_BLK');
  for (let count = 1; count < 40; count += 1) {
    const { pathname } = new URL(page.url());
    const card = page.getByRole('link').filter({ hasText: '$' });
    await card.nth(count % 3).press('Enter');
    await page.waitForURL((url) => url.pathname !== pathname);
  }
}

const lots: Record<string, Lot> = {
  'a bag with 400 hearts': {
    prepare: (page) => signIn(page, 'hearts@solvane.example'),
    act: (page) => page.goto('/cart'),
    requests: 740,
    memory: 170,
  },
  'forty products in a row': { act: openProducts, requests: 2000, memory: 200 },
};

/** Counts what the app asks for and keeps when there is a lot of something. */
export async function benchLot(names: readonly string[]): Promise<void> {
  await buildWebApp();
  const browser = await launchBrowser();
  const rows: Record<string, object> = {};
  for (const [name, { prepare, act, requests, memory }] of Object.entries(lots)) {
    if (names.length > 0 && !names.some((part) => name.includes(part))) continue;
    const { page, session, look, close } = await openDistantShop(browser);
    await page.goto('/_sandbox/requests');
    await prepare?.(page);
    let asked = 0;
    page.on('request', (request) => {
      if (request.resourceType() !== 'script') asked += 1;
    });
    await act(page);
    await look();
    await session.send('HeapProfiler.collectGarbage');
    const { usedSize } = await session.send('Runtime.getHeapUsage');
    rows[name] = {
      requests: asked,
      'at most': requests,
      'memory (MB)': Math.round(usedSize / 1_000_000),
      'at most ': memory,
    };
    await close();
  }
  await browser.close();
  console.table(rows);
}
