import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findBarriers } from './barriers.ts';
import { openShop, signIn } from './shopper.ts';

const shop = openShop();

test('a customer changes and adds addresses with the keyboard alone', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  const { keyboard } = page;
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  const field = (name: string, description?: string) =>
    page.getByRole('textbox', { name, description, exact: true });
  const dialog = page.getByRole('dialog', { name: 'VERIFY ADDRESS' });
  await signIn(page);
  await page.goto('/account/address-book');
  const home = page.getByRole('group', { name: 'Home' });
  await home.getByText('14 Jacaranda Street').waitFor();
  assert.deepEqual(await findBarriers(page), []);

  await home.getByRole('button', { name: 'Edit Address' }).press('Enter');
  await field('Address Title').focus();
  await keyboard.press('ControlOrMeta+A');
  await keyboard.type('Beach house');
  await button('SAVE CHANGES').press('Enter');
  await dialog.getByText('14 Jacaranda Street').waitFor();
  await dialog
    .getByRole('button', { name: /^Suggested Address 14 Jacaranda St New/, pressed: true })
    .waitFor();
  assert.deepEqual(await findBarriers(page), []);

  await shop.fault({ match: 'PATCH', status: 500 });
  await button('Use this Address').press('Enter');
  await page.getByRole('alert').getByText('Something went wrong').waitFor();
  assert.equal(await field('Address Title').inputValue(), 'Beach house');
  await button('SAVE CHANGES').press('Enter');
  await button('Use this Address').press('Enter');
  await page
    .getByRole('group', { name: 'Beach-house' })
    .getByText(/^14 Jacaranda St\s/)
    .waitFor();
  const change = (await shop.requests('shop-api')).findLast(({ method }) => method === 'PATCH');
  assert.match(change?.path ?? '', /\/addresses\/Home$/);

  await button('Add an Address').press('Enter');
  await field('Address Title').focus();
  for (const text of ['Studio', 'Ada', 'Marlow', '04', '']) {
    await keyboard.type(text);
    await keyboard.press('Tab');
  }
  await keyboard.type('14 james');
  await button('14 James St, New Farm QLD 4005').waitFor();
  await keyboard.press('Tab');
  await keyboard.press('Enter');
  await field('Street Address').waitFor();
  // The first suburb with this postal code would be another one.
  assert.equal(await field('City / Suburb').inputValue(), 'New Farm');
  await button('SAVE CHANGES').press('Enter');
  await field('Phone Number', 'Please enter a valid phone number').focus();
  assert.deepEqual(await findBarriers(page), []);
  await keyboard.type('0400123456');
  await button('SAVE CHANGES').press('Enter');
  await button('Use this Address').press('Enter');
  const studio = page.getByRole('group', { name: 'Studio' });
  await studio.getByText('14 James St').waitFor();

  await studio.getByRole('button', { name: 'Edit Address' }).press('Enter');
  await page.waitForURL('/account/address-form');
  // The browser's history is still there after the sign-out.
  assert.doesNotMatch(await page.evaluate(() => JSON.stringify(history.state)), /James/);
  await page.reload();
  await field('Address Title').waitFor();
  assert.equal(await field('Address Title').inputValue(), 'Studio');
});
