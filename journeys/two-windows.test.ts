/*
 * Checks that two windows of one browser end up with the same bag, both when each adds a product
 * and when a guest returns after the session has ended. The windows are pages of one browser
 * context and so share cookies and storage.
 */
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { fillBag, openShop } from './shopper.ts';

const shop = openShop();

const reads = (page: Page, text: string) => page.getByText(text, { exact: true }).waitFor();

async function addTank(page: Page) {
  await page.getByRole('button', { name: 'Add to Bag', exact: true }).last().click();
  await page.getByRole('button', { name: 'S', exact: true }).last().click();
  await reads(page, 'ITEM ADDED TO BAG');
}

test('what is added in two windows is in the bag of both', async (t) => {
  const tank = '/shop/product/TK201_BLK';
  const one = await shop.visit(t, tank);
  // Opened before anything is added, so the first window has to learn of the second product from
  // outside itself.
  const other = await one.context().newPage();
  await other.goto(tank);
  await addTank(one);
  await addTank(other);
  for (const page of [one, other]) await page.getByRole('tab', { name: 'Bag' }).getByText('2').waitFor();
});

test('a guest comes back to two windows with the bag of the day before', async (t) => {
  const one = await shop.visit(t, '/_sandbox/requests');
  const context = one.context();
  const other = await context.newPage();
  await fillBag(one, {
    product_items: [{ product_id: 'TK201_BLK_S', quantity: 1 }],
    coupon_items: [{ code: 'WELCOME15' }],
  });
  await one.goto('/cart');
  await reads(one, 'WELCOME15 - Applied (-$15)');
  await one.goto('about:blank');

  // By then the session has ended. The sessions that the shop gives out now last longer than that.
  await context.clock.setFixedTime(Date.now() + 60 * 60 * 1000);
  // The page's clock is an hour ahead of the server's, so a token of 120 minutes still has about
  // 60 left in its eyes.
  await shop.set({ tokenMinutes: 120 });
  // Half a second of delay for two requests lets both windows ask for a session before either has
  // its answer.
  await shop.fault({ match: 'POST .*/customers/auth$', delay: 500, times: 2 });
  await Promise.all([one.goto('/cart'), other.goto('/cart')]);
  for (const page of [one, other]) {
    await reads(page, 'YOUR BAG [1]');
    await reads(page, 'WELCOME15 - Applied (-$15)');
  }
});
