/*
 * Drives a browser through two shops under /adapters, after the setting that switches adapters on.
 * One test pages through the first shop, sorts it, opens a product and picks a colour; the other
 * compares the link texts of both shops. Both tests use the same shop object, and each switches
 * adapters on after its visit and before it opens an address under /adapters.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findBarriers } from './barriers.ts';
import { button } from './hands.ts';
import { openShop } from './shopper.ts';

const shop = openShop();

test('a page shows a shop on another platform, rail by rail, and its products', async (t) => {
  // The app learns at its start what is published, so it starts after the change.
  const page = await shop.visit(t, '/returns-exchanges.html');
  await shop.set({ adapters: true });
  await page.goto('/adapters/shopify');
  const products = page.getByRole('link', { name: /\$|prices/ });
  await page.getByText('Sports Bras', { exact: true }).waitFor();
  const seen = new Set<string>();
  for (const count of [8, 16, 24]) {
    // The union with the texts already seen tells a new rail from an old one. While the former
    // eight products still stand there, the size stays at 8, and it reaches 16 only with eight new
    // texts.
    await shop.eventually(
      () => products.allInnerTexts(),
      (texts) => assert.equal(new Set([...seen, ...texts]).size, count),
    );
    for (const text of await products.allInnerTexts()) seen.add(text);
    // The last round presses nothing, so sorting starts from the third rail.
    if (count < 24) await button(page, 'Next').click();
  }
  assert.deepEqual(await findBarriers(page), []);

  await button(page, 'Sort').click();
  await button(page, 'Price, low to high').click();
  // The filter applies to the first link alone, so the click waits until sorting has put this
  // product in front.
  await products.first().filter({ hasText: 'Studio Grip Socks' }).click();
  await page.getByRole('heading', { name: 'Studio Grip Socks' }).waitFor();
  await button(page, 'Blush').click();
  await page.getByText('Color Blush').waitFor();
  assert.match(page.url(), /\/adapters\/shopify\/studio-grip-socks/);
  assert.deepEqual(await findBarriers(page), []);
});

test('another shop on a third platform sells the same at the same prices', async (t) => {
  const page = await shop.visit(t, '/returns-exchanges.html');
  await shop.set({ adapters: true });
  const products = page.getByRole('link', { name: /\$|prices/ });
  const read = async (path: string) => {
    await page.goto(path);
    // allInnerTexts takes what is there without waiting, so the first product has to be drawn
    // before it.
    await products.first().waitFor();
    return products.allInnerTexts();
  };
  const texts = await read('/adapters/shopify');
  const others = await read('/adapters/commercetools');
  // Links that say "prices" without a dollar sign are left out. The comparison goes one way:
  // products that only the second shop lists don't matter.
  const priced = texts.filter((text) => text.includes('$'));
  assert.deepEqual(
    priced.filter((text) => !others.includes(text)),
    [],
  );
  assert.deepEqual(await findBarriers(page), []);

  await products.first().click();
  await button(page, 'Black').click();
  await page.getByText('Color Black').waitFor();
});
