/*
 * Follows the links of one demo page twice: first at its own address, then in the story that it
 * opens as. The walk is the same both times, going to an outside page, to a shop page and back to
 * where it began. Between the walks, the test checks which placeholders know the signed-in reader,
 * and at the end it leaves the story and the page through their buttons.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { findBarriers } from './barriers.ts';
import { press } from './hands.ts';
import { openShop, signIn } from './shopper.ts';

const shop = openShop();

/** The page that a story holds lies over the same page on its own. */
const onTop = (page: Page, role: 'button' | 'link', name: RegExp) =>
  page.getByRole(role, { name }).filter({ visible: true });

/**
 * Goes from the label up to its parent and reads the text of both, so a row comes back as label,
 * line break, value.
 */
const rowOf = (page: Page, name: string) =>
  page.getByText(name, { exact: true }).filter({ visible: true }).first().locator('xpath=..').innerText();

async function walk(page: Page) {
  const start = page.url();
  // The wait starts before the click, as a page that opens in between would be missed.
  const outside = page.context().waitForEvent('page');
  await onTop(page, 'link', /^The run club of Bondi$/).click();
  await (await outside).getByText('We meet at the pavilion.').waitFor();
  await (await outside).close();
  await onTop(page, 'link', /^Shop Ridge/).click();
  await page.waitForURL('/shop/pindex/collection-ridge');
  await page.goBack();
  // The address was noted at the start of the walk, which lets the same steps serve the page and
  // the story.
  await page.waitForURL(start);
}

test('the links of a page lead on and back, on its own and in a story, which knows its reader', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  // The route belongs to the context, not to the page, so that it also answers in the new page
  // that the link opens.
  await page
    .context()
    .route('https://run-clubs.example/bondi', (route) => route.fulfill({ body: 'We meet at the pavilion.' }));
  await signIn(page);
  // Home introduces the reader to the magazine.
  await page.goto('/');
  await page.getByText('Good to see you, Ada').waitFor();
  await page.goto('/demo');
  await page.getByRole('link', { name: /^Ways in and out/ }).click();
  await page.waitForURL('/demo/links');
  await walk(page);
  assert.deepEqual(await findBarriers(page), []);
  // On its own, the page has no value to put in, and the name of the placeholder stands there
  // itself.
  assert.equal(await rowOf(page, 'firstName'), 'firstName\nfirstName');

  await press(onTop(page, 'link', /^Read it as a story/));
  await page.waitForURL(/\/discover\/page-/);
  await page.getByRole('heading', { name: 'My wishlist' }).waitFor();
  await walk(page);
  assert.deepEqual(await findBarriers(page), []);
  // In the story, the first name is filled in, while runClub still shows its own name, so an
  // unknown placeholder stays as it is.
  assert.equal(await rowOf(page, 'firstName'), 'firstName\nAda');
  assert.equal(await rowOf(page, 'runClub'), 'runClub\nrunClub');
  await onTop(page, 'button', /^Go back$/).click();
  await page.waitForURL('/demo/links');
  await onTop(page, 'button', /^Leave$/).click();
  await page.waitForURL('/demo');
});
