import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { openShop } from './shopper.ts';

const shop = openShop();

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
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
  await tab(page, 'Account').click();
  await page.waitForURL('/account');
  await page.goBack();
  await page.waitForURL('/cart');
  await page.goForward();
  await page.waitForURL('/account');
  await page.goBack();
  await page.goBack();
  await page.waitForURL('/');
  // One view for each showing, none for a tab that was never opened.
  const expected = ['/', '/cart', '/account', '/cart', '/account', '/cart', '/'];
  await shop.eventually(screenViews, (views) => assert.deepEqual(views, expected));
});

test('an address opens its screen, with a way back to Home', async (t) => {
  const page = await shop.visit(t, '/account/orders/123?from=mail');
  await page.getByText('orderId: 123').waitFor();
  assert.equal(await page.title(), 'My Orders');
  await page.getByRole('button', { name: 'Back', exact: true }).dblclick();
  await page.waitForURL('/');
  await page.goForward();
  await page.getByText('orderId: 123').waitFor();
  await page.reload();
  await page.getByText('orderId: 123').waitFor();
  assert.equal(path(page), '/account/orders/123');
});

test('the way back outlives a reload, and the keyboard goes on where it was', async (t) => {
  const page = await shop.visit(t, '/shop');
  const category = '/shop/category/clothing';
  await page.getByRole('link', { name: 'Clothing' }).press('Enter');
  await page.waitForURL(category);
  await page.goBack();
  await page.locator('[role=link]:focus').press('Enter');
  await page.getByRole('link', { name: 'Tanks' }).click();
  await page.waitForURL('/shop/pindex/clothing-tanks');
  await page.reload();
  await page.getByRole('tab', { name: 'Shop' }).waitFor();
  await page.goBack();
  await page.waitForURL(category);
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
  await page.getByRole('button', { name: 'Go Back' }).click();
  await page.waitForURL('/');
});

test('a screen whose code does not arrive can be tried again', async (t) => {
  const page = await shop.visit(t);
  await tab(page, 'Home').waitFor();
  await shop.fault({ match: 'GET .*/category-.*js', status: 503 });
  await page.goto('/shop/category/clothing');
  await page.getByRole('alert').getByText('Something went wrong').waitFor();
  await page.getByRole('button', { name: 'try again' }).click();
  await page.getByText('Sports Bras').waitFor();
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
