/*
 * Opens a demo page that combines product rails, a wishlist and a text from elsewhere, once with
 * everything at hand and once with failing requests. The first test signs in beforehand, since the
 * wishlist needs a customer; the second stays signed out and expects a notice in place of each
 * part.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findBarriers } from './barriers.ts';
import { openShop, signIn } from './shopper.ts';

const shop = openShop();

test('a page shows products in groups, a shopper’s list and a text from elsewhere', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  await signIn(page);
  await page.goto('/demo/zones/lists');
  await page.getByRole('heading', { name: 'Your wishlist' }).waitFor();
  await page.getByText('We pack on weekdays until 2 pm.').waitFor();
  const rails = page.getByText(/^\d+ new$/);
  // count doesn't wait, so the first rail has to be there before they are counted.
  await rails.first().waitFor();
  assert.equal(await rails.count(), 6);
  assert.deepEqual(await findBarriers(page), []);
  await page.getByRole('link', { name: 'Halo 7/8 Leggings' }).last().click();
  await page.waitForURL('/shop/product/LG402_SGE');
});

test('what can’t be had is told in its own place', async (t) => {
  const page = await shop.visit(t, '/demo');
  // One pattern covers both the products and the text. The delay leaves time to see the first
  // notice of the loop below, which is gone once the failures arrive.
  await shop.fault({ match: 'GET .*/(product_search|content/)', delay: 500, status: 500, times: 9 });
  await page.getByRole('link', { name: /^Rails, wishes and small print/ }).click();
  for (const notice of [/^One moment, we are sorting/, /^The rails can’t/, /^Our note on delivery can’t/])
    await page.getByText(notice).waitFor();
  await page.getByText(/^Your wishlist is here as soon as/).waitFor();
  // The rest of the page is still drawn around the parts that failed.
  await page.getByRole('heading', { name: 'All sorted' }).waitFor();
});
