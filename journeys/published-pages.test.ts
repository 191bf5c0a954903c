import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { numberFor } from '../sandbox/builder/number-for.ts';
import { findBarriers } from './barriers.ts';
import { button, drawFinger, press } from './hands.ts';
import { openShop } from './shopper.ts';

const shop = openShop();

const heading = (page: Page, name: string) => page.getByRole('heading', { name });

/** What the builder was asked for. Its log begins anew with each call. */
async function asked(page: Page, part: string) {
  const found = (await shop.requests('builder')).filter(({ path }) => path.includes(part));
  await page.request.delete('/_sandbox/requests');
  return found.length;
}

test('a page opens from another one, and follows what its editors publish', async (t) => {
  const page = await shop.visit(t, '/demo');
  await heading(page, 'Made this morning').waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await page.getByRole('link', { name: /^Three layers/ }).click();
  await heading(page, 'Dress like an onion').waitFor();
  assert.deepEqual(await findBarriers(page), []);
  assert.equal(await page.getByText('Nobody reads this').count(), 0);
  await button(page, 'Go Back').click();
  await page.getByRole('link', { name: /^This week/ }).click();
  await page.getByRole('link', { name: /^Breeze Racerback Tank/ }).waitFor();
  await page.getByText('Make it last').waitFor();
  await page.goBack();
  await page.getByRole('link', { name: /^From the magazine/ }).click();
  await heading(page, 'Ridge, from mat to market').click();
  await page.waitForURL('/discover/ridge-all-day');
  await heading(page, 'A day in Ridge').waitFor();
  await page.goto('/demo');
  await heading(page, 'Made this morning').waitFor();

  // Another visit of the page asks for nothing, another start for no script.
  await asked(page, '');
  await page.getByRole('link', { name: /^One picture/ }).click();
  await heading(page, 'Contour').waitFor();
  await button(page, 'Go Back').click();
  await page.reload();
  await heading(page, 'Made this morning').waitFor();
  assert.equal(await asked(page, '.js'), 0);

  await button(page, 'Publish “changed”').click();
  await button(page, 'Published “changed”').waitFor();
  await page.mouse.wheel(0, -9999);
  await drawFinger(page, { x: 200, y: 150 }, 250);
  await heading(page, 'Changed a minute ago').waitFor();
  assert.equal(await asked(page, '.js'), 1);
  await shop.fault({ match: '/components', status: 500, delay: 1000 });
  await drawFinger(page, { x: 200, y: 150 }, 250);
  const spinner = page.getByRole('progressbar');
  await spinner.waitFor();
  await spinner.waitFor({ state: 'detached' });
  assert(await heading(page, 'Changed a minute ago').isVisible());
});

test('shoppers fill in the forms of a page, and report what is wrong with it', async (t) => {
  const page = await shop.visit(t, '/demo/forms');
  await heading(page, 'We only ask once').waitFor();
  await button(page, 'Sign in').click();
  await page.getByRole('textbox', { name: 'Password' }).waitFor();
  assert.deepEqual(await findBarriers(page), []);

  await button(page, 'Check').click();
  await page.getByRole('textbox', { name: 'Postcode', description: 'Please enter a postcode' }).fill('0800');
  await button(page, 'Check').click();
  await heading(page, 'Nothing is missing').waitFor();
  await page.goBack();

  await button(page, 'Report a Site Issue').click();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('textbox', { name: 'Email' }).fill('ada@solvane.example');
  await sheet.getByRole('textbox', { name: 'How can we improve' }).fill('Larger letters');
  await button(sheet, 'Submit Feedback').click();
  await sheet.getByText('Thank you for your feedback.').waitFor();
  assert.equal((await shop.requests('feedback')).length, 1);
});

test('a page has controls that keep what is chosen, and lead on', async (t) => {
  const page = await shop.visit(t, '/demo');
  await page.getByRole('link', { name: /^Try it on first/ }).click();
  await page.setViewportSize({ width: 390, height: 3500 });
  await button(page, 'Set up Apple Pay').waitFor();
  assert.deepEqual(await findBarriers(page), []);

  await button(page, 'Your size').click();
  await button(page, 'Size M').click();
  // There are three of them.
  for (let count = 1; count < 3; count += 1) await button(page, 'Increase').click();
  await button(page, 'Increase', { disabled: true }).waitFor();
  await button(page, 'Send them to me').click();
  await button(page, 'Send them to me', { pressed: true }).waitFor();
  await button(page, 'Toggle fullscreen').click();
  const pictures = page.getByRole('dialog', { name: 'Zoom in/out' });
  await button(pictures, 'Close').click();
  await button(page, 'Size M').waitFor();
  await button(page, 'call (02) 5550 0201').click();
  await page.waitForURL('/account/store-locator/AU201');
});

