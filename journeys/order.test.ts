import assert from 'node:assert/strict';
import { test } from 'node:test';
import { button } from './hands.ts';
import { openShop } from './shopper.ts';

const shop = openShop();

/** What came to Safari after version 15, which many iPhones keep, as far as an app would call it. */
const late: [owner: string, names: string[]][] = [
  ['Array', ['fromAsync']],
  ['Array.prototype', ['toReversed', 'toSorted', 'toSpliced', 'with']],
  ['AbortSignal', ['any', 'timeout']],
  ['HTMLFormElement.prototype', ['requestSubmit']],
  ['Map', ['groupBy']],
  ['Navigator.prototype', ['permissions', 'userActivation']],
  ['Object', ['groupBy']],
  ['Promise', ['try', 'withResolvers']],
  ['URL', ['canParse', 'parse']],
  ['window', ['cancelIdleCallback', 'navigation', 'requestIdleCallback', 'scheduler']],
];
const withoutThem = late
  .flatMap(([owner, names]) => names.map((name) => `delete ${owner}.${name};`))
  .join('');

for (const [who, script] of [
  ['a guest', ''],
  ['a guest with a browser of 2022', withoutThem],
] as const) {
  test(`${who} finds a product, and orders it with a coupon`, async (t) => {
    const page = await shop.visit(t, '/_sandbox/requests');
    await page.addInitScript(script);
    await page.goto('/shop');
    assert.equal(await page.evaluate(() => 'requestIdleCallback' in window), script === '');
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
}
