import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator } from 'playwright-core';
import { findBarriers } from './barriers.ts';
import { button, focus, settled } from './hands.ts';
import { openShop } from './shopper.ts';

const shop = openShop();

test('a shopper pairs a top with a bottom, and buys both', async (t) => {
  const page = await shop.visit(t, '/account');
  const reads = (text: string) => page.getByText(text, { exact: true }).waitFor();
  await shop.fault({ match: '/product_search.*leggings', delay: 2000 });
  await button(page, 'Find Your Style').click();
  await button(page, 'Tops (33) Sports Bras').waitFor();
  assert.equal(await page.getByText(/No products were found/).count(), 0);
  await button(page, 'Bottoms (54) Tights and Leggings').waitFor();
  assert.deepEqual(await findBarriers(page), []);

  const tops = page.getByLabel('Tops', { exact: true });
  const bringToMiddle = (thing: Locator) =>
    thing.first().evaluate((element) => element.scrollIntoView({ inline: 'start' }));
  const isChosen = async (title: string) => {
    const piece = page.getByRole('group', { name: title });
    // On its way to the button, the keyboard leaves the rows where they are.
    await focus(tops);
    for (const key of ['Tab', 'Tab', 'Enter']) await page.keyboard.press(key);
    await piece.waitFor();
    await button(page, 'Close').click();
    await piece.waitFor({ state: 'detached' });
    // While the modal fades out, it takes the next press, and the browser looks for the button elsewhere in the row.
    await settled(page);
  };
  // Far enough for the mouse to be nearer to the next one already.
  await tops.dragTo(tops, { sourcePosition: { x: 195, y: 60 }, targetPosition: { x: 95, y: 60 } });
  await isChosen('Tempo Racerback Sports Bra');
  // What comes stands in the place of the button.
  await tops.evaluate((row) => {
    row.scrollLeft = row.scrollWidth;
  });
  await button(page, 'LOAD 9 MORE').click();
  await page.getByRole('img', { name: 'Contour Zip Front Sports Bra, Midnight Ink' }).first().waitFor();
  await isChosen('Contour Zip Front Sports Bra');
  await bringToMiddle(page.getByRole('img', { name: 'Contour Racerback Sports Bra, Deep Teal' }));

  await button(page, 'VIEW OUTFIT').click();
  await reads('$149.98');
  assert.deepEqual(await findBarriers(page), []);
  const top = page.getByRole('group', { name: 'Contour Racerback Sports Bra' });
  await button(top, /^Color/).click();
  await button(page, 'Black').click();
  await reads('$174.98');
  await button(page, 'Close').click();

  // The row stands at the colour that was chosen.
  await button(page, 'VIEW OUTFIT').click();
  await reads('$174.98');
  await button(page, 'ADD OUTFIT TO BAG').click();
  await button(page, 'M').click();
  await reads('Select Size for Bottom');
  await button(page, 'S').click();
  await reads('ITEM ADDED TO BAG');
  await reads('BLACK');
  await button(page, 'VIEW MY BAG (2)').click();
  await page.getByText('$174.98').first().waitFor();
});
