import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { findBarriers } from './barriers.ts';
import { button, press, settled } from './hands.ts';
import { openShop } from './shopper.ts';

const shop = openShop();

/** What was counted so far, by the posts that it was counted for. */
const counted = async () =>
  (await shop.requests('feed-events')).map(({ body }) => {
    const { name, url } = Object(body);
    return `${name} ${url}`;
  });

/** Posts further down come once they are near. */
async function findPost(page: Page, name: string) {
  const post = button(page, name);
  await shop.eventually(
    async () => {
      await page.mouse.wheel(0, 600);
      return post.count();
    },
    (count) => assert.equal(count, 1),
  );
  return post;
}

test('the magazine answers to its readers, and counts them everywhere but on a developer’s machine', async (t) => {
  const page = await shop.visit(t);
  await page.mouse.move(100, 300);
  const outside = await findPost(page, 'Outside');
  await outside.click();
  await page.getByRole('heading', { name: 'Then be seen' }).waitFor();
  assert.deepEqual(await findBarriers(page), []);
  assert.deepEqual(await counted(), []);

  // The same device at another address, where its browser would keep another past.
  const past = await page.evaluate(() => ({ ...localStorage }));
  await page.addInitScript((entries) => Object.assign(localStorage, entries), past);
  await page.goto(page.url().replace('localhost', '127.0.0.1'));
  const like = await findPost(page, 'Like Contour');
  // What the earlier answer brings pushes down what follows it.
  await page.getByRole('heading', { name: 'Then be seen' }).waitFor();
  await like.click();
  await button(page, 'Like Contour', { pressed: true }).waitFor();
  await shop.eventually(counted, (events) => {
    assert.ok(events.includes('postImpression /tessel/scrollable-feed/Contour,upclose'));
    assert.ok(events.includes('onClick /tessel/scrollable-feed/Contour,upclose'));
  });
  assert.equal(new Set(await counted()).size, (await counted()).length);
});

test('in a stack of posts, a film plays while it is in view', async (t) => {
  const page = await shop.visit(t, '/gallery');
  await settled(page);
  const stack = page.getByTestId('pager-view');
  const film = stack.locator('video');
  const isPaused = (expected: boolean) =>
    shop.eventually(
      () => film.evaluate((element: HTMLVideoElement) => element.paused),
      (paused) => assert.equal(paused, expected),
    );
  await stack.hover();
  await isPaused(true);
  await page.mouse.wheel(0, 300);
  await isPaused(false);
  await stack.getByText('A film').click();
  await isPaused(true);
  await press(button(stack, 'Play'));
  await isPaused(false);
  await page.mouse.wheel(0, 300);
  await isPaused(true);
});
