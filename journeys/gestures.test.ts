import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator } from 'playwright-core';
import { findBarriers } from './barriers.ts';
import { button, press } from './hands.ts';
import { openShop, PHONE } from './shopper.ts';

const shop = openShop();

test('a mouse moves rows that go on beyond the edge, and presses nothing by that', async (t) => {
  const page = await shop.visit(t, '/gallery');
  const leftOf = async (card: Locator) => Math.round((await card.boundingBox())?.x ?? Number.NaN);

  const carousel = page.getByRole('group', { name: 'one, and a glimpse of the next' });
  const card = (name: string) => carousel.getByText(name, { exact: true });
  const start = await leftOf(card('Card 1'));
  await card('Card 1').dragTo(carousel, { targetPosition: { x: 5, y: 60 } });
  await shop.eventually(
    () => leftOf(card('Card 2')),
    (left) => assert.equal(left, start),
  );

  const row = page.getByRole('region', { name: 'HorizontalRow' });
  await button(row, 'Card 4').dragTo(button(row, 'Card 1'));
  assert.equal(await leftOf(button(row, 'Card 4')), 20);
  await page.mouse.wheel(0, 2000);
  await shop.eventually(
    () => leftOf(button(row, 'Card 14')),
    (left) => assert.ok(left < PHONE.width - 20),
  );
  await button(row, 'Card 14').click();
  assert.deepEqual(await page.getByRole('alertdialog').allInnerTexts(), ['Card 14\nOK']);
});

test('two fingers zoom a picture of a carousel, and one turns the page or sends it back', async (t) => {
  const page = await shop.visit(t, '/gallery');
  const carousel = page.getByRole('region', { name: 'ZoomCarousel' }).getByRole('group').first();
  const dialog = page.getByRole('dialog');
  await carousel.scrollIntoViewIfNeeded();
  const { x = 0, y = 0 } = (await carousel.boundingBox()) ?? {};

  const system = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...fingers: number[]) =>
    system.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: fingers.map((left, id) => ({ id, x: x + left, y: y + 150 })),
    });
  await touch('touchStart', 150, 200);
  await touch('touchMove', 145, 205);
  await touch('touchMove', 130, 220);
  await touch('touchEnd');
  await button(dialog, 'Show next').waitFor();
  assert.deepEqual(await findBarriers(page), []);

  const drag = async (right: number, down: number) => {
    await page.mouse.move(200, 400);
    await page.mouse.down();
    await page.mouse.move(200 + right, 400 + down, { steps: 5 });
    await page.mouse.up();
  };
  await drag(-120, 10);
  await button(dialog, 'Show previous').waitFor();
  await drag(10, -120);
  await dialog.waitFor({ state: 'detached' });
  // The carousel has come along to the second picture.
  await button(carousel, 'Show previous').waitFor();

  await press(button(carousel, 'Toggle fullscreen'));
  await button(dialog, 'Show next').click();
  await page.keyboard.press('Escape');
  await dialog.waitFor({ state: 'detached' });
  await button(carousel, 'Show next').waitFor({ state: 'detached' });
});
