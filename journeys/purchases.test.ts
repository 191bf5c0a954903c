import assert from 'node:assert/strict';
import { test } from 'node:test';
import { button } from './hands.ts';
import { openShop } from './shopper.ts';

const shop = openShop();

for (const { country, currency, withoutDelivery, charge } of [
  { country: 'AU', currency: 'AUD', withoutDelivery: '$84.99', charge: '$94.94' },
  { country: 'NZ', currency: 'NZD', withoutDelivery: '$89.99', charge: '$99.94' },
  { country: 'US', currency: 'USD', withoutDelivery: '$69.99', charge: '$77.94' },
  { country: 'CA', currency: 'CAD', withoutDelivery: '$79.99', charge: '$89.94' },
]) {
  test(`a guest in ${country} is charged what the bag and the checkout told`, async (t) => {
    const page = await shop.visit(t, '/shop/product/TK201_BLK', `en-${country}`);
    const click = (name: string | RegExp) => button(page, name).last().click();
    const reads = (text: string) => page.getByText(text, { exact: true }).waitFor();
    await shop.fault({ match: '/shipping_methods', status: 500, times: Number.MAX_SAFE_INTEGER });
    await click('M');
    await click('Add to Bag');
    await click('VIEW MY BAG (1)');

    await page.goto('/buyGiftCard');
    await click('$50.00');
    await page.getByRole('textbox', { name: 'Recipient’s Name' }).fill('Kim');
    await page.getByRole('textbox', { name: 'Recipient’s Email' }).fill('kim@mail.example');
    await page.getByRole('combobox', { name: /^Time/ }).selectOption('9 AM');
    await click('Add to Bag');
    await click('VIEW MY BAG (2)');
    await click('Add Promo Code');
    await page.getByRole('textbox', { name: 'Enter Code' }).fill('WELCOME15');
    await page.keyboard.press('Enter');
    await reads('--');
    await reads(`${withoutDelivery} ${currency}`);

    await shop.clearFaults();
    await page.reload();
    await reads(`${charge} ${currency}`);
    await click('PROCEED TO CHECKOUT');
    const storefront = page.frameLocator('iframe');
    const total = storefront.getByRole('status');
    assert.equal(await total.innerText(), charge);
    await storefront.getByRole('radio', { name: /^Express/ }).check();
    const withExpress = await total.innerText();
    assert.notEqual(withExpress, charge);
    await button(storefront, 'Place order').click();
    await storefront.getByText(`Total: ${withExpress}`, { exact: true }).waitFor();
  });
}
