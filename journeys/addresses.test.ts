import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findBarriers } from './barriers.ts';
import { button, field, focus, press, settled } from './hands.ts';
import { openShop, signIn } from './shopper.ts';

const shop = openShop();

test('a customer changes and adds addresses with the keyboard alone', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  const { keyboard } = page;
  const dialog = page.getByRole('dialog', { name: 'VERIFY ADDRESS' });
  await signIn(page);
  await page.goto('/account/address-book');
  const home = page.getByRole('group', { name: 'Home' });
  await home.getByText('14 Jacaranda Street').waitFor();
  assert.deepEqual(await findBarriers(page), []);

  await press(button(home, 'Edit Address'));
  await focus(field(page, 'Address Title'));
  await keyboard.press('ControlOrMeta+A');
  await keyboard.type('Beach house');
  await press(button(page, 'SAVE CHANGES'));
  await dialog.getByText('14 Jacaranda Street').waitFor();
  await button(dialog, /^Suggested Address 14 Jacaranda St New/, { pressed: true }).waitFor();
  assert.deepEqual(await findBarriers(page), []);

  await shop.fault({ match: 'PATCH', status: 500 });
  await press(button(page, 'Use this Address'));
  await page.getByRole('alert').getByText('Something went wrong').waitFor();
  assert.equal(await field(page, 'Address Title').inputValue(), 'Beach house');
  await press(button(page, 'SAVE CHANGES'));
  await press(button(page, 'Use this Address'));
  await page
    .getByRole('group', { name: 'Beach-house' })
    .getByText(/^14 Jacaranda St\s/)
    .waitFor();
  const change = (await shop.requests('shop-api')).findLast(({ method }) => method === 'PATCH');
  assert.match(change?.path ?? '', /\/addresses\/Home$/);

  await press(button(page, 'Add an Address'));
  await focus(field(page, 'Address Title'));
  for (const text of ['Studio', 'Ada', 'Marlow', '04', '']) {
    await keyboard.type(text);
    await keyboard.press('Tab');
  }
  await keyboard.type('14 james');
  await button(page, '14 James St, New Farm QLD 4005').waitFor();
  // What was found for the first letters gives way to it.
  await settled(page);
  // That alone is no address yet.
  await keyboard.press('Enter');
  await keyboard.press('Tab');
  await keyboard.press('Enter');
  await field(page, 'Street Address').waitFor();
  // The first suburb with this postal code would be another one.
  assert.equal(await field(page, 'City / Suburb').inputValue(), 'New Farm');
  await press(button(page, 'SAVE CHANGES'));
  await focus(field(page, 'Phone Number', 'Please enter a valid phone number'));
  assert.deepEqual(await findBarriers(page), []);
  await keyboard.type('0400123456');
  await press(button(page, 'SAVE CHANGES'));
  await press(button(page, 'Use this Address'));
  const studio = page.getByRole('group', { name: 'Studio' });
  await studio.getByText('14 James St').waitFor();

  await press(button(studio, 'Edit Address'));
  await page.waitForURL('/account/address-form');
  // The browser's history is still there after the sign-out.
  assert.doesNotMatch(await page.evaluate(() => JSON.stringify(history.state)), /James/);
  await page.reload();
  await field(page, 'Address Title').waitFor();
  assert.equal(await field(page, 'Address Title').inputValue(), 'Studio');
});
