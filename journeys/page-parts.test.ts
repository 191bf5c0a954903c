/*
 * Checks how parts of a demo page respond to its address, to the width of the window and to the
 * keyboard. Positions are read from bounding boxes, as being side by side or scrolled into view
 * can't be told from the text. The second test relies on the tab chosen by mouse staying in view
 * while the keyboard moves on.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findBarriers } from './barriers.ts';
import { button, focus } from './hands.ts';
import { openShop } from './shopper.ts';

const shop = openShop();

test('pictures, stars and switches of a page follow its address', async (t) => {
  const page = await shop.visit(t, '/demo');
  await page.getByRole('link', { name: /^One page for every range/ }).click();
  await page.getByRole('heading', { name: 'Drift' }).waitFor();
  await button(page, 'Tell me when there is more', { pressed: true }).waitFor();
  const photo = page.getByRole('img', { name: 'The same outfits in the open air' });
  // A picture without an address gives null; the empty text lets the match fail with a clear
  // message.
  assert.match((await photo.getAttribute('src')) ?? '', /banners\/drift/);
  assert.deepEqual(await findBarriers(page), []);

  const stars = page.getByRole('heading', { name: 'What others say' });
  const stock = page.getByText('150 of 200 are taken');
  // Two parts are beside each other when their tops are at the same height. At first they are
  // stacked; at 460 wide they share a row.
  const areBeside = async () => (await stars.boundingBox())?.y === (await stock.boundingBox())?.y;
  assert.equal(await areBeside(), false);
  await page.setViewportSize({ width: 460, height: 844 });
  await shop.eventually(areBeside, assert);
});

test('a press leads from tab to tab, and the keyboard to nothing out of view', async (t) => {
  const page = await shop.visit(t, '/demo/tabs');
  await page.getByText('Day 1 of 3').waitFor();
  const leftOf = async (name: string) => (await page.getByRole('heading', { name }).boundingBox())?.x;
  // The panel in view begins 20 from the left. After the press on Saturday, its own heading has to
  // stand at the same place.
  assert.equal(await leftOf('Leave early'), 20);
  await page.getByRole('tab', { name: 'Saturday' }).click();
  await page.getByRole('tab', { name: 'Saturday', selected: true }).waitFor();
  await page.getByText('Day 2 of 3').waitFor();
  assert.equal(await leftOf('Up the hill'), 20);
  assert.deepEqual(await findBarriers(page), []);

  await focus(page.getByRole('tab', { name: 'Sunday' }));
  // Sunday only has the focus and was not pressed, so Tab leads into the panel of Saturday, where
  // Enter opens the list. The next Tab has to skip what the panels out of view hold and land on
  // Home.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await page.getByText('Water, a hat').waitFor();
  await page.keyboard.press('Tab');
  assert.equal(await page.locator(':focus').innerText(), 'Home');
  // A focus on something hidden would have made the browser scroll the row.
  assert.equal(await leftOf('Up the hill'), 20);
});
