/*
 * Follows a signed-in customer from a product to the wishlist, on to sharing it and into the bag.
 * The session is made by requests before the app opens, so no form is involved.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findBarriers } from './barriers.ts';
import { button } from './hands.ts';
import { openShop, signIn } from './shopper.ts';

const shop = openShop();

test('a customer puts a product on the wishlist, shares the list and moves the product into the bag', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  await page.context().grantPermissions(['clipboard-write']);
  // Has to come before the app is loaded, which then finds the session in the context's cookies.
  await signIn(page);
  await page.goto('/shop/pindex/clothing-tanks');
  await button(page, /^Wishlist: Breeze Racerback Tank/)
    .first()
    .click();
  await button(page, 'M').click();
  await button(page, 'View Wishlist').click();
  await page.waitForURL('/wishlist');

  // However slow the shop is, a customer isn't taken for a guest meanwhile.
  await shop.fault({ match: '.', delay: 300, times: 1000 });
  await page.reload();
  // Matches the panel for guests as well as the product, so the wait ends at whichever shows first
  // and the next check tells which it was. Waiting for the product alone would miss a panel that
  // flashes by.
  const panelOrList = page.getByText(/^(Login or create|Breeze Racerback Tank)/).last();
  await panelOrList.waitFor();
  assert.match(await panelOrList.innerText(), /^Breeze/);
  assert.deepEqual(await findBarriers(page), []);

  await button(page, 'Click To Share').click();
  await page.getByText(/^URL copied to clipboard: .*id=demoAdaWishlist$/).waitFor();
  await page.keyboard.press('Escape');
  const row = page.getByRole('group', { name: 'Breeze Racerback Tank' });
  await button(row, 'MOVE TO BAG').click();
  await page.getByRole('status').getByText('ITEM ADDED TO BAG').waitFor();
  await button(page, 'VIEW MY BAG (1)').click();
  await page.waitForURL('/cart');
});