test('a script finds all that it was promised, also while the domains are still on their way', async (t) => {
  const page = await shop.visit(t, '/shop');
  const isDrawn = Promise.withResolvers<void>();
  await page.route('**/*.js', async (route) => {
    const response = await route.fetch();
    if ((await response.text()).includes('integration:readyForRegistration')) await isDrawn.promise;
    await route.fulfill({ response });
  });
  await page.goto('/demo/workbench');
  for (const line of [
    'Tools: Needle, Thread, Scissors',
    'Hands: a hammer and a nail',
    'Tab: BENCH_TAB',
    'Help: Somebody lends a hand',
    'Stranger: Not let in',
    'Drawer: open',
    'Label: /_s/7/',
    'Visitors: counted',
    'Shop: on its way',
  ]) {
    await page.getByText(line, { exact: true }).waitFor();
  }
  isDrawn.resolve();
  await page.getByText('Shop: delivers by solvane').waitFor();
  await button(page, 'Open /demo/controls').click();
  await heading(page, 'Halo 7/8 Leggings').waitFor();
});

test('editors take over pages of the app, which stands in for them when the builder fails', async (t) => {
  const page = await shop.visit(t);
  await shop.set({ published: ['own'] });
  await page.reload();
  await heading(page, 'Good morning').waitFor();
  await page.getByRole('tab', { name: 'Wishlist' }).click();
  await heading(page, 'Wishes of the team').waitFor();
  await page.goto('/shop/pindex/clothing');
  await page.getByText('Halo Fitted Tank').first().waitFor();

  await shop.fault({ match: '/integrations', status: 500 });
  await page.goto('/wishlist');
  await page.getByText('Login or create').first().waitFor();
});

test('what is broken in a page is missing alone, and nobody else’s script runs', async (t) => {
  const page = await shop.visit(t, '/shop');
  await shop.set({ published: ['broken'] });
  const reports: string[] = [];
  page.on('console', (message) => reports.push(message.text()));
  await page.goto('/demo/broken');
  await heading(page, 'The first line stands').waitFor();
  await page.getByText('The last line stands').waitFor();
  await page.getByText('Error loading content').waitFor();
  const stranger = page.frameLocator('[title="A page that a stranger has written in"]');
  await stranger.getByRole('heading', { name: '/web-pages/stranger' }).waitFor();
  assert.equal(await page.title(), 'What holds');
  for (const type of [
    'NobodyKnows',
    'Throws',
    'ExportsNothing',
    'Unsigned',
    'Changed',
    'Stranger',
    'Misplaced',
  ]) {
    assert.equal(reports.filter((text) => text.includes(`${type}V1`)).length, 1, type);
  }
  for (const text of ['This component fails', '/web-pages/stranger is not signed']) {
    assert.equal(reports.filter((report) => report.includes(text)).length, 1, text);
  }
  await page.goto('/shop');
  await page.getByRole('link', { name: 'Clothing' }).waitFor();
});

test('a frame of the editors stands around all screens, and its menu leads to them', async (t) => {
  const page = await shop.visit(t);
  const menu = heading(page, 'Where to?');
  const wishlist = page.getByRole('link', { name: 'Wishlist', exact: true });
  await shop.set({ published: ['frame'] });
  await shop.fault({ match: `/${numberFor('/!leftDrawer')}/components`, status: 500 });
  await page.reload();
  await press(button(page, 'Menu'));
  await button(page, 'try again').click();
  await menu.waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await page.keyboard.press('Escape');
  await menu.waitFor({ state: 'hidden' });
  assert.equal(await page.locator(':focus').innerText(), 'Menu');

  // The second time, the page is open already.
  for (const _ of [1, 2]) {
    await button(page, 'Menu').click();
    await wishlist.click();
    await menu.waitFor({ state: 'hidden' });
    await page.waitForURL('/wishlist');
  }
  // A link of the frame leads out of what covers the screen.
  const arrivals = page.getByRole('link', { name: 'This week’s arrivals' });
  await arrivals.click();
  await button(page, /^Filter/).click();
  const filter = page.getByRole('dialog', { name: 'Filter' });
  await filter.waitFor();
  await arrivals.click();
  await filter.waitFor({ state: 'detached' });

  await button(page, 'Help').click();
  await heading(page, 'Need a hand?').waitFor();
  await page.mouse.click(10, 400);
  await heading(page, 'Need a hand?').waitFor({ state: 'hidden' });
  for (const url of ['/shop/pindex/collection-new_arrivals', '/wishlist', '/']) {
    await page.goBack();
    await page.waitForURL(url);
  }

  await shop.fault({ match: '/integrations', status: 500, times: Number.MAX_SAFE_INTEGER });
  await page.goto('/shop');
  await page.getByRole('link', { name: 'All Clothing' }).click();
  await page.waitForURL('/shop/pindex/clothing');
  assert.equal(await button(page, 'Menu').count(), 0);
});

test('a builder that never answers keeps nobody out', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  await shop.fault({ match: '/properties/', delay: 12_000, times: Number.MAX_SAFE_INTEGER });
  await page.goto('/shop');
  await page.getByRole('link', { name: 'All Clothing' }).click();
  await page.waitForURL('/shop/pindex/clothing');
});
