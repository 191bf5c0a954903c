/*
 * Tests films, framed web pages and the handover to the checkout on demo pages. The film is
 * checked through the state of its video element, and the framed pages through headings that name
 * their own path. Links within the frame may stay there, open a page outside or lead to a screen
 * of the app, and the tests tell these apart by where the address changes.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { numberFor } from '../sandbox/builder/number-for.ts';
import { findBarriers } from './barriers.ts';
import { button } from './hands.ts';
import { fillBag, openShop } from './shopper.ts';

const shop = openShop();

test('films of a page play where there is room, and its web page leads out of it and back', async (t) => {
  const page = await shop.visit(t, '/demo');
  await page.getByRole('link', { name: /^Films, and pages of others/ }).click();
  await page.getByRole('heading', { name: 'See it move' }).waitFor();
  assert.deepEqual(await findBarriers(page), []);

  const film = page.getByLabel('Tempo, on the run');
  const isPaused = () => film.evaluate((video: HTMLVideoElement) => video.paused);
  // It must not play by itself; otherwise the press on Play would prove nothing.
  assert(await isPaused());
  await button(page, 'Play').first().click();
  await shop.eventually(isPaused, (paused) => assert(!paused));

  const forWideScreens = page.getByLabel('Tempo, from the side');
  // At the width the page starts with, this film is left out altogether. It appears once the
  // window is 460 wide.
  assert.equal(await forWideScreens.count(), 0);
  await page.setViewportSize({ width: 460, height: 844 });
  await forWideScreens.waitFor();

  const guide = page.frameLocator('[title="A guide to fabrics"]');
  const isAt = (path: string) => guide.getByRole('heading', { name: path, exact: true }).waitFor();
  await guide.getByText('Read in the app of Solvane').waitFor();
  const follow = (name: string) => guide.getByRole('link', { name }).click();
  // The wait for the new page is set up before the click. Afterwards the frame must still be at
  // the guide, so the link has opened outside instead of in both places.
  const opensOutside = async (name: string, path: string) => {
    const outside = page.context().waitForEvent('page');
    await follow(name);
    await (await outside).waitForURL((url) => url.pathname === path);
    await isAt('/web-pages/guide');
  };
  // This path begins with that of the guide but is another page, so a bare comparison of
  // beginnings would wrongly keep it inside. The step to /web-pages/guide/further does stay in the
  // frame.
  await opensOutside('One more letter', '/web-pages/guides');
  await opensOutside('Another site', '/web-pages/guest');
  await follow('One step deeper');
  await isAt('/web-pages/guide/further');
  await follow('A screen of the app');
  await page.waitForURL('/demo/layout');
  await page.getByRole('heading', { name: 'Dress like an onion' }).waitFor();
  // Coming back must restore the page the reader had reached in the frame, not the one it began
  // with.
  await page.goBack();
  await isAt('/web-pages/guide/further');

  // Older browsers don't ask before a page leaves.
  await page.addInitScript('delete window.navigation;');
  // An init script runs only in documents loaded after it was added, hence the reload. The same
  // link then has to open outside without the navigation object.
  await page.reload();
  await opensOutside('One more letter', '/web-pages/guides');
});

test('a web page that may show no address at all opens outside alone', async (t) => {
  const page = await shop.visit(t, '/demo');
  const guide = new URL('/web-pages/guide', page.url()).href;
  const frame = { targetUrl: guide, domainWhiteList: [''], accessibilityLabel: 'A guide to fabrics' };
  const body = [
    { id: 1, name: 'Root', type: 'RootComponentV1', parent_id: null },
    { id: 2, name: 'Guide', type: 'SerializableWebViewV1', parent_id: null, props: frame },
  ];
  // The components of the page are asked for by a number made from its address. This answer
  // replaces them with a root and a single web view, and has to be in place before the link is
  // pressed.
  await shop.fault({ match: `/${numberFor('/demo/media')}/components`, status: 200, body });
  // Nobody presses a link in the frame here: the guide opens outside as the page is entered, so
  // the wait has to begin before that.
  const outside = page.context().waitForEvent('page');
  await page.getByRole('link', { name: /^Films, and pages of others/ }).click();
  await (await outside).waitForURL(guide);
  await page.locator('iframe').waitFor({ state: 'detached' });
});

test('a page hands the bag to the checkout of the web shop', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  // The bag is filled before the checkout page opens, and the quantity of 2 is what the checkout
  // must show as "2 ×".
  await fillBag(page, { product_items: [{ product_id: 'TK201_BLK_S', quantity: 2 }] });
  await page.goto('/demo/checkout');
  await page.getByText(/^2 × Breeze Racerback Tank/).waitFor();
  assert.match(page.url(), /Checkout-Begin$/);
});
