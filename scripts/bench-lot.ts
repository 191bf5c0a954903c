/*
 * Opens a crowded bag and then a long walk through products, each in a shop and server of its own
 * but in one shared browser, and measures what they cost. A lot's `open` drives the page while a
 * listener counts requests; once the page is at rest, the heap is read. Both figures go into a row
 * beside their limits, and those above a limit are also put into words for `showRows`, after the
 * last lot.
 */
import { launchBrowser } from '../journeys/browser.ts';
import { signIn } from '../journeys/shopper.ts';
import { type DistantShop, openDistantShop } from './distant-shop.ts';
import { showRows, wantedRows } from './rows.ts';
import { buildWebApp } from './web-app.ts';

interface Lot {
  open: (shop: DistantShop) => Promise<unknown>;
  /** How many there may be, without those for code. */
  requests: number;
  /** In megabytes. */
  memory: number;
}

const lots: Record<string, Lot> = {
  'a bag with 400 hearts': {
    open: async ({ page }) => {
      await signIn(page, 'hearts@solvane.example');
      await page.goto('/cart');
    },
    requests: 100,
    memory: 40,
  },
  'forty products, each from the shelf of the last': {
    open: async ({ page, rest }) => {
      await page.goto('/shop/product/TK201_BLK');
      // The product opened by address is the first of the forty, so 39 links follow.
      for (let count = 1; count < 40; count += 1) {
        await rest();
        const { pathname } = new URL(page.url());
        const cards = page.getByRole('link').filter({ hasText: '$' });
        // `count()` doesn't wait: with no card there yet it gives 0, and the remainder below would
        // be NaN.
        await cards.first().waitFor();
        // Now from this shelf, now from that, so that it isn't the same few again and again.
        await cards.nth(count % (await cards.count())).press('Enter');
        await page.waitForURL((url) => url.pathname !== pathname);
      }
    },
    requests: 700,
    memory: 90,
  },
};

/** Counts what the app asks for and keeps when there is a lot of something. */
export async function benchLot(wanted: readonly string[]): Promise<void> {
  await buildWebApp();
  const browser = await launchBrowser();
  const rows: Record<string, object> = {};
  const excesses: string[] = [];
  for (const [name, lot] of wantedRows(lots, wanted)) {
    const shop = await openDistantShop(browser);
    let requests = 0;
    // Listens only from here on, so that what `openDistantShop` loaded itself isn't counted.
    shop.page.on('request', (request) => {
      if (request.resourceType() !== 'script') requests += 1;
    });
    await lot.open(shop);
    await shop.look();
    // Otherwise the heap would include objects that nothing holds any longer.
    await shop.session.send('HeapProfiler.collectGarbage');
    const { usedSize } = await shop.session.send('Runtime.getHeapUsage');
    // Rounded before it is compared: with a limit of 40, 40.4 MB passes and 40.6 MB counts as 41.
    const memory = Math.round(usedSize / 1_000_000);
    await shop.close();
    rows[name] = { requests, 'at most': lot.requests, 'memory (MB)': memory, 'at most (MB)': lot.memory };
    if (requests > lot.requests) excesses.push(`${name}: ${requests} requests, at most ${lot.requests}`);
    if (memory > lot.memory) excesses.push(`${name}: ${memory} MB of memory, at most ${lot.memory}`);
  }
  await browser.close();
  console.log('With a lot in it');
  showRows(rows, excesses);
}
