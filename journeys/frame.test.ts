import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page, Route } from 'playwright-core';
import { button, press, settled } from './hands.ts';
import { openShop } from './shopper.ts';

const shop = openShop();

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const selectedTab = (page: Page) => page.getByRole('tab', { selected: true }).innerText();
const path = (page: Page) => new URL(page.url()).pathname;

/** Names of the screens that analytics has been told of. */
const screenViews = async () =>
  (await shop.requests('analytics')).flatMap(({ body }) => {
    const { call, args } = body as { call: string; args: Array<{ screen_name: string }> };
    return call === 'logScreenView' ? (args[0]?.screen_name ?? []) : [];
  });

test('a shopper walks through the tabs, and the browser walks back', async (t) => {
  const page = await shop.visit(t);
  for (const name of ['Home', 'Shop', 'Bag', 'Wishlist', 'Account']) await tab(page, name).waitFor();
  await tab(page, 'Bag').click();
  await page.waitForURL('/cart');
  // A screen whose code is still on its way hasn't been seen.
  await page.getByText('Your Bag is Empty').waitFor();
  await tab(page, 'Account').click();
  await button(page, 'Create Account').waitFor();
  await page.goBack();
  await page.waitForURL('/cart');
  await page.goForward();
  await page.waitForURL('/account');
  await page.goBack();
  await page.goBack();
  await page.waitForURL('/');
  // One view for each showing, none for a tab that was never opened.
  const expected = ['Discover', 'Cart', 'Account Guest', 'Cart', 'Account Guest', 'Cart', 'Discover'];
  await shop.eventually(screenViews, (views) => assert.deepEqual(views, expected));
});

test('an address opens its screen in its tab, with a way back to the first one there', async (t) => {
  const page = await shop.visit(t, '/account/gift-card?from=mail');
  const heading = page.getByRole('heading', { name: 'GIFT CARD' });
  await heading.waitFor();
  assert.equal(await page.title(), 'GIFT CARD');
  await button(page, 'Go Back').dblclick();
  await page.waitForURL('/account');
  await page.goForward();
  await heading.waitFor();
  await page.reload();
  await heading.waitFor();
  assert.equal(path(page), '/account/gift-card');
  assert.equal(await selectedTab(page), 'Account');

  // A developer can start where they left off.
  await page.evaluate(() => localStorage.setItem('devKeepPage', 'true'));
  await tab(page, 'Wishlist').click();
  await page.waitForURL('/wishlist');
  await page.goto('/');
  await page.waitForURL('/wishlist');
});

test('the way back outlives a reload, and the keyboard goes on where it was', async (t) => {
  const page = await shop.visit(t, '/account');
  await shop.loseMagazine();
  await tab(page, 'Shop').click();
  const category = '/shop/category/clothing';
  await press(page.getByRole('link', { name: 'Clothing' }));
  await page.waitForURL(category);
  await page.goBack();
  await press(page.locator('[role=link]:focus'));
  await page.getByRole('link', { name: 'Tanks' }).click();
  const listing = '/shop/pindex/clothing-tanks';
  await page.waitForURL(listing);
  // The second press lands on the category's own way back.
  await button(page, 'Go Back').dblclick();
  await page.waitForURL(category);
  await page.goForward();
  await page.waitForURL(listing);
  await page.reload();
  await tab(page, 'Shop').waitFor();
  await page.goBack();
  await page.waitForURL(category);
  // What the category was opened with is still known.
  await page.waitForFunction(() => document.title === 'Clothing');
  assert.equal(await selectedTab(page), 'Shop');
  await button(page, 'Go Back').click();
  await page.waitForURL('/shop');
});

test('the address still follows the screens when the browser has forgotten the first of them', async (t) => {
  const page = await shop.visit(t, '/account');
  await page.getByText('Contact + Help').click();
  await page.waitForURL('/account/help');
  // A browser remembers fifty.
  const remembered = () => page.evaluate(() => history.length);
  let before: number;
  do {
    before = await remembered();
    await tab(page, 'Bag').click();
    await page.waitForURL('/cart');
    await tab(page, 'Account').click();
    await page.waitForURL('/account/help');
  } while ((await remembered()) > before);
  await button(page, 'Go Back').click();
  await page.waitForURL('/account');
  await page.goBack();
  await page.waitForURL('/cart');
});

test('of a long address the browser shows the path, and a reload knows the rest', async (t) => {
  const page = await shop.visit(t);
  const uri = `${new URL(page.url()).origin}/images/stories/halo.jpg?note=${'x'.repeat(2000)}`;
  await page.goto(`/external?uri=${encodeURIComponent(uri)}`);
  const content = page.locator('iframe');
  await content.waitFor();
  assert.equal(new URL(page.url()).search, '');
  await page.reload();
  await content.waitFor();
  assert.equal(await content.getAttribute('src'), uri);
});

