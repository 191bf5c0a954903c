/*
 * Works through a product listing on a demo page: growing it, filtering, sorting, dragging it by
 * finger, and recovering from failure. The progress text, such as "24 of 54", is the main sign
 * that a step has arrived. The tests also read the searches that reached the shop, to tell whether
 * a press asked for anything and in which order.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findBarriers } from './barriers.ts';
import { button, drawFinger, press } from './hands.ts';
import { openShop } from './shopper.ts';

const shop = openShop();

const LEGGINGS = '/demo/zones/listing/clothing-tights_and_leggings';

test('a listing made of zones grows, and begins anew with each filter', async (t) => {
  const page = await shop.visit(t, '/demo');
  await page.getByRole('link', { name: /^Rail by rail/ }).click();
  await page.getByText('24 of 54').waitFor();
  await page.getByRole('heading', { name: 'Tights & Leggings' }).waitFor();
  assert.deepEqual(await findBarriers(page), []);
  // The listing starts at 24 and adds 24, which makes 48; the last press adds the 6 that are left.
  // Then nothing more can come, and the button must be gone.
  for (const progress of ['48 of 54', '54 of 54']) {
    // Of presses within 300 ms, the page takes the first alone.
    await page.waitForTimeout(300);
    // By key: the button moves down for as long as the rows above it are drawn.
    await press(button(page, 'More'));
    await page.getByText(progress).waitFor();
  }
  assert.equal(await button(page, 'More').count(), 0);

  // Counted before the dialog opens and again after it closes: looking at the filters and leaving
  // them alone must not start a search.
  const asked = (await shop.searches()).length;
  const filters = page.getByRole('dialog', { name: 'Refine' });
  await button(page, 'Filter').click();
  await filters.waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await button(filters, 'Done').click();
  await filters.waitFor({ state: 'hidden' });
  assert.equal((await shop.searches()).length, asked);

  await button(page, 'Filter').click();
  await button(filters, 'Colour').click();
  await button(filters, 'Black').click();
  assert.deepEqual(await findBarriers(page), []);
  await button(filters, 'APPLY').click();
  await page.getByText('16 of 16').waitFor();
  // With the dialog closed, this press on the chosen colour takes the filter away, and the listing
  // is back at its first 24 of 54.
  await button(page, /^Black/).click();
  await page.getByText('24 of 54').waitFor();

  await button(page, 'Sort').click();
  const orders = page.getByRole('dialog', { name: 'Sort By' });
  await button(orders, 'Price High To Low').click();
  assert.deepEqual(await findBarriers(page), []);
  // The order chosen above takes effect with this button. The last search on record then has to
  // carry it.
  await button(orders, 'Sort').click();
  await orders.waitFor({ state: 'hidden' });
  await page.getByText('24 of 54').waitFor();
  assert.equal((await shop.searches()).at(-1)?.sort, 'price-high-to-low');
});

test('a finger on the products moves the page around them', async (t) => {
  const page = await shop.visit(t, LEGGINGS);
  const product = page.getByRole('link', { name: /\$/ }).nth(2);
  // A product that isn't drawn has no box, and the finger needs a point to start from.
  const start = await product.boundingBox();
  assert.ok(start);
  await drawFinger(page, start, -200);
  // The finger goes up by 200, and more than 100 of it must show: a product at 500 has to end
  // above 400. Without a box the start value is used, which fails the check.
  await shop.eventually(
    async () => (await product.boundingBox())?.y ?? start.y,
    (top) => assert.ok(top < start.y - 100),
  );
});

test('a listing says that it loads or has failed, and tries again', async (t) => {
  const page = await shop.visit(t, '/demo');
  // The delays keep the loading notice up for a second and a half before the failures come.
  await shop.fault({ match: '/product_search', delay: 1500, status: 500 });
  await shop.fault({ match: '/categories/', delay: 1500, status: 500 });
  await page.goto(`${LEGGINGS}?paging=replace`);
  await page.getByText('One moment').waitFor();
  await page.getByText('can’t be reached').waitFor();
  // This stands in place of the heading "Tights & Leggings", as the categories can't be had
  // either.
  await page.getByRole('heading', { name: 'Our clothes' }).waitFor();
  await button(page, 'Try again').click();
  await page.getByText('24 of 54').waitFor();
  await button(page, 'Next').click();
  // The first two pages both read "24 of 54", so the text can't tell them apart. The Previous
  // button shows that the second one is there.
  await button(page, 'Previous').waitFor();
  await button(page, 'Next').click();
  // With paging=replace, a page shows its own products alone: 24, 24 and then 6, where the growing
  // listing would read "54 of 54".
  await page.getByText('6 of 54').waitFor();
  await button(page, 'Previous').click();
  await page.getByText('24 of 54').waitFor();
});
