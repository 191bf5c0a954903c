import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openShop } from './shopper.ts';

const shop = openShop();

test('a guest finds a product, and orders it with a coupon', async (t) => {
  const page = await shop.visit(t, '/shop');
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  await button("I'm looking for...").click();
  await page.keyboard.type('leggings');
  await page.keyboard.press('Enter');
  await button(/^Halo 7\/8 Leggings/)
    .first()
    .click();
  await page.getByRole('group', { name: 'Size' }).getByRole('button', { name: 'M', exact: true }).click();
  await button('Add to Bag').last().click();
  await button('VIEW MY BAG (1)').click();

  await button('Add Promo Code').click();
  await page.getByLabel('Enter Code').fill('WELCOME15');
  await page.keyboard.press('Enter');
  await page.getByText('WELCOME15 - Applied').waitFor();
  const total = await page.getByText('Estimated Total', { exact: true }).locator('../..').innerText();
  await button('PROCEED TO CHECKOUT').click();

  const storefront = page.frameLocator('iframe');
  await storefront.getByRole('button', { name: 'Place order' }).click();
  const charged = await storefront.getByText(/^Total: /).innerText();
  assert.ok(total.includes(charged.replace('Total: ', '')), `${charged} in place of ${total}`);
  await button('Continue Shopping').click();
  await page.waitForURL('/shop');
  await page.getByRole('tab', { name: '0 Bag' }).click();
  await page.getByText('Your Bag is Empty').waitFor();
});
