/*
 * Follows a table of contents and answers a modal on one demo screen. The first test measures
 * where each chapter ends up after a jump; the second goes through the same question twice, once
 * for each answer, and then triggers a message of the app.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findBarriers } from './barriers.ts';
import { button, press } from './hands.ts';
import { openShop } from './shopper.ts';

const shop = openShop();

/** Where a screen begins, below its title. */
const TOP = 64;

test('a table of contents leads to each chapter, from wherever its reader is', async (t) => {
  const page = await shop.visit(t, '/demo/zones/screen');
  // Strength comes up twice, once from the start of the page and once from Rest, so a jump can't
  // depend on where the reader was before.
  const walks = [
    ['Strength', 'strength'],
    ['Rest', 'rest'],
    ['Strength', 'strength'],
    ['Warm up', 'warm-up'],
  ] as const;
  for (const [name, id] of walks) {
    // Those at the end of the page come last.
    await press(page.getByRole('link', { name, exact: true }).last());
    // The distance is measured from the top of the window, so it changes as the page scrolls.
    // Rounding allows for parts of a pixel.
    const topOf = () => page.locator(`#${id}`).evaluate((chapter) => chapter.getBoundingClientRect().top);
    await shop.eventually(topOf, (top) => assert.equal(Math.round(top), TOP));
  }
  assert.deepEqual(await findBarriers(page), []);
});

test('a page asks in a modal, which its answers close, and lets the app speak', async (t) => {
  const page = await shop.visit(t, '/demo/zones/screen');
  for (const answer of ['Yes, I did', 'Not yet']) {
    await button(page, 'Answer a question').click();
    await page.getByRole('heading', { name: 'Did you train today?' }).waitFor();
    assert.deepEqual(await findBarriers(page), []);
    await button(page, answer).click();
    // The next round presses the button behind the modal, so the modal has to be gone first.
    await button(page, answer).waitFor({ state: 'detached' });
  }
  await button(page, 'Tell us that you are in').click();
  await page.getByText('See you on the mat').waitFor();
});
