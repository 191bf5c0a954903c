import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page, Request } from 'playwright-core';
import { button, press } from './hands.ts';
import { openShop, signIn } from './shopper.ts';

const shop = openShop();

const reads = (page: Page, text: string) => page.getByText(text, { exact: true }).waitFor();

test('a shopper sees all of a category, page by page', async (t) => {
  const page = await shop.visit(t, '/shop/category/clothing');
  await page.getByRole('link', { name: 'Tights & Leggings' }).click();
  await reads(page, 'Tights & Leggings (54)');
  await reads(page, 'Showing 24 of 54');
  // By key: the button moves down for as long as the rows above it are drawn.
  await press(button(page, 'Load 24 more products'));
  await reads(page, 'Showing 48 of 54');

  await shop.fault({ match: '/product_search', status: 503 });
  const more = button(page, 'Load 6 more products', { disabled: false });
  await press(more);
  await page.getByRole('alert').getByText('Something went wrong').waitFor();
  await press(more);
  await reads(page, 'Showing 54 of 54');
  assert.equal(await button(page, /^Load/).count(), 0);
  assert.deepEqual(
    (await shop.searches()).map(({ start }) => start),
    [undefined, '24', '48', '48'],
  );
});

test('a shopper sorts and filters a category', async (t) => {
  const page = await shop.visit(t, '/shop/pindex/clothing-tights_and_leggings');
  const filters = button(page, /^Filter/);
  await button(page, /^Sort By:/).click();
  await press(button(page, 'Price Low To High'));
  await press(button(page, 'Apply'));
  await button(page, 'Sort By: Price Low To High').waitFor();

  const tick = async (...colours: string[]) => {
    await filters.click();
    await button(page, 'Colour').click();
    for (const colour of colours) await button(page, colour).click();
  };
  const asked = await shop.searches();
  await tick('Black', 'Blue');
  await button(page, 'Close').click();
  await filters.click();
  await button(page, 'Colour').waitFor();
  const names = button(page, /^(Colour|Size)/);
  assert.deepEqual(await names.allInnerTexts(), ['Colour', 'Size']);
  await button(page, 'Close').click();
  assert.deepEqual(await shop.searches(), asked);

  await tick('Black');
  const [promised] = /\d+/.exec(await button(page, /^Apply: /).innerText()) ?? [];
  await button(page, 'Blue').click();
  await button(page, 'Apply').click();
  await button(page, 'Filter (2)').waitFor();
  await button(page, 'Blue').click();
  await button(page, 'Filter (1)').waitFor();
  await reads(page, `Tights And Leggings (${promised})`);

  await shop.fault({ match: '/product_search', status: 503 });
  await button(page, 'Black').click();
  await button(page, 'try again').click();
  await reads(page, 'Tights And Leggings (54)');
  const { refine_1, refine_2, sort } = (await shop.searches()).at(-1) ?? {};
  assert.deepEqual(
    [refine_1, refine_2, sort],
    ['cgid=clothing-tights_and_leggings', undefined, 'price-low-to-high'],
  );
});

test('the filters of a link are in force, and can be taken away', async (t) => {
  const page = await shop.visit(t, '/shop/pindex/leggings?fromSearch=true&prefn1=colour&prefv1=Black');
  await button(page, 'Filter (1)').waitFor();
  await button(page, 'Black').click();
  await button(page, 'Filter').waitFor();
});

test('what did not arrive offline comes with the connection', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  const faces = '**/*.woff2';
  await page.route(faces, (route) => route.abort());
  await page.goto('/shop/pindex/clothing-tights_and_leggings');
  const lastOfPage = page.getByText('Showing 24 of 54');
  await lastOfPage.waitFor();
  await page.unroute(faces);

  const awaited = new Set<Request>();
  page.on('request', (request) => awaited.add(request));
  page.on('requestfailed', (request) => awaited.delete(request));
  page.on('requestfinished', (request) => awaited.delete(request));
  await page.context().setOffline(true);
  const stillMissing = page.locator('img[src*=ImagePlaceholder]');
  const cross = button(page, 'Close').locator('img');
  await lastOfPage.scrollIntoViewIfNeeded();
  await stillMissing.first().waitFor();
  const crossMissed = page.waitForEvent('requestfailed', (request) => request.url().includes('iconClose'));
  await button(page, 'Filter').click();
  await crossMissed;
  await cross.waitFor({ state: 'detached' });
  // What fails later would wait for the next connection.
  await shop.eventually(
    async () => awaited.size,
    (size) => assert.equal(size, 0),
  );

  await page.context().setOffline(false);
  await cross.waitFor();
  await shop.eventually(
    () => stillMissing.count(),
    (count) => assert.equal(count, 0),
  );
  // The page has a face of the same name, which stands in before.
  await page.waitForFunction(
    () => [...document.fonts].findLast(({ family }) => family === 'BebasNeue-Regular')?.status === 'loaded',
  );
});

test('a heart puts a product on the wishlist of a signed-in shopper and takes it off', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  await signIn(page);
  await page.goto('/shop/pindex/clothing-tanks');
  const heart = (pressed: boolean) => button(page, /^Wishlist: Breeze Racerback Tank/, { pressed }).first();
  await heart(false).click();
  await button(page, 'M').click();
  await reads(page, 'Added to Wishlist');
  await heart(true).waitFor();
  // Who comes by a link finds it filled as well.
  await page.reload();

  await shop.fault({ match: 'DELETE .*/items/', status: 500 });
  await heart(true).click();
  await page.getByRole('alert').getByText('Something went wrong').waitFor();
  await heart(true).click();
  await heart(false).waitFor();
});

test('a guest who presses a heart is asked to sign in', async (t) => {
  const page = await shop.visit(t, '/shop/pindex/clothing-tanks');
  const heart = button(page, /^Wishlist: /).first();
  const title = (name: string) => page.getByRole('heading', { name, exact: true }).waitFor();
  await heart.waitFor();
  await page.context().setOffline(true);
  await heart.click();
  await page.getByRole('alert').getByText('Something went wrong').waitFor();
  await page.context().setOffline(false);
  await heart.dblclick();
  await title('LOGIN TO MOVE TO WISHLIST');
  await button(page, 'Create Account').click();
  await title('Create Account');
  await button(page, 'Login').click();
  await title('LOGIN TO MOVE TO WISHLIST');
  // The message of the failure may still be there, with a cross of its own.
  await button(page.getByRole('dialog'), 'Close').click();
  await heart.waitFor();
});
