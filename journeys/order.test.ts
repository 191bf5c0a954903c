import assert from 'node:assert/strict';
import { test } from 'node:test';
import { button } from './hands.ts';
import { openShop } from './shopper.ts';

const shop = openShop();

test('a guest finds a product, and orders it with a coupon', async (t) => {
  const page = await shop.visit(t, '/shop');
  await button(page, "I'm looking for...").click();
  await page.keyboard.type('leggings');
  await page.keyboard.press('Enter');
  await button(page, /^Halo 7\/8 Leggings/)
    .first()
    .click();
  await button(page.getByRole('group', { name: 'Size' }), 'M').click();
  await button(page, 'Add to Bag').last().click();
  await button(page, 'VIEW MY BAG (1)').click();

  await button(page, 'Add Promo Code').click();
  await page.getByLabel('Enter Code').fill('WELCOME15');
  await page.keyboard.press('Enter');
  await page.getByText('WELCOME15 - Applied').waitFor();
  const total = await page.getByText('Estimated Total', { exact: true }).locator('../..').innerText();
  await button(page, 'PROCEED TO CHECKOUT').click();

  const storefront = page.frameLocator('iframe');
  await button(storefront, 'Place order').click();
  const charged = await storefront.getByText(/^Total: /).innerText();
  assert.ok(total.includes(charged.replace('Total: ', '')), `${charged} in place of ${total}`);
  await button(page, 'Continue Shopping').click();
  await page.waitForURL('/shop');
  await page.getByRole('tab', { name: '0 Bag' }).click();
  await page.getByText('Your Bag is Empty').waitFor();
});
