import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findBarriers } from './barriers.ts';
import { button, field } from './hands.ts';
import { fillBag, openShop, PHONE } from './shopper.ts';

const shop = openShop();

test('a guest goes through a bag of which something sells out', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  const reads = (text: string) => page.getByText(text, { exact: true }).waitFor();
  await fillBag(page, {
    product_items: [
      { product_id: 'TK201_BLK_S', quantity: 2 },
      { product_id: 'LG402_SGE_S', quantity: 1 },
    ],
    coupon_items: [{ code: 'WELCOME15' }],
  });
  // The tab counts nothing that isn't known yet.
  await shop.fault({ match: 'GET .*/baskets$', delay: 1000 });
  await page.goto('/');
  await page.getByRole('tab', { name: 'Bag', exact: true }).waitFor();
  await page.getByRole('tab', { name: '4 Bag' }).click();
  await reads('YOUR BAG [4]');
  for (const amount of ['$219.96 AUD', '$0.00 AUD', '-$32.49 AUD', '$172.47 AUD']) await reads(amount);
  await page.getByRole('heading', { name: 'RECOMMENDED FOR YOU' }).waitFor();
  // The checker passes over what is scrolled out of sight.
  await page.setViewportSize({ ...PHONE, height: 2400 });
  assert.deepEqual(await findBarriers(page), []);
  await page.setViewportSize(PHONE);

  const line = page.getByRole('group', { name: 'Breeze Racerback Tank' });
  await shop.fault({ match: 'PATCH .*/items', delay: 300 });
  await button(line, 'Increase').dblclick();
  await reads('YOUR BAG [5]');

  // The shopper has been in another app.
  await shop.set({ stock: { TK201_BLK_S: 0 } });
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await reads('Remove 1 unavailable items to continue.');
  const checkout = button(page, 'PROCEED TO CHECKOUT');
  assert.ok(await checkout.isDisabled());
  assert.deepEqual(await findBarriers(page), []);
  await button(page, 'Remove All').click();
  // A screen reader says it, too.
  await page.locator('[aria-live]').getByText('YOUR BAG [2]').waitFor();
  await checkout.click();
  await page.waitForURL('/cart/checkout');
});

test('a guest chooses the gift that a promo code brings', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  await fillBag(page, { product_items: [{ product_id: 'TK205_CLY_M', quantity: 1 }] });
  await page.goto('/cart');
  const { keyboard } = page;
  const send = async (code: string) => {
    await page.getByRole('textbox', { name: 'Enter Code' }).fill(code);
    await keyboard.press('Enter');
  };
  await button(page, 'Add Promo Code').click();
  await send('NOPE');
  // It can be mended at once.
  await page
    .locator(':focus')
    .and(field(page, 'Enter Code', 'Please enter a valid code'))
    .waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await send('FREEGIFT');
  await button(page, 'Studio Run Cap').click();
  assert.deepEqual(await findBarriers(page), []);
  // Without a gift the code is of no use.
  await keyboard.press('Escape');
  await send('ONEGIFT');
  await button(page, 'Add Free Gift to Bag').click();
  await page.getByRole('alert').getByText('Select Size').waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await button(page, 'Size Chart').click();
  await page.getByRole('heading', { name: 'General Size Chart' }).waitFor();
  await button(page, 'Go Back').click();
  await button(page, 'M').click();
  await button(page, 'Add Free Gift to Bag').click();
  await page.getByText('ONEGIFT - Applied').waitFor();
  await page.getByRole('group', { name: 'Breeze Racerback Tank' }).getByText('$0.00').waitFor();
  assert.deepEqual(await findBarriers(page), []);
});
