import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { findBarriers } from './barriers.ts';
import { openShop } from './shopper.ts';

const shop = openShop();

const headline = (page: Page) => page.getByRole('heading', { name: 'Softness for the slow hours' });
const postsAskedFor = async () =>
  (await shop.requests('engagement')).filter(({ path }) => path.includes('/fetchPost/')).length;

test('a shopper reads a story, and finds it again by its address', async (t) => {
  const page = await shop.visit(t);
  await headline(page).waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await headline(page).click();
  await page.waitForURL('/discover/halo-evening');
  const shopHalo = page.getByRole('button', { name: 'SHOP HALO' });
  await shopHalo.waitFor();
  assert.deepEqual(await findBarriers(page), []);
  assert.equal(await postsAskedFor(), 0);

  await page.reload();
  await shopHalo.press('Enter');
  await page.waitForURL('/shop/pindex/collection-halo');
  assert.equal(await postsAskedFor(), 1);
});

test('without the magazine Home has the shop’s menu, and later the posts of the last visit', async (t) => {
  const page = await shop.visit(t, '/shop');
  const home = page.getByRole('tab', { name: 'Home' });
  const lose = (times: number) => shop.fault({ match: 'engagement', status: 500, times });
  await lose(3);
  await home.click();
  await page.getByRole('link', { name: 'Clothing' }).click();
  await page.waitForURL('/shop/category/clothing');

  await page.goto('/');
  await headline(page).waitFor();
  await lose(3);
  await page.reload();
  await headline(page).waitFor();
  await shop.eventually(
    async () => (await shop.requests('engagement')).filter(({ status }) => status === 500).length,
    (lost) => assert.equal(lost, 6),
  );
});
