import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { findBarriers } from './barriers.ts';
import { hearComplaints, openShop, unrollPage } from './shopper.ts';

const shop = openShop();

const partsOf = (page: Page) => (name: string) => page.getByRole('region', { name, exact: true });

test('a shopper looks around with nothing but the commerce domains', async (t) => {
  const page = await shop.visit(t);
  const complaints = hearComplaints(page);
  await page.goto('/gallery/domains');
  const part = partsOf(page);
  const press = (of: string, name: string) => part(of).getByRole('button', { name, exact: true }).click();
  const field = (of: string, name: string) => part(of).getByRole('textbox', { name, exact: true });
  await part('Text').getByText('We pack on weekdays').waitFor();

  const seen = (count: string) => part('Listing').getByText(count, { exact: true }).waitFor();
  await seen('24 of 54');
  await press('Listing', 'Show more');
  await seen('48 of 54');
  await press('Listing', 'Show more');
  await seen('54 of 54');
  await press('Listing', 'Colour');
  await press('Listing', 'Black');
  await seen('16 of 16');
  await press('Listing', 'Sort by');
  await page.getByRole('dialog').getByRole('button', { name: 'Price Low To High' }).click();
  await part('Listing').getByRole('button', { name: 'Price Low To High' }).waitFor();
  await seen('16 of 16');
  await press('Listing', 'Black');
  await seen('24 of 54');

  await field('Search', 'search bar').fill('leg');
  await part('Search').getByRole('button', { name: 'Search Tights & Leggings' }).waitFor();
  await field('Search', 'search bar').fill('');
  await part('Search').getByRole('button').first().waitFor({ state: 'detached' });
  await field('Search', 'search bar').fill('leggings');
  await field('Search', 'search bar').press('Enter');
  await part('Search').getByText('4 of 54').waitFor();

  await field('Reviews', 'Stars').fill('4');
  await press('Reviews', 'Send');
  await part('Reviews').getByRole('alert').getByText('say in a few words why').waitFor();
  assert.equal(await part('Reviews').getByRole('status').count(), 0);
  await field('Reviews', 'Review').fill('Stays in place');
  await press('Reviews', 'Send');
  await part('Reviews').getByRole('status').waitFor();

  await field('Account', 'Email').fill('ada@solvane.example');
  await field('Account', 'Password').fill('Solvane!23');
  await press('Account', 'Sign in');
  await part('Account').getByText('Work: ').waitFor();
  await part('Account').getByLabel('Loading').first().waitFor({ state: 'detached' });
  await unrollPage(page);
  assert.deepEqual(await findBarriers(page), []);
  assert.deepEqual(complaints, []);

  // Who signs out elsewhere is gone from here, too.
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Account Details' }).click();
  await page.getByRole('button', { name: 'Log Out' }).click();
  await page.getByRole('button', { name: 'login' }).waitFor();
  await page.getByRole('tab', { name: 'Home' }).click();
  await field('Account', 'Email').waitFor();
});

test('a shopper buys with the commerce domains, and reads what goes wrong', async (t) => {
  const page = await shop.visit(t, '/gallery/domains');
  const part = partsOf(page);
  const option = (name: string) => part('Product').getByRole('button', { name, exact: true });
  const add = (id: string) =>
    part('Product')
      .getByRole('button', { name: `Add ${id} to the bag` })
      .click();
  await part('Bag').getByText('Nothing there').waitFor();

  await part('Listing').getByRole('button', { name: 'Colour' }).click();
  await shop.fault({ match: '/product_search', status: 500 });
  await part('Listing').getByRole('button', { name: 'Black' }).click();
  await part('Listing').getByRole('alert').getByText('500').waitFor();
  await part('Listing').getByRole('button', { name: 'Load again' }).click();
  await part('Listing').getByText('16 of 16').waitFor();

  // Small ones are sold out in black alone.
  await option('Black').click();
  await option('S (not available)').click();
  await option('Black (not available)').waitFor();
  await add('SB102_BLK_S');
  await part('Bag').getByRole('alert').getByText('400').waitFor();
  await option('Clay').click();
  await option('S').waitFor();
  await add('SB102_CLY_S');
  await part('Bag').getByText('#SB102_CLY_S').waitFor();
  await part('Bag').getByRole('alert').waitFor({ state: 'detached' });
  await option('Black (not available)').click();
  await add('SB102_BLK_S');
  await part('Bag').getByRole('alert').getByText('400').waitFor();
  await part('Bag').getByText('#SB102_CLY_S').waitFor();
  assert.deepEqual(await findBarriers(page), []);

  await page.getByRole('tab', { name: '1 Bag' }).click();
  await page.getByRole('group', { name: 'Halo Strappy Sports Bra' }).waitFor();
  await page.getByRole('tab', { name: 'Home' }).click();
  await part('Bag').getByRole('button', { name: 'Decrease' }).click();
  await part('Bag').getByText('Nothing there').waitFor();
  await page.getByRole('tab', { name: '0 Bag' }).waitFor();
});

test('a script of the editors shows more and more of what the domains know', async (t) => {
  const page = await shop.visit(t, '/demo/domains');
  await page.getByText('24 of 54').waitFor();
  await page.getByRole('button', { name: 'Show more' }).click();
  await page.getByText('48 of 54').waitFor();
});
