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

test('a shopper closes a banner for good, and follows a story from film to film', async (t) => {
  const page = await shop.visit(t);
  const banner = page.getByText('Your first $15 are on us');
  await banner.waitFor();
  await page.getByRole('button', { name: 'Close' }).click();
  await banner.waitFor({ state: 'detached' });
  await page.reload();
  const card = page.getByRole('heading', { name: 'Tempo moves first' });
  await card.waitFor();
  assert.equal(await banner.count(), 0);

  const playing = () =>
    page
      .locator('video')
      .evaluateAll((films: HTMLVideoElement[]) =>
        films.flatMap(({ paused, src }) => (paused ? [] : /(\w+)\.mp4/.exec(src)?.[1])),
      );
  const plays = (...films: string[]) => shop.eventually(playing, (now) => assert.deepEqual(now, films));
  await card.scrollIntoViewIfNeeded();
  await plays('tempo');
  await card.dblclick();
  await page.waitForURL('/discover/tempo-moves');
  // That of the card rests meanwhile.
  await plays('tempo');
  assert.deepEqual(await findBarriers(page), []);
  await page.getByRole('button', { name: 'Next' }).click();
  await plays();
  await page.getByRole('button', { name: 'Next' }).click();
  await plays('breeze');
  await page.getByRole('button', { name: 'Close' }).click();
  await page.waitForURL('/');
  await plays('tempo');

  // Once when the page shows it, and once when it is to be played.
  await shop.fault({ match: '/films/', status: 404, times: 2 });
  await page.getByRole('heading', { name: 'Run with us' }).click();
  await page.getByRole('button', { name: 'Play' }).click();
  await page.getByRole('button', { name: 'Play' }).click();
  await plays('tempo');
});
