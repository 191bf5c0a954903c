/*
 * Buys products on demo pages made of zones and checks that each product keeps its own choices.
 * The tests press buttons that share a name, so they pick them by position, and they read the
 * outcome from the number on the Bag tab and the size in the bag. The last test delays and fails
 * the product itself to see both notices.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findBarriers } from './barriers.ts';
import { button } from './hands.ts';
import { openShop } from './shopper.ts';

const shop = openShop();

test('a product is bought on a page that no script draws', async (t) => {
  const page = await shop.visit(t, '/demo');
  const first = (name: string) => button(page, name).first();
  await page.getByRole('link', { name: /^A tank, and what goes with it/ }).click();
  await page.getByRole('heading', { name: 'Breeze Racerback Tank' }).waitFor();
  await first('M').click();
  await page.getByText('Size M', { exact: true }).waitFor();
  for (let times = 0; times < 3; times += 1) await first('One more').click();
  assert.deepEqual(await findBarriers(page), []);

  // This button goes by neither choice made above: size M is picked and the quantity raised three
  // times, yet the bag must hold one piece in XS.
  await first('Add one in the first size').click();
  const bag = page.getByRole('tab', { name: /Bag/ });
  await bag.getByText('1', { exact: true }).waitFor();
  await bag.click();
  await page.getByText('Size: XS').waitFor();
});

test('products in a row are counted and bought each by itself', async (t) => {
  const page = await shop.visit(t, '/demo/zones/product/TK201_BLK');
  const more = button(page, 'One more');
  // Quantities have no name to find them by, so they are read from the live regions. Only the
  // first three are compared, as others may follow on the page.
  const quantities = page.locator('[aria-live=polite]');
  await page.getByRole('heading', { name: 'Breeze Racerback Tank' }).waitFor();
  await more.nth(2).waitFor();
  // Three presses on the second product take it from 1 to 4. Its neighbours must stay at 1, which
  // shows that the quantity isn't shared.
  for (let times = 0; times < 3; times += 1) await more.nth(1).click();
  await shop.eventually(
    () => quantities.allInnerTexts(),
    (texts) => assert.deepEqual(texts.slice(0, 3), ['1', '4', '1']),
  );

  await button(page, 'Add').nth(1).click();
  const bag = page.getByRole('tab', { name: /Bag/ });
  await bag.getByText('1', { exact: true }).waitFor();
  await bag.click();
  await page.getByText('Size: XXS').waitFor();
});

test('a page tells of a product that it waits for, and of one that can’t be had', async (t) => {
  const page = await shop.visit(t, '/demo');
  // Half a second of delay lets the waiting notice be seen before the failure takes its place. The
  // fault is set before the link, which starts the loading.
  await shop.fault({ match: 'GET .*/products/TK201_BLK', delay: 500, status: 500, times: 2 });
  await page.getByRole('link', { name: /^A tank, and what goes with it/ }).click();
  await page.getByText(/^One moment, we are getting it/).waitFor();
  await page.getByText(/^We can’t find this one/).waitFor();
});
