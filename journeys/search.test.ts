import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { button, press, settled, stopClock } from './hands.ts';
import { openShop } from './shopper.ts';

const shop = openShop();

const field = (page: Page) => page.getByRole('textbox', { name: 'search bar' });

const openSearch = async (page: Page) => {
  await button(page, "I'm looking for...").click();
  await field(page).waitFor();
};

test('a shopper finds products through the menu', async (t) => {
  const page = await shop.visit(t, '/account');
  await shop.loseMagazine();
  await page.getByRole('tab', { name: 'Shop' }).click();
  const answer = Promise.withResolvers<void>();
  await page.route('**/categories/clothing*', async (route) => {
    await answer.promise;
    await route.continue();
  });
  await page.getByRole('link', { name: 'Clothing' }).click();
  // The screen is there before what it shows.
  await page.getByRole('heading', { name: 'Clothing' }).waitFor();
  answer.resolve();
  await press(page.getByRole('link', { name: 'Tanks' }));
  await page.waitForURL('/shop/pindex/clothing-tanks');
});

test('the search suggests what is being typed', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  await page.clock.install();
  await page.goto('/shop');
  await openSearch(page);
  await page.keyboard.press('Escape');
  await field(page).waitFor({ state: 'detached' });
  await openSearch(page);
  await page.keyboard.type('le');
  await page.getByRole('heading', { name: '0 Results' }).waitFor();
  await stopClock(page);
  for (const letter of 'gginsg') {
    await page.keyboard.type(letter);
    await page.clock.runFor(100);
  }
  await page.clock.resume();
  await button(page, 'Tights & Leggings in CLOTHING').waitFor();
  const asked = (await shop.requests()).filter(({ path }) => path.endsWith('/search_suggestion'));
  assert.deepEqual(
    asked.map(({ query }) => query.q),
    ['legginsg'],
  );

  // Without an answer nobody knows that there is nothing.
  await field(page).fill('');
  await shop.fault({ match: '/search_suggestion', status: 503 });
  const failure = page.waitForResponse(/search_suggestion/);
  await field(page).fill('tank');
  await (await failure).finished();
  await settled(page);
  assert.equal(await page.getByRole('heading', { name: '0 Results' }).count(), 0);

  // An answer that comes too late changes nothing.
  await shop.fault({ match: 'q=bottles$', delay: 1000 });
  const lateAnswer = page.waitForResponse(/q=bottles$/);
  const question = page.waitForRequest(/q=bottles$/);
  await field(page).fill('bottles');
  await question;
  await field(page).fill('mats');
  await button(page, /^Yoga Mats in/).waitFor();
  await (await lateAnswer).finished();
  await settled(page);
  assert.ok(await button(page, /^Yoga Mats in/).isVisible());

  // Gift cards are left out of the suggestions, but the shop has them.
  await field(page).fill('gift card');
  await button(page, 'Gift Cards in COLLECTIONS').waitFor();
  assert.equal(await page.getByRole('heading', { name: /0 Results|Did you mean/ }).count(), 0);
  await field(page).fill('mats');

  await button(page, /^Yoga Mats in/).click();
  await page.waitForURL('/shop/pindex/accessories-mats');
});

test('the search finds words and remembers the last five', async (t) => {
  const page = await shop.visit(t, '/shop');
  const search = async (word: string) => {
    await openSearch(page);
    // The keyboards of phones add a blank.
    await page.keyboard.type(`${word} `);
    await page.keyboard.press('Enter');
    await page.waitForURL(`/shop/pindex/${encodeURIComponent(word)}?fromSearch=true`);
    await page.goBack();
  };
  const recent = async () => {
    await openSearch(page);
    await button(page, 'Clear Recent Search').waitFor();
    return button(page, /^Search /).allTextContents();
  };
  for (const word of ['tank', 'short', 'sock', 'jacket', 'bag', '7/8']) await search(word);
  await page.reload();
  assert.deepEqual(await recent(), ['7/8', 'bag', 'jacket', 'sock', 'short']);

  await button(page, 'Search sock').click();
  await page.waitForURL('/shop/pindex/sock?fromSearch=true');
  await page.goBack();
  assert.deepEqual(await recent(), ['sock', '7/8', 'bag', 'jacket', 'short']);

  await shop.fault({ match: '/product_search', status: 503 });
  await button(page, 'Tanks').click();
  await page.getByRole('alert').getByText('Something went wrong').waitFor();

  await field(page).fill('legginsg');
  await button(page, /^Tights & Leggings in/).waitFor();
  // Not every shop's search forgives what its suggestions do.
  await shop.fault({ match: '/product_search', status: 200, body: { total: 0 } });
  await press(field(page));
  await page.getByRole('heading', { name: 'RECOMMENDED FOR YOU' }).waitFor();
  await page
    .getByRole('link', { name: /Leggings/ })
    .first()
    .click();
  await page.waitForURL(/\/shop\/product\/LG/);
  await page.goBack();

  await openSearch(page);
  await field(page).fill('xylophone');
  await press(field(page));
  const nothing = page.getByText('No Results for "xylophone".');
  await nothing.waitFor();
  await shop.fault({ match: '/search_suggestion', status: 503 });
  const failure = page.waitForResponse(/search_suggestion\?q=tank$/);
  await field(page).fill('tank');
  await (await failure).finished();
  await settled(page);
  assert.equal(await nothing.count(), 0);

  await field(page).fill('xylophone');
  await press(field(page));
  await nothing.waitFor();
  await press(page.getByRole('link', { name: 'Tanks' }));
  await page.waitForURL('/shop/pindex/clothing-tanks');
});
