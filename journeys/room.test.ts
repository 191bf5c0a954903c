import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { fillBag, openShop } from './shopper.ts';

const shop = openShop();

/** How much of the screen has moved by itself, and how far, in the browser's own measure: 1 for all of it. */
const moved = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const observer = new PerformanceObserver((list) => {
          const shifts = list.getEntries() as Array<PerformanceEntry & { value: number }>;
          resolve(shifts.reduce((sum, { value }) => sum + value, 0));
        });
        observer.observe({ type: 'layout-shift', buffered: true });
        // Without a shift there is nothing to observe.
        setTimeout(resolve, 500, 0);
      }),
  );

test('a bag stays where it is when the offers above it come late', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  await fillBag(page, { product_items: [{ product_id: 'TK205_CLY_M', quantity: 1 }] });
  await shop.fault({ match: 'fetchContent', delay: 3000, times: 9 });
  await page.goto('/cart');
  await page.getByText('Halo Cropped Tank').first().waitFor();
  assert.equal(await page.getByText('Bigger bag, smaller price').count(), 0);
  await page.getByText('Bigger bag, smaller price').waitFor();
  const sum = await moved(page);
  assert.ok(sum < 0.02, `${sum} of the screen has moved`);
});
