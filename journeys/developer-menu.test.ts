import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { findBarriers } from './barriers.ts';
import { button, press, settled } from './hands.ts';
import { openShop } from './shopper.ts';

const shop = openShop();

const badge = (page: Page) => button(page, 'development menu');

/** What the menu shows as a document. */
async function readDocument(page: Page) {
  const text = page.getByText(/^[[{]/);
  await text.waitFor();
  return JSON.parse(await text.innerText());
}

/** The names of the settings that have this value, wherever they stand. */
const namesOf = (wanted: string, settings: object): string[] =>
  Object.entries(settings).flatMap(([name, value]) => {
    if (value === wanted) return name;
    return typeof value === 'object' ? namesOf(wanted, value) : [];
  });

test('a tester hides the menu on one screen, comes back to where they were, and sees no secret', async (t) => {
  const page = await shop.visit(t, '/account?devMenu=true');
  await badge(page)
    .getByText(/^\d+\.\d+\.\d+\nenv:store$/)
    .click();
  await button(page, 'Hide Dev Menu').click();
  await button(page, 'Gift Card').click();
  await badge(page).click();
  assert.deepEqual(await findBarriers(page), []);

  await button(page, 'Env Switcher').click();
  await button(page, 'store [active]').click();
  const record = await readDocument(page);
  assert.deepEqual(namesOf('sandbox', record), ['appId', 'appId', 'username', 'datasourceId', 'reelId']);
  assert.doesNotMatch(JSON.stringify(record), /Bearer|0000-/);
  await button(page, 'Back').click();
  await button(page, 'store [active]').waitFor();
  await button(page, 'Close').click();

  await badge(page).click();
  await button(page, 'Keep Last Page').click();
  await button(page, 'Keep Last Page [active]').waitFor();
  await button(page, 'Close').click();
  await button(page, 'Buy a Gift Card').click();
  await page.waitForURL('/buyGiftCard');
  await page.goto('/');
  await page.waitForURL('/buyGiftCard');
});

test('a tester looks into what the device keeps of a customer, and starts the app anew', async (t) => {
  const page = await shop.visit(t, '/shop?devMenu=true');
  await button(page, "I'm looking for...").click();
  await page.keyboard.type('tank');
  await page.keyboard.press('Enter');
  await page.waitForURL('/shop/pindex/tank?fromSearch=true');
  await page.goto('/account/sign-in');
  await page.getByRole('textbox', { name: 'Email Address' }).fill('ada@solvane.example');
  await page.getByRole('textbox', { name: 'Password' }).fill('Solvane!23');
  await button(page, 'Login').click();
  // The account lies under this screen.
  await page.getByText('Hello, Ada').waitFor({ state: 'attached' });

  await badge(page).click();
  await button(page, 'Cookie / AsyncStorage Manager').click();
  await button(page, 'AsyncStorage - View').click();
  const { loggedInName, SEARCH_MODAL_HISTORY_KEY: searches } = Object.fromEntries(await readDocument(page));
  assert.equal(loggedInName, 'Ada');
  assert.match(searches, /tank/);
  await button(page, 'OK').click();
  await button(page, 'Sensitive Info - View').click();
  const secrets = await readDocument(page);
  assert.deepEqual(Object.keys(secrets), [
    'email-ecommerce',
    'last-bag-change',
    'password-ecommerce',
    'session-manager-token',
  ]);
  assert.equal(new Set(Object.values(secrets)).size, 1);
  await button(page, 'OK').click();

  const restart = page.waitForEvent('load');
  await button(page, 'Reload Scripts').click();
  await restart;
  await badge(page).waitFor();
  // The customer's name may be back already: the shop's own session outlives this.
  assert.doesNotMatch(await page.evaluate(() => JSON.stringify(localStorage)), /tank/);
});

test('a tester finds the releases that can run in the installed app', async (t) => {
  const page = await shop.visit(t, '/gallery');
  await settled(page);
  const lanes = page.getByRole('region', { name: 'CodePushDevMenu' });
  const releases = () => button(lanes, /^v\d/).allInnerTexts();
  await button(page, 'Staging').click();
  await button(page, /^v4/).waitFor();
  assert.deepEqual(
    (await releases()).map((text) => text.replace(/\d+\/.*/, '')),
    ['v4Released on', 'v2Released on'],
  );
  await press(button(page, 'Staging'));
  await button(page, 'Production').click();
  await button(page, /^v5Promoted from Staging v2 On/).click();
  await button(page, 'Production - v5').waitFor();
});

test('a browser that forbids storage shows the app and the menu all the same', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  await page.addInitScript(() => {
    const forbid = () => {
      throw new DOMException('Access is denied for this document.', 'SecurityError');
    };
    Object.defineProperty(window, 'sessionStorage', { get: forbid });
  });
  await page.goto('/account?devMenu=true');
  await button(page, 'Gift Card').waitFor();
  await badge(page).waitFor();
});
