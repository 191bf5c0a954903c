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

test('a phone with a browser of 2022 finds a product and puts it into the bag', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  await page.addInitScript(withoutThem);
  await page.goto('/shop');
  await button(page, "I'm looking for...").click();
  await page.keyboard.type('leggings');
  await page.keyboard.press('Enter');
  await button(page, /^Halo 7\/8 Leggings/)
    .first()
    .click();
  await button(page.getByRole('group', { name: 'Size' }), 'M').click();
  await button(page, 'Add to Bag').last().click();
  await button(page, 'VIEW MY BAG (1)').click();
  await page.getByText('YOUR BAG [1]').waitFor();

  await page.goto('/account');
  await button(page, 'login').click();
  await page.getByRole('textbox', { name: 'Email Address' }).fill('ada@solvane.example');
  await page.getByRole('textbox', { name: 'Password' }).fill('Solvane!23');
  await page.keyboard.press('Enter');
  await page.getByText('Hello, Ada').waitFor();
  assert.equal(await page.evaluate(() => 'requestIdleCallback' in window), false);
});
