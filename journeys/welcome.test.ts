/*
 * Checks when the welcome appears and that it goes away for good once a shopper is a guest or has
 * signed in. The tests begin on the request log, where they can change the browser's storage
 * before the app reads it. What the magazine was told comes from the same log, which grows through
 * the whole test.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findBarriers } from './barriers.ts';
import { button } from './hands.ts';
import { openShop } from './shopper.ts';

const shop = openShop();

/** What the magazine has been told of its readers. */
const visits = async () =>
  (await shop.requests('engagement'))
    .filter(({ path }) => path.includes('/fetchContent'))
    .map(({ body }) => JSON.parse(Object(body).attributes)['Visit Status']);

test('who is new is welcomed once, and reads the terms before signing in', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  await page.context().grantPermissions(['geolocation']);
  // Takes away the stored welcome that visit puts in place, which makes this shopper new.
  await page.evaluate(() => localStorage.clear());
  const skip = button(page, 'skip');

  await page.goto('/');
  await button(page, 'CONTINUE AS GUEST').waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await page.getByRole('link', { name: 'Terms of Use' }).click();
  await page.waitForURL('/onboarding-webviews/terms-of-use');
  // The app goes on as if the shopper had chosen to be a guest.
  await skip.waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await skip.click();
  await button(page, 'Go Back').click();

  await button(page, 'Login').click();
  await page.getByRole('textbox', { name: 'Email Address' }).fill('ada@solvane.example');
  await page.keyboard.press('Enter');
  await page.getByRole('textbox', { name: 'Password' }).fill('Solvane!23');
  await button(page, 'Login').last().click();
  await page.getByText('Good to see you, Ada').waitFor();
  // Waits until the welcome has left the page, as a greeting could also be found beneath it.
  await button(page, 'CONTINUE AS GUEST').waitFor({ state: 'detached' });
  // Content may be fetched several times, so repeats are folded together. A single "Returning"
  // among them would fail this.
  assert.deepEqual([...new Set(await visits())], ['New']);

  await page.reload();
  await button(page, 'Set Location Preferences').click();
  await page.getByText('Good to see you, Ada').waitFor();
  await page.reload();
  // A click needs the text uncovered, so a welcome lying over Home would make it time out.
  await page.getByText('Good to see you, Ada').click();
  assert.equal((await visits()).at(-1), 'Returning');
});

test('who has signed in before they see Home is not welcomed as a guest', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  // Only the mark of the welcome goes, and the rest of the stored state stays.
  await page.evaluate(() => localStorage.removeItem('onboarded'));
  await page.goto('/account');
  await button(page, 'login').click();
  await page.getByRole('textbox', { name: 'Email Address' }).fill('ada@solvane.example');
  await page.keyboard.press('Enter');
  await page.getByRole('textbox', { name: 'Password' }).fill('Solvane!23');
  await button(page, 'Login').last().click();
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByText('Good to see you, Ada').click();
});
