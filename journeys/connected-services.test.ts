import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findBarriers } from './barriers.ts';
import { settled } from './hands.ts';
import { hearComplaints, openShop, PHONE, unrollPage } from './shopper.ts';

const shop = openShop();

test('two content services have the same cards, which lead on, and a hosted index finds products', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  await shop.set({ adapters: true });
  const complaints = hearComplaints(page);
  await page.goto('/gallery');
  const component = (name: string) => page.getByRole('region', { name, exact: true });
  const card = (name: string) => component('LayoutBuilder').getByRole('group', { name, exact: true });

  const products = component('ProductIndexSearch').getByText(/ Leggings$/);
  // They wait for everything that stands above them.
  await products.first().waitFor({ timeout: 30_000 });
  const { length } = await products.all();
  await component('ProductIndexSearch').getByText('Load More', { exact: true }).click();
  await shop.eventually(
    () => products.allInnerTexts(),
    (names) => assert.ok(names.length > length && new Set(names).size > length),
  );

  const cards = ['a card with a button', 'a card with a link', 'a picture with a link'];
  // Each service has one of them.
  for (const name of cards) await card(name).getByRole('link').nth(1).waitFor();
  await unrollPage(page);
  assert.deepEqual(await findBarriers(page), []);
  await page.setViewportSize({ ...PHONE, width: 800 });
  await settled(page);
  for (const name of cards) {
    const looks = await card(name)
      .getByRole('link')
      .evaluateAll((links) =>
        links.map((link) => {
          const { top, width, height } = link.getBoundingClientRect();
          return [link.ariaLabel, link.textContent, top, width, height];
        }),
      );
    assert.equal(looks.length, 2, name);
    assert.deepEqual(looks[0], looks[1]);
  }

  const slide = (range: string) =>
    card('a carousel')
      .getByRole('link', { name: `See the ${range} range` })
      .first();
  await slide('Contour').scrollIntoViewIfNeeded();
  const start = await slide('Contour').boundingBox();
  await slide('Contour').dragTo(card('a carousel'), { targetPosition: { x: 5, y: 100 } });
  await shop.eventually(
    () => slide('Tempo').boundingBox(),
    (place) => assert.deepEqual(place, start),
  );
  await slide('Tempo').click();
  await page.waitForURL('/shop/pindex/collection-tempo');
  assert.deepEqual(complaints, []);
});

test('pages show the reviews of three services, and a story that lies in another one', async (t) => {
  // The app learns at its start what is published, so it starts after the change.
  const page = await shop.visit(t, '/returns-exchanges.html');
  await shop.set({ adapters: true });
  const complaints = hearComplaints(page);
  await page.goto('/adapters/reviews');
  await shop.eventually(
    () => page.getByText('4.5 of 5, by 70 shoppers').all(),
    (figures) => assert.equal(figures.length, 3),
  );
  // Of each service's reviews those near the first are drawn, and one row of stars stands for all of them.
  assert.equal((await page.getByRole('img', { name: / stars?$/ }).all()).length, 3 * (1 + 3));
  assert.deepEqual(await findBarriers(page), []);

  await page.goto('/adapters/content');
  await page.getByRole('heading', { name: 'Halo' }).waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await page.getByRole('link', { name: 'Shop Halo' }).click();
  await page.waitForURL('/shop/pindex/collection-halo');
  assert.deepEqual(complaints, []);
});