test('the way back, Escape and a press beside the app close what lies on top, and nothing else', async (t) => {
  const page = await shop.visit(t, '/gallery');
  await settled(page);
  const sheet = page.getByRole('dialog');
  const alert = page.getByRole('alertdialog');
  const openSheet = async () => {
    await button(page, 'Open at the bottom').click();
    // It is a dialog once it has faded in.
    await sheet.waitFor();
  };
  const ask = () => button(page, 'Ask').click();
  await openSheet();
  for (const closeAlert of [() => page.keyboard.press('Escape'), () => page.goBack()]) {
    await ask();
    await alert.waitFor();
    await closeAlert();
    await alert.waitFor({ state: 'detached' });
    assert.ok(await sheet.isVisible());
  }
  await page.goBack();
  await sheet.waitFor({ state: 'detached' });
  assert.equal(path(page), '/gallery');

  await page.setViewportSize({ width: 1000, height: 800 });
  await openSheet();
  await page.mouse.click(50, 50);
  await sheet.waitFor({ state: 'detached' });
  // Its entry in the browser's history goes a little later, and would lead back from the next page.
  await settled(page);

  await page.goto('/shop/pindex/clothing-tanks');
  await button(page, /^Filter/).click();
  await page.getByRole('dialog', { name: 'Filter' }).waitFor();
  await page.goBack();
  await button(page, /^Wishlist: /)
    .first()
    .waitFor();
  assert.equal(path(page), '/shop/pindex/clothing-tanks');
});

test('on a wide window the wheel also scrolls beside the app, but nothing below a sheet', async (t) => {
  const page = await shop.visit(t, '/gallery');
  await settled(page);
  await page.setViewportSize({ width: 1000, height: 800 });
  const open = button(page, 'Open at the bottom');
  await open.scrollIntoViewIfNeeded();
  const top = async () => (await open.boundingBox())?.y ?? Number.NaN;
  const start = await top();
  const turn = async (distance: number) => {
    await page.mouse.move(50, 100);
    await page.mouse.wheel(0, distance);
  };
  await turn(-60);
  await shop.eventually(top, (now) => assert.equal(now, start + 60));
  await open.click();
  await page.getByRole('dialog').waitFor();
  await turn(-60);
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  assert.equal(await top(), start + 60);
});

test('the way back from a web page leaves out the pages that followed it', async (t) => {
  const page = await shop.visit(t);
  const web = new URL('/_sandbox/requests', page.url()).href;
  await page.goto(`/external?uri=${web}`);
  const frame = page.frameLocator('iframe').locator('html');
  await frame.waitFor();
  const nextPage = page.waitForEvent('framenavigated');
  await frame.evaluate(() => location.assign('?next'));
  await nextPage;
  await button(page, 'Go Back').click();
  await page.waitForURL('/');
});

test('so it does in an older browser, which counts those pages as steps', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  await page.addInitScript('delete window.navigation;');
  await page.goto('/account/help');
  await page.getByText('FAQs').click();
  const frame = page.frameLocator('iframe').locator('html');
  for (const next of ['?one', '?two']) {
    const hasLeft = page.waitForEvent('framenavigated');
    await frame.evaluate((_, address) => location.assign(address), next);
    await hasLeft;
  }
  await button(page, 'Go Back').click();
  await page.waitForURL('/account/help');
  await tab(page, 'Shop').click();
  await page.waitForURL('/shop');
  await page.goBack();
  await page.waitForURL('/account/help');
});

test('a web page of another host is shown under its name, until it has led on to where nobody can see', async (t) => {
  const page = await shop.visit(t);
  const host = `127.0.0.1:${new URL(page.url()).port}`;
  await page.goto(`/external?uri=http://${host}/web-pages/guide`);
  await page.getByText(host, { exact: true }).waitFor();
  await page.frameLocator('iframe').getByText('One step deeper').click();
  await page.getByText('Another website', { exact: true }).waitFor();
});

test('a screen whose code is late or does not arrive has a way back, and can be tried again', async (t) => {
  const page = await shop.visit(t);
  await tab(page, 'Home').waitFor();
  const back = button(page, 'Go Back');
  // The shop's menu below asks for this code as well, and at any time.
  let answer = (route: Route) => route.abort();
  await page.route('**/category-*.js', (route) => answer(route));
  await page.goto('/shop/category/clothing');
  await page.getByRole('alert').getByText('Something went wrong').waitFor();
  await back.waitFor();
  const late = Promise.withResolvers<void>();
  answer = async (route) => {
    await late.promise;
    await route.continue();
  };
  await button(page, 'try again').click();
  await page.locator('[aria-busy]').first().waitFor();
  assert.ok(await back.isVisible());
  late.resolve();
  await page.getByRole('link', { name: 'Sports Bras' }).waitFor();
  assert.equal(await back.count(), 1);
});

for (const [locale, account] of [
  ['en-AU', 'AU'],
  ['en-US', 'US'],
] as const) {
  test(`the region of a browser in ${locale} is ${account}`, async (t) => {
    const page = await shop.visit(t, '/', locale);
    await tab(page, 'Home').waitFor();
    await shop.eventually(
      () => shop.requests('analytics'),
      (requests) => {
        const calls = requests.map(({ body }) => JSON.stringify(body));
        assert.ok(calls.includes(JSON.stringify({ call: 'setUserProperty', args: ['app_market', account] })));
      },
    );
  });
}
