/*
 * Follows one shopper through the store locator: without a location, with one, on the map, on a
 * store's own page and through the search. Permissions, position, slow answers and window size are
 * changed along the way, and the list or map has to follow. The steps build on each other within a
 * single page, so moving one changes what the later ones start from.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator } from 'playwright-core';
import { findBarriers } from './barriers.ts';
import { button, press } from './hands.ts';
import { openShop } from './shopper.ts';

const shop = openShop();

/**
 * Adds the far edges to a box: x 10 and width 40 give right 50. An invisible element has no box
 * and fails the assertion, which eventually treats as a reason to read again.
 */
const boxOf = async (view: Locator) => {
  const box = await view.boundingBox();
  assert.ok(box);
  return { ...box, right: box.x + box.width, bottom: box.y + box.height };
};

test('a shopper finds the stores around them on a map, and the way to one of them', async (t) => {
  const page = await shop.visit(t, '/account');
  const rows = page.getByRole('group', { name: /^Solvane/ });
  const names = () => rows.evaluateAll((elements) => elements.map((row) => row.ariaLabel));

  // Who doesn't tell where they are sees the stores of Melbourne.
  await page.context().grantPermissions([]);
  await button(page, 'Store Locator').click();
  await button(page, 'skip').click();
  await page.getByRole('group', { name: 'Solvane Prahran' }).waitFor();
  assert.deepEqual(await findBarriers(page), []);

  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({ latitude: -33.87, longitude: 151.21 });
  // The answer for Melbourne is held back two seconds, so it comes in after the position in Sydney
  // is known and must not replace that list.
  await shop.fault({ match: 'GET .*latitude=-37', delay: 2000 });
  // The wait starts before the reload, otherwise the response could pass unnoticed.
  const late = page.waitForResponse(/latitude=-37/);
  await page.reload();
  await (await late).finished();
  const inSydney = ['Solvane Pitt Street', 'Solvane Bondi', 'Solvane Manly'];
  assert.deepEqual(await names(), inSydney);

  await page.getByRole('tab', { name: 'Map View' }).click();
  const map = page.getByRole('region', { name: 'Map View' });
  const pins = inSydney.map((name) => button(map, name));
  const bondi = button(map, 'Solvane Bondi');
  // The map may still be moving into place, so the boxes are measured anew until all the pins lie
  // within it.
  await shop.eventually(
    () => Promise.all([map, ...pins].map(boxOf)),
    ([place, ...boxes]) => {
      assert.equal(place?.x, 0);
      for (const { x, y, right, bottom } of boxes) {
        assert.ok(x >= 0 && y >= place.y && right <= place.right && bottom <= place.bottom);
      }
    },
  );
  const { x, y } = await boxOf(bondi);
  // Drags 40 pixels left and 20 up. The pin must follow in both directions, while the map's own
  // edge stays at 0.
  await page.mouse.move(100, 300);
  await page.mouse.down();
  await page.mouse.move(60, 280, { steps: 5 });
  await page.mouse.up();
  await shop.eventually(
    () => boxOf(bondi),
    (moved) => assert.ok(moved.x < x && moved.y < y),
  );
  assert.equal((await boxOf(map)).x, 0);

  // The map is still there after a look at another tab.
  await page.getByRole('tab', { name: 'Shop' }).click();
  await page.getByRole('tab', { name: 'Account' }).click();
  await press(bondi);
  assert.deepEqual(await findBarriers(page), []);
  await button(page, /^Solvane Bondi.*Bondi Beach/).click();
  const phone = page.getByText('(02) 5550 0202');
  await phone.waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await page.reload();
  await phone.waitFor();
  await button(page, /^Open Today/).click();
  await page.getByText('Wednesday:').waitFor();

  await button(page, 'Go Back').click();
  await button(page, 'Store Locator').click();
  const search = page.getByRole('textbox', { name: 'City, State, Zip Code, or Country' });
  // Nobody has to wait for a place that takes long.
  await page.route('**/geocode/forward?query=Perth*', () => {});
  // The route above neither answers nor continues, so the search for Perth hangs while the one for
  // Hobart has to bring up its stores.
  for (const place of ['Perth', 'Hobart']) {
    await search.fill(place);
    await press(search);
  }
  await page.getByRole('tab', { name: 'Map View' }).click();
  await button(page, /^Solvane Geelong.*Geelong, VIC/).waitFor();
  await search.fill('Atlantis');
  await press(search);
  await page.getByRole('alert').getByText('No stores found').waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await page.setViewportSize({ width: 568, height: 320 });
  await button(page, 'Dismiss').click();
  await map.waitFor();
  assert.equal(await button(map, /^Solvane/).count(), 0);
});
