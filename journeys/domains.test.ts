import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { findBarriers } from './barriers.ts';
import { button } from './hands.ts';
import { hearComplaints, openShop, unrollPage } from './shopper.ts';

const shop = openShop();

const partsOf = (page: Page) => (name: string) => page.getByRole('region', { name, exact: true });

const PAGE = '/demo/zones/domains';

test('a shopper looks around on a page that has all from the commerce domains', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  const complaints = hearComplaints(page);
  await page.goto(PAGE);
  const part = partsOf(page);
  const field = (of: string, name: string) => part(of).getByRole('textbox', { name, exact: true });
  await part('On its way').getByText('We pack on weekdays').waitFor();

  const listing = 'Every leg we have';
  const seen = (count: string) => part(listing).getByText(count, { exact: true }).waitFor();
  await seen('24 of 54');
  await button(part(listing), 'Show more').click();
  await seen('48 of 54');
  await button(part(listing), 'Show more').click();
  await seen('54 of 54');
  await button(part(listing), 'Black').click();
  await seen('16 of 16');
  await button(part(listing), 'Price Low To High').click();
  await button(part(listing), '✓ Price Low To High').waitFor();
  await seen('16 of 16');
  await button(part(listing), '✓ Black').click();
  await seen('24 of 54');

  const search = 'Look for something';
  await field(search, 'Search').fill('leg');
  await button(part(search), 'Tights & Leggings').waitFor();
  await field(search, 'Search').fill('');
  await part(search).getByRole('button').first().waitFor({ state: 'detached' });
  await field(search, 'Search').fill('leggings');
  await button(part(search), 'Find it').click();
  await part(search).getByText('4 of 54').waitFor();
  await button(part(search), 'Find more').click();
  await part(search).getByText('8 of 54').waitFor();
  await button(part(search), 'Black').click();
  await part(search).getByText('4 of 16').waitFor();

  const reviews = 'What others say';
  await field(reviews, 'Stars').fill('4');
  await button(part(reviews), 'Send').click();
  await part(reviews).getByRole('alert').getByText('say in a few words why').waitFor();
  assert.equal(await part(reviews).getByRole('status').count(), 0);
  await field(reviews, 'Review').fill('Stays in place');
  await button(part(reviews), 'Send').click();
  await part(reviews).getByRole('status').waitFor();

  const account = 'Yours';
  await field(account, 'Email').fill('ada@solvane.example');
  await field(account, 'Password').fill('Solvane!23');
  await button(part(account), 'Sign in').click();
  await part(account).getByText('Work: ').waitFor();
  await part(account)
    .getByText(/^Visa /)
    .waitFor();
  await unrollPage(page);
  assert.deepEqual(await findBarriers(page), []);
  assert.deepEqual(complaints, []);

  // Who signs out elsewhere is gone from here, too.
  await page.getByRole('tab', { name: 'Account' }).click();
  await button(page, 'Account Details').click();
  await button(page, 'Log Out').click();
  await page.waitForURL(/\/account$/);
  await page.getByRole('tab', { name: 'Home' }).click();
  await field(account, 'Email').waitFor();
});

test('a shopper buys with the commerce domains, and reads what goes wrong', async (t) => {
  const page = await shop.visit(t, PAGE);
  const part = partsOf(page);
  const style = 'Try it on';
  const bag = 'Your bag';
  const listing = 'Every leg we have';
  await part(bag).getByText('Nothing in it yet').waitFor();

  await shop.fault({ match: '/product_search', status: 500 });
  await button(part(listing), 'Black').click();
  await part(listing).getByRole('alert').getByText('500').waitFor();
  await button(part(listing), 'Load again').click();
  await part(listing).getByText('16 of 16').waitFor();

  // Small ones are sold out in black alone.
  await button(part(style), 'Black').click();
  await part(style).getByText('sold out').waitFor();
  await button(part(style), 'S').click();
  await button(part(style), 'Add SB102_BLK_S to the bag').click();
  await part(bag).getByRole('alert').getByText('400').waitFor();
  await button(part(style), 'Clay').click();
  await button(part(style), 'Add SB102_CLY_S to the bag').click();
  await part(bag).getByText('#SB102_CLY_S').waitFor();
  await part(bag).getByRole('alert').waitFor({ state: 'detached' });
  await button(part(style), 'Black').click();
  await button(part(style), 'Add SB102_BLK_S to the bag').click();
  await part(bag).getByRole('alert').getByText('400').waitFor();
  await part(bag).getByText('#SB102_CLY_S').waitFor();
  assert.deepEqual(await findBarriers(page), []);

  await page.getByRole('tab', { name: '1 Bag' }).click();
  await page.getByRole('group', { name: 'Halo Strappy Sports Bra' }).waitFor();
  await page.getByRole('tab', { name: 'Home' }).click();
  await button(part(bag), 'One less').click();
  await part(bag).getByText('Nothing in it yet').waitFor();
  await page.getByRole('tab', { name: '0 Bag' }).waitFor();
});

test('a script of the editors shows more and more of what the domains know', async (t) => {
  const page = await shop.visit(t, '/demo/domains');
  await page.getByText('24 of 54').waitFor();
  await button(page, 'Show more').click();
  await page.getByText('48 of 54').waitFor();
});
