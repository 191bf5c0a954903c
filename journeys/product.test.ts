import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator, Page } from 'playwright-core';
import { findBarriers } from './barriers.ts';
import { button, focus, press, settled } from './hands.ts';
import { openShop } from './shopper.ts';

const shop = openShop();

const reads = (page: Page, text: string | RegExp) => page.getByText(text, { exact: true }).waitFor();

test('a guest looks closely at what the search has found, and puts it into the bag', async (t) => {
  const page = await shop.visit(t, '/shop');
  await button(page, "I'm looking for...").click();
  await page.keyboard.type('leggings');
  await page.keyboard.press('Enter');
  await button(page, /^Halo 7\/8 Leggings/)
    .first()
    .click();
  await page.getByRole('heading', { name: 'Halo 7/8 Leggings' }).waitFor();
  await button(page.getByRole('group', { name: 'Colour' }), 'Sage').click();
  // The checker passes over what is scrolled out of sight.
  await page.setViewportSize({ width: 390, height: 1600 });
  assert.deepEqual(await findBarriers(page), []);
  await page.setViewportSize({ width: 390, height: 844 });

  const picture = button(page, 'Halo 7/8 Leggings, Sage');
  // A mouse that has come to rest on the pictures isn't held up by them.
  await picture.first().hover();
  const top = async () => (await picture.first().boundingBox())?.y ?? Number.NaN;
  const start = await top();
  await page.mouse.wheel(0, 300);
  await shop.eventually(top, (now) => assert.ok(now < start));
  await picture.nth(1).click();
  await reads(page, 'Pinch to zoom');
  assert.deepEqual(await findBarriers(page), []);
  await page.mouse.dblclick(195, 420);
  await page.getByText('Pinch to zoom').waitFor({ state: 'detached' });
  // A mouse moves the enlarged picture, not the row that it stands in.
  const left = async () => (await page.getByRole('dialog').getByRole('img').first().boundingBox())?.x ?? 0;
  const edge = await left();
  await page.mouse.down();
  await page.mouse.move(295, 420, { steps: 10 });
  await page.mouse.up();
  await shop.eventually(left, (now) => assert.ok(now > edge + 50));
  await button(page, 'Close').click();

  await button(page, 'Product Description').click();
  await reads(page, '• 7/8 length');
  await page.getByRole('link', { name: 'Returns are free' }).click();
  await page.frameLocator('iframe').getByRole('heading', { name: 'Returns' }).waitFor();
  await button(page, 'Close').click();
  await page.reload();
  await reads(page, 'Style: LG402');
  await page.goBack();

  await button(page, 'Size Chart').click();
  const chart = page.frameLocator('iframe');
  await chart.getByText('Inseam Measurements').waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await chart.getByText('XXL').first().scrollIntoViewIfNeeded();
  assert.ok(((await chart.getByText('Measurements').first().boundingBox())?.x ?? -1) > 0);
  await button(page, 'Go Back').click();

  // Other products on the page have such a button, too.
  await button(page, 'Add to Bag').last().click();
  await button(page, 'M').last().click();
  await reads(page, 'ITEM ADDED TO BAG');
  await button(page, 'VIEW MY BAG (1)').click();
  await page.waitForURL('/cart');

  // Who goes there before the shop has answered finds nothing over the bag.
  await page.goBack();
  await shop.fault({ match: 'POST .*/items$', delay: 1000 });
  await button(page, 'Added to Bag').click();
  await page.getByRole('tab', { name: '1 Bag' }).click();
  await reads(page, 'YOUR BAG [2]');
  await settled(page);
  assert.equal(await page.getByText('ITEM ADDED TO BAG').count(), 0);
});

test('a shopper comes back over many products to the first, and finds it as they left it', async (t) => {
  const page = await shop.visit(t, '/shop/product/TK201_BLK');
  const card = page.getByRole('link', { name: /\$/ }).nth(1);
  const openNext = async () => {
    const address = page.url();
    await press(card);
    await page.waitForURL(({ href }) => href !== address);
  };
  const placeOf = async (part: Locator) => (await part.boundingBox())?.y ?? 0;
  const colour = button(page, 'White').first();
  await focus(colour);
  // The main button floats over the page, and would cover it.
  assert.ok((await placeOf(colour)) < (await placeOf(button(page, 'Add to Bag').last())));
  await button(page, 'M').click();
  await button(page, 'Increase').click();
  await page.waitForLoadState('networkidle');
  await focus(card);
  const place = await placeOf(card);
  for (let products = 1; products < 6; products += 1) await openNext();
  // Those below the last three have let go of their parts.
  const sizes = page.locator('[aria-label=Size]');
  await shop.eventually(
    () => sizes.count(),
    (count) => assert.equal(count, 3),
  );

  for (let products = 6; products > 1; products -= 1) await page.goBack();
  await page.waitForURL('/shop/product/TK201_BLK');
  await button(page, 'M', { pressed: true }).waitFor();
  await reads(page, 'Qty: 2');
  await page.locator('[role=link]:focus').waitFor();
  // A few points up or down go unnoticed.
  assert.ok(Math.abs((await placeOf(card)) - place) < 10);
});

test('the reviews of a product can be read with a screen reader', async (t) => {
  const page = await shop.visit(t, '/shop/product/LG402_SGE/reviews');
  await page.getByText('Showing 1-20 of 70').waitFor();
  assert.deepEqual(await findBarriers(page), []);
});
