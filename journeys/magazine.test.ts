import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { allPosts } from '../sandbox/feed/post.ts';
import { findBarriers } from './barriers.ts';
import { button, press } from './hands.ts';
import { fillBag, openShop, PHONE } from './shopper.ts';

const shop = openShop();

const headline = (page: Page) => page.getByRole('heading', { name: 'Softness for the slow hours' });
const postsAskedFor = async () =>
  (await shop.requests('engagement')).filter(({ path }) => path.includes('/fetchPost/')).length;

test('a shopper reads a story, and finds it again by its address', async (t) => {
  const page = await shop.visit(t);
  await headline(page).waitFor();
  // High enough for all posts, up to the last one.
  await page.setViewportSize({ ...PHONE, height: 7000 });
  await page.getByRole('heading', { name: 'Contour, up close' }).waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await page.setViewportSize(PHONE);
  await headline(page).click();
  await page.waitForURL('/discover/halo-evening');
  const shopHalo = button(page, 'SHOP HALO');
  await shopHalo.waitFor();
  assert.deepEqual(await findBarriers(page), []);
  assert.equal(await postsAskedFor(), 0);

  await page.reload();
  await press(shopHalo);
  await page.waitForURL('/shop/pindex/collection-halo');
  assert.equal(await postsAskedFor(), 1);
});

test('without the magazine there is the shop’s menu, and later the posts of the last visit', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  await fillBag(page, { product_items: [{ product_id: 'TK201_BLK_S', quantity: 1 }] });
  const findMagazine = await shop.loseMagazine();
  for (const path of ['/', '/shop']) {
    await page.goto(path);
    await page.getByRole('link', { name: 'Clothing' }).waitFor();
  }
  // Not even its code comes.
  await page.route('**/*.js', async (route) => {
    const response = await route.fetch();
    const isOfMagazine = (await response.text()).includes('PlausibleService');
    await (isOfMagazine ? route.abort() : route.fulfill({ response }));
  });
  const failure = page.waitForEvent('console', (message) => /\.js failed/.test(message.text()));
  await page.goto('/cart');
  await failure;
  await page.getByRole('group', { name: 'Breeze Racerback Tank' }).waitFor();
  await page.unrouteAll();

  const posts = ['Softness for the slow hours', 'Clothing', 'Bigger bag, smaller price'];
  const readAll = async () => {
    for (const [index, path] of ['/', '/shop', '/cart'].entries()) {
      await page.goto(path);
      await page.getByText(posts[index] ?? '', { exact: true }).waitFor();
    }
  };
  await findMagazine();
  await readAll();
  await shop.loseMagazine();
  await readAll();
});

test('after an outage, a press brings the posts as well as the menu', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  const tryAgain = button(page, 'try again');
  await shop.fault({
    match: '/(engagement-general|categories)/',
    status: 503,
    times: Number.MAX_SAFE_INTEGER,
  });
  await page.goto('/');
  await tryAgain.waitFor();
  await shop.clearFaults();
  await press(tryAgain);
  await headline(page).waitFor();
});

test('the Shop tab shows the posts of one tag, also when they are pulled', async (t) => {
  const page = await shop.visit(t, '/shop');
  const sale = page.getByRole('heading', { name: 'Last colours, lower prices' });
  const tag = page.getByRole('tab', { name: 'SALE', selected: true });
  const tagsAskedFor = async () =>
    (await shop.requests('engagement'))
      .filter(({ path }) => path.includes('/fetchContent'))
      .map(({ body }) => Object(body).tags);
  await page.setViewportSize({ width: 320, height: 568 });
  const edgesOf = (label: string) =>
    page.getByText(label, { exact: true }).evaluate((element) => {
      const letters = document.createRange();
      letters.selectNodeContents(element);
      const { left, right } = letters.getBoundingClientRect();
      return { left, right };
    });
  assert.ok((await edgesOf('COLLECTIONS')).left - (await edgesOf('FEATURED')).right > 5);
  await page.getByText('Shorts', { exact: true }).scrollIntoViewIfNeeded();
  await page.getByRole('tab', { name: 'SALE' }).click();
  await page.setViewportSize(PHONE);
  await sale.waitFor();
  await tag.waitFor();
  // Its posts begin at their top.
  assert.ok(((await sale.boundingBox())?.y ?? 0) > 200);
  // Only readers in Australia get it.
  await page.getByRole('heading', { name: 'Going, going' }).waitFor();
  assert.deepEqual(await findBarriers(page), []);
  const finger = await page.context().newCDPSession(page);
  const touch = (
    type: 'touchStart' | 'touchMove' | 'touchEnd',
    touchPoints: Array<{ x: number; y: number }>,
  ) => finger.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', [{ x: 200, y: 300 }]);
  await touch('touchMove', [{ x: 200, y: 500 }]);
  await touch('touchEnd', []);
  await shop.eventually(tagsAskedFor, (asked) => assert.deepEqual(asked.slice(1), ['tag-6', 'tag-6']));
  await tag.waitFor();
});

test('a shopper closes a banner for good, and follows a story from film to film', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  // It comes first, before all that have a place.
  const others = (await allPosts()).flatMap(({ id }) => (id === 'welcome-gift' ? [] : id));
  await shop.fault({ match: 'getAppSettings', status: 200, body: { sort: others }, times: 2 });
  await page.goto('/');
  const banner = page.getByText('Your first $15 are on us');
  await banner.waitFor();
  await button(page, 'Close').click();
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
  await button(page, 'Next').click();
  await plays();
  await button(page, 'Next').click();
  await plays('breeze');
  await button(page, 'Close').click();
  await page.waitForURL('/');
  await plays('tempo');

  // Once when the page shows it, and once when it is to be played.
  await shop.fault({ match: '/films/', status: 404, times: 2 });
  await page.getByRole('heading', { name: 'Run with us' }).click();
  await button(page, 'Play').click();
  await button(page, 'Play').click();
  await plays('tempo');
});
