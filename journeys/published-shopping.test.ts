import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findBarriers } from './barriers.ts';
import { button } from './hands.ts';
import { openShop } from './shopper.ts';

const shop = openShop();

test('a product is bought on a page of the editors, and the whole app knows', async (t) => {
  const page = await shop.visit(t, '/demo');
  await page.getByRole('link', { name: /^The tank we live in/ }).click();
  await button(page, 'S').click();
  await button(page, 'Increase').click();
  await button(page, 'Add to Cart').click();
  await page.getByRole('img', { name: '2 Items In Your Cart' }).waitFor();
  await page.getByText('SKU#: TK201_BLK_S').waitFor();
  await page.getByRole('tab', { name: /Bag/ }).getByText('2', { exact: true }).waitFor();
  assert.deepEqual(await findBarriers(page), []);

  // The line's own buttons come after those of the product.
  await button(page, 'Decrease').last().click();
  await page.getByRole('tab', { name: /Bag/ }).getByText('1', { exact: true }).waitFor();
  await page.reload();
  await page.getByRole('img', { name: '1 Items In Your Cart' }).waitFor();
});

test('a listing of the editors is sorted and filtered at once', async (t) => {
  const page = await shop.visit(t, '/demo/listing/clothing-tanks');
  await page.getByRole('heading', { name: '23 pieces' }).waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await button(page, 'Filter').click();
  await button(page, /^Colour/).click();
  await button(page, 'Black').click();
  await button(page, 'Colour').click();
  assert.deepEqual(await findBarriers(page), []);
  await page.request.delete('/_sandbox/requests');
  await button(page, /^Sort By/).click();
  await button(page, 'Price Low To High').click();
  await page.getByRole('heading', { name: '6 pieces' }).waitFor();
  assert.equal(await page.getByRole('dialog').count(), 0);
  assert.deepEqual(await shop.searches(), [
    { refine_1: 'c_color=Black', refine_2: 'cgid=clothing-tanks', count: '24', sort: 'price-low-to-high' },
  ]);

  await page.getByRole('link', { name: 'Or look for leggings' }).click();
  await page.getByRole('heading', { name: /pieces for “leggings”/ }).waitFor();
  await button(page, 'Sort By').last().click();
  await button(page.getByRole('dialog'), 'Price High To Low').click();
  await page
    .getByRole('link')
    .filter({ hasText: /Legging/ })
    .first()
    .click();
  await page.waitForURL(/\/shop\/product\//);
});
