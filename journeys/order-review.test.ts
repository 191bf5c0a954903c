import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findBarriers } from './barriers.ts';
import { openShop } from './shopper.ts';

const shop = openShop();

test('an order can be reviewed with a screen reader', async (t) => {
  const page = await shop.visit(t, '/cart/order-review');
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await page.getByRole('heading', { name: 'Payment' }).waitFor();
  assert.deepEqual(await findBarriers(page), []);

  await page.getByRole('group', { name: 'Payment Method' }).getByRole('button').click();
  await page.getByRole('dialog', { name: 'Edit Payment Method' }).waitFor();
  await page.getByRole('button', { name: /^Mastercard/ }).click();
  await page.getByRole('button', { name: 'Delete payment' }).waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await press('Done');

  await press('Pay Now');
  await page.getByRole('dialog', { name: 'Thanks for your Order!' }).waitFor();
  await page.getByRole('textbox', { name: 'Phone Number' }).focus();
  await page.keyboard.press('Tab');
  await page.getByRole('textbox', { description: 'Please enter a valid Phone Number' }).waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await press('Continue Shopping');
  await page.waitForURL('**/shop');
});

test('the store that a shopper finds near them is still preferred the next time', async (t) => {
  const page = await shop.visit(t, '/gallery');
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({ latitude: -33.87, longitude: 151.2 });
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  await press('Choose Your Store');
  await press('Use Current Location');
  await press(/^Solvane Pitt Street/);
  assert.deepEqual(await findBarriers(page), []);
  await press('Done');

  await page.reload();
  await press('Choose Your Store');
  await page.getByRole('textbox', { name: 'City, State or Zip Code' }).fill('2000');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: /^Preferred Solvane Pitt Street/ }).waitFor();
});
